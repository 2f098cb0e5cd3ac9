import type { Data } from "./createData.ts";

/** Moves what waits for its time as if the minutes had passed. Visits keep their dates. */
export const passTime = ({ bookings, payments, takenSlots }: Data, minutes: number) => {
  const span = minutes * 60_000;
  for (const booking of bookings) {
    if (booking.bookingStatus !== "Cart") continue;
    booking.bookingTime = new Date(Date.parse(booking.bookingTime) - span).toISOString();
  }
  for (const payment of payments.values()) if (payment.confirmedAt) payment.confirmedAt -= span;
  for (const [slot, until] of takenSlots) takenSlots.set(slot, until - span);
};
