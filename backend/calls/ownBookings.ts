import type { Backend } from "../Backend.ts";
import type { Account } from "../data/accounts.ts";
import { type Booking, isCalledOff } from "../data/bookings.ts";
import { profilesOf } from "../data/findAccounts.ts";
import { Refusal } from "../http/Refusal.ts";
import { confirmPayment } from "./planBooking.ts";

const MINUTE = 60_000;
const ARCHIVED_AFTER = 30 * MINUTE;

/** Money arrives, and visits that are over go to the archive. */
export const letTimePass = (backend: Backend) => {
  const { data } = backend;
  const now = Date.now();
  for (const { bookingId, confirmedAt = Number.POSITIVE_INFINITY } of data.payments.values()) {
    const booking = data.bookings.find(({ id }) => id === bookingId);
    if (booking?.onlinePayStatus !== "Verification" || confirmedAt > now) continue;
    confirmPayment(backend, booking);
  }
  for (const booking of data.bookings) {
    if (booking.bookingStatus !== "Planned" || Date.parse(booking.endTime) + ARCHIVED_AFTER > now) continue;
    Object.assign(booking, { bookingStatus: "Archived", archivalType: "Realized" });
  }
};

/** The visits of the user and the children: the planned ones earliest first, past ones newest first. */
export const bookingsOf = (backend: Backend, user: Account): Booking[] => {
  letTimePass(backend);
  const ids = profilesOf(user).map(({ id }) => id);
  const isPast = ({ bookingStatus }: Booking) => Number(bookingStatus === "Archived");
  return backend.data.bookings
    .filter(({ person }) => ids.includes(person.id))
    .sort((one, other) => {
      const order = one.startTime.localeCompare(other.startTime);
      return isPast(one) - isPast(other) || (isPast(one) ? -order : order);
    });
};

/** A visit to come that the user may still change, or in the cart. */
export const findUpcoming = (backend: Backend, user: Account, bookingId: number): Booking => {
  const booking = bookingsOf(backend, user).find(({ id }) => id === bookingId);
  if (!booking || isCalledOff(booking)) throw new Refusal(404, "Nie ma już tej rezerwacji.");
  if (booking.bookingStatus === "Archived" || Date.parse(booking.startTime) <= Date.now()) {
    throw new Refusal(400, "Tej wizyty nie można już zmienić ani odwołać.");
  }
  return booking;
};
