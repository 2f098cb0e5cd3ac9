import type { CartOutcome } from "app/booking/cart/findOutcomes";
import type { Booking } from "app/core/entities/booking";
import { isPaymentBegun } from "app/core/helpers/bookingStatus";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

/**
 * Only time that has run out cancels a visit for want of payment; before that it was somebody on another device. Nobody may
 * take those for cancelled that have been booked by the same press.
 */
export const tellOfGone = (
  { bookingStore, modalStore }: RootStore["stores"],
  bookings: Booking[],
  outcomes: CartOutcome[],
) => {
  const isRestBooked = outcomes.includes("booked");
  const ids = bookings.map(({ id }) => id);
  // Who has begun to pay in time may have done so.
  const isUnclear = bookingStore.expired.some((booking) => isPaymentBegun(booking) && ids.includes(booking.id));
  const expiredTx = isUnclear ? "schedule.timeEndWhilePaying" : "alerts.timeEnd";
  modalStore.openAlert({
    onlyTitle: !isRestBooked,
    title: translate(outcomes.includes("expired") ? expiredTx : "bookings.visitGone"),
    description: isRestBooked ? translate("schedule.restIsBooked") : undefined,
    buttons: [{ title: translate("alerts.ok") }],
  });
  bookingStore.forgetExpired(ids);
};
