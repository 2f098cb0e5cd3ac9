import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { isPaymentMade, isWaitingInCart } from "app/core/helpers/bookingStatus";
import { areDatesInSameMinute } from "app/core/helpers/dates";
import type { TxKey } from "app/core/translate";

/**
 * Other devices change visits too. Says what has become of one since the patient has seen it: another state, another
 * date or another payment needs another decision. Nothing when it is as it was shown.
 */
export const findChange = (shown: Booking, now: Booking): TxKey | undefined => {
  if (isWaitingInCart(shown) && now.bookingStatus === BookingStatus.PLANNED) return "bookings.bookedMeanwhile";
  if (isWaitingInCart(shown) && isPaymentMade(now)) return "bookings.paidMeanwhile";
  const isSame =
    now.bookingStatus === shown.bookingStatus &&
    now.onlinePayStatus === shown.onlinePayStatus &&
    now.subClinic.id === shown.subClinic.id &&
    areDatesInSameMinute(now.startTime, shown.startTime);
  return isSame ? undefined : "bookings.changedMeanwhile";
};
