import { bookingsApi } from "app/api/bookingsApi";
import { LAB_SERVICE_ID, OCCUPATIONAL_SERVICE_ID } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { isDateAfter } from "app/core/helpers/dates";

const belongTogether = (tests: Booking, examination: Booking) =>
  tests.service.id === LAB_SERVICE_ID &&
  examination.service.id === OCCUPATIONAL_SERVICE_ID &&
  tests.person.id === examination.person.id &&
  tests.facility?.id === examination.facility?.id &&
  isDateAfter(examination.startTime, tests.startTime);

const areCounterparts = (one: Booking, other: Booking) => belongTogether(one, other) || belongTogether(other, one);

/**
 * An employer's referral takes two appointments: at the laboratory, then at the doctor's. The backend doesn't tie them
 * together. Gives the one that is left alone when the other has been cancelled.
 */
export const findCounterpart = async (cancelled: Booking) => {
  if (![LAB_SERVICE_ID, OCCUPATIONAL_SERVICE_ID].includes(cancelled.service.id)) return undefined;
  const upcoming = await bookingsApi.getUpcoming().catch(() => []);
  const isAlone = (booking: Booking) => !upcoming.some((other) => areCounterparts(booking, other));
  return upcoming.find((other) => areCounterparts(cancelled, other) && isAlone(other));
};
