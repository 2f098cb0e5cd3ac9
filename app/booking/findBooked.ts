import { bookingsApi } from "app/api/bookingsApi";
import type { NewBookingRequest } from "app/core/entities/booking";
import { areDatesInSameMinute } from "app/core/helpers/dates";

/** The visit that a request has led to, if it has. Fails when that can't be found out now. */
export const findBooked = async (request: NewBookingRequest, personId?: number) => {
  const bookings = await bookingsApi.getUpcoming();
  return bookings.find(
    ({ person, service, startTime, subClinic }) =>
      person.id === personId &&
      service.id === request.serviceId &&
      subClinic.id === request.subClinicId &&
      areDatesInSameMinute(startTime, request.startTime),
  );
};
