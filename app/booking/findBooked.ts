import { bookingsApi } from "app/api/bookingsApi";
import { isInSlot } from "app/booking/bookingProxyApi";
import type { NewBookingRequest } from "app/core/entities/booking";

/** The visit that a request has led to, if it has. Fails when that can't be found out now. */
export const findBooked = async (request: NewBookingRequest, personId?: number) => {
  const bookings = await bookingsApi.getUpcoming();
  return bookings.find(
    (visit) => visit.person.id === personId && visit.service.id === request.serviceId && isInSlot(request, visit),
  );
};
