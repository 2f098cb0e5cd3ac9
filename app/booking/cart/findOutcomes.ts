import { bookingsApi } from "app/api/bookingsApi";
import type { Booking } from "app/core/entities/booking";
import { hasReservationTimeEnded, isCalledOff, isPaymentMade } from "app/core/helpers/bookingStatus";

export type CartOutcome = "paid" | "booked" | "expired" | "removed";

const findOutcome = async (booking: Booking): Promise<CartOutcome> => {
  const {
    data: [now],
  } = await bookingsApi.getBookingsById(booking.id);
  if (now && !isCalledOff(now)) return isPaymentMade(now) ? "paid" : "booked";
  return hasReservationTimeEnded(now ?? booking) ? "expired" : "removed";
};

/** What has become of those visits that the cart no longer holds. */
export const findOutcomes = (bookings: Booking[], cart: Booking[]) => {
  const kept = new Set(cart.map(({ id }) => id));
  return Promise.all(bookings.filter(({ id }) => !kept.has(id)).map(findOutcome));
};
