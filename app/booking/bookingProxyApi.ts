import { api } from "app/api/api";
import { bookingsApi } from "app/api/bookingsApi";
import { change } from "app/api/calls";
import { type ChangeOutcome, DONE } from "app/api/results";
import type { Booking, ChangeBookingRequest, NewBookingRequest } from "app/core/entities/booking";
import { BookingStatus, type ChoosenPaymentMethod } from "app/core/enums";
import { isPaymentMade } from "app/core/helpers/bookingStatus";
import { areDatesInSameMinute } from "app/core/helpers/dates";

const PATH = "/booking/v1/bookings";

/**
 * Whatever else the answer says, the visit itself tells whether it is as the patient wants it: a change that got no
 * answer the first time is refused the second time. Unlike with `verifyChange`, a lost change that it doesn't show stays
 * open: it may still come about, and visits cost money.
 */
export const verifyOutcome = async (
  outcome: ChangeOutcome,
  id: number,
  isAsWanted: (booking: Booking | null) => boolean,
): Promise<ChangeOutcome> => {
  if (outcome.kind === "done") return outcome;
  const booking = await bookingsApi.lookUpBooking(id);
  return booking !== undefined && isAsWanted(booking) ? DONE : outcome;
};

const edit = async (id: number, fields: object, isAsWanted: (booking: Booking) => boolean) =>
  verifyOutcome(await change.patch(api.proxyClient, PATH, { ...fields, id: String(id) }), id, (booking) =>
    Boolean(booking && isAsWanted(booking)),
  );

const setPhoneContactToBooking = (id: number, phoneToContact: string) =>
  edit(id, { phoneToContact }, (booking) => booking.phoneToContact === phoneToContact);

/** A visit that an earlier try has booked or moved has the number of that time. The patient may have changed it since. */
const keepPhone = async ({ id, phoneToContact }: Booking, wanted?: string) =>
  wanted && wanted !== phoneToContact ? setPhoneContactToBooking(id, wanted) : DONE;

export const isInSlot = ({ subClinicId, startTime }: ChangeBookingRequest, visit: Booking) =>
  visit.subClinic.id === subClinicId && areDatesInSameMinute(visit.startTime, startTime);

/** An answer that names no visit leaves open whether there is one. */
const readId = ({ id }: Pick<Booking, "id">) => {
  if (!id) throw new Error("bad-data");
  return { id };
};

export const bookingProxyApi = {
  addBooking: (booking: NewBookingRequest) => change.post(api.proxyClient, PATH, booking, readId),
  setPaymentBooking: (id: number, paymentMethod: typeof ChoosenPaymentMethod.STATIONARY) =>
    edit(
      id,
      { paymentMethod },
      (booking) => booking.bookingStatus === BookingStatus.PLANNED && !isPaymentMade(booking),
    ),
  setPhoneContactToBooking,
  keepPhone,
  changeBooking: async (wanted: ChangeBookingRequest, id: number) => {
    const { startTime, endTime, subClinicId, serviceId, personnelId, phoneToContact } = wanted;
    const slot = { startTime, endTime, subClinicId, serviceId, personnelId, phoneToContact };
    const outcome = await change.patch(api.proxyClient, PATH, { ...slot, id: String(id) });
    if (outcome.kind === "done") return outcome;
    const visit = await bookingsApi.lookUpBooking(id);
    return visit && isInSlot(wanted, visit) ? keepPhone(visit, phoneToContact) : outcome;
  },
  /** A visit that has gone by itself counts as deleted. */
  deleteBooking: async (id: number) =>
    verifyOutcome(await change.remove(api.proxyClient, PATH, { id: String(id) }), id, (booking) => !booking),
};
