import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { wasCancelled } from "app/core/helpers/bookingStatus";
import { isDateBefore, toDate } from "app/core/helpers/dates";

const FEWEST_SHOWN = 5;

const startOf = ({ startTime }: Booking) => toDate(startTime).getTime();

/** One that nobody has paid for in time counts until its day, so that the patient reads so. */
export const isUpcoming = ({ bookingStatus, isExpired, startTime }: Booking) =>
  bookingStatus !== BookingStatus.ARCHIVED && !(isExpired && isDateBefore(startTime, backendNow()));

/**
 * All visits to come, and the latest past ones as long as there are few, in their order. A cancelled one would stand among
 * those to come.
 */
export const getSortedBookings = (bookings: Booking[]) => {
  const sorted = bookings
    .filter((booking) => !wasCancelled(booking))
    .sort((one, other) => startOf(one) - startOf(other));
  const past = sorted.filter((booking) => !isUpcoming(booking));
  const room = Math.max(0, FEWEST_SHOWN - (sorted.length - past.length));
  const left = past.slice(0, Math.max(0, past.length - room));
  return sorted.filter((booking) => !left.includes(booking));
};
