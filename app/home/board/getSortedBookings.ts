import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { toDate } from "app/core/helpers/dates";

const FEWEST_SHOWN = 5;

const startOf = ({ startTime }: Booking) => toDate(startTime).getTime();

export const isUpcoming = ({ bookingStatus }: Booking) => bookingStatus !== BookingStatus.ARCHIVED;

/** All visits to come in their order, and before them the latest past ones as long as there are few. */
export const getSortedBookings = (bookings: Booking[]) => {
  const shown = Math.max(bookings.filter(isUpcoming).length, FEWEST_SHOWN);
  return [...bookings].sort((one, other) => startOf(one) - startOf(other)).slice(-shown);
};
