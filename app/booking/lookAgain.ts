import { bookingsApi } from "app/api/bookingsApi";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { isPaymentMade, isWaitingInCart } from "app/core/helpers/bookingStatus";
import { areDatesInSameMinute } from "app/core/helpers/dates";
import type { TxKey } from "app/core/translate";

/** What tells whether a visit is still as the patient has seen it. */
type Shown = Pick<Booking, "id" | "bookingStatus" | "onlinePayStatus" | "startTime" | "subClinic">;

type Look = { kind: "same" | "gone" | "unknown" } | { kind: "changed"; now: Booking; tx: TxKey };

/**
 * Another state or date needs another decision, and so does a payment that has been made since. One that was only begun,
 * or refused, stands in nobody's way.
 */
export const findChange = (shown: Shown, now: Booking): TxKey | undefined => {
  if (isWaitingInCart(shown) && now.bookingStatus === BookingStatus.PLANNED) return "bookings.bookedMeanwhile";
  if (isWaitingInCart(shown) && isPaymentMade(now)) return "bookings.paidMeanwhile";
  const isSame =
    now.bookingStatus === shown.bookingStatus &&
    isPaymentMade(now) === isPaymentMade(shown) &&
    now.subClinic.id === shown.subClinic.id &&
    areDatesInSameMinute(now.startTime, shown.startTime);
  return isSame ? undefined : "bookings.changedMeanwhile";
};

/**
 * Visits are also paid for, moved and cancelled on other devices, and the backend does whatever it is told to. So right
 * before it is told, this finds out whether the visit is still as the patient has seen it.
 */
export const lookAgain = async (shown: Shown): Promise<Look> => {
  const now = await bookingsApi.lookUpBooking(shown.id);
  if (!now) return { kind: now === null ? "gone" : "unknown" };
  const tx = findChange(shown, now);
  return tx ? { kind: "changed", now, tx } : { kind: "same" };
};
