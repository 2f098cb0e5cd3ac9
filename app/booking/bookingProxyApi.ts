import { api } from "app/api/api";
import { bookingsApi } from "app/api/bookingsApi";
import { change } from "app/api/calls";
import type { ChangeOutcome } from "app/api/results";
import type { Booking, ChangeBookingRequest, NewBookingRequest } from "app/core/entities/booking";
import { BookingStatus, type ChoosenPaymentMethod } from "app/core/enums";
import { areDatesInSameMinute } from "app/core/helpers/dates";

const PATH = "/booking/v1/bookings";

/**
 * Whatever else the answer says, the visit itself tells whether it is as the patient wants it: a change that got no
 * answer the first time is refused the second time.
 */
export const verifyOutcome = async (outcome: ChangeOutcome, id: number, isAsWanted: (booking?: Booking) => boolean) => {
  if (outcome.kind === "done") return outcome;
  const answer = await bookingsApi.getBookingsById(id).catch(() => undefined);
  return answer && isAsWanted(answer.data[0]) ? ({ kind: "done", data: undefined } as const) : outcome;
};

const edit = async (id: number, fields: object, isAsWanted: (booking: Booking) => boolean) =>
  verifyOutcome(await change.patch(api.proxyClient, PATH, { ...fields, id: String(id) }), id, (booking) =>
    Boolean(booking && isAsWanted(booking)),
  );

/** An answer that names no visit leaves open whether there is one. */
const readId = ({ id }: Pick<Booking, "id">) => {
  if (!id) throw new Error("bad-data");
  return { id };
};

export const bookingProxyApi = {
  addBooking: (booking: NewBookingRequest) => change.post(api.proxyClient, PATH, booking, readId),
  setPaymentBooking: (id: number, paymentMethod: typeof ChoosenPaymentMethod.STATIONARY) =>
    edit(id, { paymentMethod }, ({ bookingStatus }) => bookingStatus === BookingStatus.PLANNED),
  setPhoneContactToBooking: (id: number, phoneToContact: string) =>
    edit(id, { phoneToContact }, (booking) => booking.phoneToContact === phoneToContact),
  changeBooking: (wanted: ChangeBookingRequest, id: number) => {
    const { startTime, endTime, subClinicId, serviceId, personnelId, phoneToContact } = wanted;
    const slot = { startTime, endTime, subClinicId, serviceId, personnelId, phoneToContact };
    return edit(
      id,
      slot,
      (booking) => areDatesInSameMinute(booking.startTime, startTime) && booking.subClinic.id === subClinicId,
    );
  },
  /** A visit that has gone by itself counts as deleted. */
  deleteBooking: async (id: number) =>
    verifyOutcome(await change.remove(api.proxyClient, PATH, { id: String(id) }), id, (booking) => !booking),
};
