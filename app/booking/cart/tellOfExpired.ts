import type { CartOutcome } from "app/booking/cart/findOutcomes";
import type { Booking } from "app/core/entities/booking";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";

/** Nobody may take those for cancelled that have been booked by the same press. */
export const tellOfExpired = (
  { bookingStore, modalStore }: RootStore["stores"],
  bookings: Booking[],
  outcomes: CartOutcome[],
) => {
  const isRestBooked = outcomes.includes("booked");
  modalStore.openAlert({
    onlyTitle: !isRestBooked,
    title: translate("alerts.timeEnd"),
    description: isRestBooked ? translate("schedule.restIsBooked") : undefined,
    buttons: [{ title: translate("alerts.ok") }],
  });
  bookingStore.forgetExpired(bookings.map(({ id }) => id));
};
