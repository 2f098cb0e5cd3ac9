import type { Booking } from "app/core/entities/booking";
import { getSortedBookings } from "app/home/board/getSortedBookings";

/** A visit a number of days from now. */
const visit = (days: number, bookingStatus: Booking["bookingStatus"] = days < 0 ? "Archived" : "Planned") =>
  ({ bookingStatus, startTime: new Date(2027, 0, 10 + days).toISOString(), day: days }) as unknown as Booking;
const past = [-9, -1, -5, -7, -3].map((days) => visit(days));

test.each([
  ["past ones fill up to five", [...past, visit(4), visit(2)], [-5, -3, -1, 2, 4]],
  [
    "all to come stand, and no past one",
    [...past, ...[7, 1, 6, 2, 5, 3, 4].map((days) => visit(days))],
    [1, 2, 3, 4, 5, 6, 7],
  ],
  ["those in the cart are to come", [...past, ...[5, 1, 4, 2, 3].map((days) => visit(days, "Cart"))], [1, 2, 3, 4, 5]],
  [
    "one that began before the latest past one",
    [...past, ...[1, 2, 3, 4].map((days) => visit(days)), visit(-2, "Planned")],
    [-2, 1, 2, 3, 4],
  ],
  ["none that was cancelled ahead", [visit(-1), visit(1), visit(1000, "Archived"), visit(1001)], [-1, 1, 1001]],
  [
    "none that nobody has paid for in time, once its day is over",
    [{ ...visit(-1, "Cart"), isExpired: true }, ...[1, 2, 3, 4, 5].map((days) => visit(days))],
    [1, 2, 3, 4, 5],
  ],
  ["few are all shown", [visit(-1), visit(1)], [-1, 1]],
])("the row of visits: %s", (_, bookings, days) =>
  expect(getSortedBookings(bookings)).toEqual(days.map((day) => expect.objectContaining({ day }))),
);
