import type { Data } from "./createData.ts";

/** Moves what waits for its time as if the minutes had passed. Visits keep their dates. */
export const passTime = (
  { bookings, payments, signings, takenSlots, testResults, drugOrders, documents, benefitCodes }: Data,
  minutes: number,
) => {
  const span = minutes * 60_000;
  for (const booking of bookings) {
    if (booking.bookingStatus !== "Cart") continue;
    booking.bookingTime = new Date(Date.parse(booking.bookingTime) - span).toISOString();
  }
  for (const payment of payments.values()) if (payment.confirmedAt) payment.confirmedAt -= span;
  for (const expiring of [...signings.values(), ...benefitCodes]) expiring.expiresAt -= span;
  for (const [slot, until] of takenSlots) takenSlots.set(slot, until - span);
  for (const awaited of [...testResults, ...drugOrders]) awaited.readyAt -= span;
  for (const document of documents) {
    const readyAt = Date.parse(document.date);
    if (readyAt > Date.now()) document.date = new Date(readyAt - span).toISOString();
  }
};
