import { api } from "app/api/api";
import { bookingsApi } from "app/api/bookingsApi";
import { change } from "app/api/calls";
import type { ChangeOutcome } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
import type { Booking, ChangeBookingRequest, NewBookingRequest } from "app/core/entities/booking";
import { BookingStatus, type ChoosenPaymentMethod } from "app/core/enums";
import { isPaymentMade } from "app/core/helpers/bookingStatus";
import { areDatesInSameMinute } from "app/core/helpers/dates";

const PATH = "/booking/v1/bookings";

type IsAsWanted = (booking?: Booking) => boolean | undefined | Promise<boolean>;

/** The visit itself tells whether it is as the patient wants it. */
export const verifyVisit = (call: Promise<ChangeOutcome>, id: number, isAsWanted: IsAsWanted) =>
  verifyChange(call, async () => isAsWanted(await bookingsApi.findBooking(id)), { mayComeLate: true });

const edit = (id: number, fields: object, isAsWanted: IsAsWanted) =>
  verifyVisit(change.patch(api.proxyClient, PATH, { ...fields, id: String(id) }), id, isAsWanted);

const setPhoneContactToBooking = (id: number, phoneToContact: string) =>
  edit(id, { phoneToContact }, (booking) => booking?.phoneToContact === phoneToContact);

/**
 * A visit that an earlier try has booked or moved has the number of that time. The patient may have changed it since.
 * Fails when it isn't known to be the new one.
 */
const keepPhone = async ({ id, phoneToContact }: Booking, wanted?: string) => {
  const isKept = !wanted || wanted === phoneToContact || (await setPhoneContactToBooking(id, wanted)).kind === "done";
  if (!isKept) throw new Error("The visit may have an old phone number");
  return true;
};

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
      (booking) => booking?.bookingStatus === BookingStatus.PLANNED && !isPaymentMade(booking),
    ),
  setPhoneContactToBooking,
  keepPhone,
  changeBooking: (wanted: ChangeBookingRequest, id: number) => {
    const { startTime, endTime, subClinicId, serviceId, personnelId, phoneToContact } = wanted;
    const slot = { startTime, endTime, subClinicId, serviceId, personnelId, phoneToContact };
    return edit(id, slot, async (visit) =>
      Boolean(visit && isInSlot(wanted, visit) && (await keepPhone(visit, phoneToContact))),
    );
  },
  /** A visit that has gone by itself counts as deleted. */
  deleteBooking: (id: number) =>
    verifyVisit(change.remove(api.proxyClient, PATH, { id: String(id) }), id, (booking) => !booking),
};
