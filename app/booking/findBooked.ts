import { bookingsApi } from "app/api/bookingsApi";
import { DATA_LIMIT_XL } from "app/core/constants";
import type { NewBookingRequest } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import { areDatesInSameMinute } from "app/core/helpers/dates";

const load = async (status: BookingStatus) =>
  (await bookingsApi.getBookings({ status, limit: DATA_LIMIT_XL, offset: 0 })).data;

/** The visit that a request has led to, if it has. Fails when that can't be found out now. */
export const findBooked = async (request: NewBookingRequest, personId?: number) => {
  const bookings = (await Promise.all([load(BookingStatus.CART), load(BookingStatus.PLANNED)])).flat();
  return bookings.find(
    ({ person, service, startTime, subClinic }) =>
      person.id === personId &&
      service.id === request.serviceId &&
      subClinic.id === request.subClinicId &&
      areDatesInSameMinute(startTime, request.startTime),
  );
};
