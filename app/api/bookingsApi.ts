import { api } from "app/api/api";
import { asIs, change, getList, orMessage, pageOf, raw } from "app/api/calls";
import { convertBookings } from "app/api/converters";
import { ERROR_CODE_NOT_FOUND } from "app/api/http";
import type { Booking, CompanyData, InPersonRequirement, InvoiceUpdateRequest } from "app/core/entities/booking";
import { type ArchivalType, BookingStatus } from "app/core/enums";
import { isCalledOff } from "app/core/helpers/bookingStatus";
import { consoleDev } from "app/core/helpers/consoleDev";
import type { PageRange } from "app/core/PagedList";
import { readAll } from "app/core/readAll";

export type BookingsQuery = {
  status: BookingStatus;
  /** Absent for the visits of every account. */
  userId?: number;
  archivalType?: ArchivalType;
  personnelId?: number;
};

/** A visit that is talked about before it is booked; `userId` only for a child's account. */
type PlannedService = { serviceId: number; userId?: number };

const getBookings = (query: BookingsQuery & PageRange) => getList(api.mainClient, "/Bookings", convertBookings, query);

/**
 * A list of one, or of none when there is no such visit any more. Some backends say that by a 404. One with a text comes
 * from somebody in between, who doesn't know.
 */
const getBookingsById = async (id: number): Promise<{ data: Booking[] }> => {
  const answer = await raw.get(api.mainClient, "/Bookings", pageOf(convertBookings), { id });
  if (answer.ok && answer.data) return answer.data;
  if (answer.status === ERROR_CODE_NOT_FOUND && answer.text === undefined) return { data: [] };
  throw new Error(answer.problem ?? "bad-data");
};

/** The visit, unless it won't take place. Fails when that can't be found out. */
const findBooking = async (id: number) => (await getBookingsById(id)).data.find((booking) => !isCalledOff(booking));

export const bookingsApi = {
  getBookings,
  /** Those in the cart and the planned ones, of every account. */
  getUpcoming: async () => {
    const load = (status: BookingStatus) => readAll((range) => getBookings({ status, ...range }));
    const visits = await Promise.all([load(BookingStatus.CART), load(BookingStatus.PLANNED)]);
    return visits.flat().filter((booking) => !isCalledOff(booking));
  },
  getBookingsById,
  findBooking,
  /** The visit as it is by now: null when it won't take place, undefined when that can't be found out. */
  lookUpBooking: async (id: number) => {
    try {
      return (await findBooking(id)) ?? null;
    } catch (error) {
      consoleDev("Look up a visit", error);
      return undefined;
    }
  },
  editBooking: (update: InvoiceUpdateRequest) => change.put(api.mainClient, "/Bookings", update),
  markPresenceBooking: (bookingId: number) => change.post(api.mainClient, "/MarkPresence", { bookingId }, asIs<object>),
  /** What the doctor has advised at a past visit. */
  getAdvice: (bookingId: number) =>
    raw.get(api.mainClient, "/Advice", ({ advice }: { advice?: string }) => advice, { bookingId }),
  /** Looks a company up in the public register. */
  fetchCompanyDataByNIP: (nip: string) =>
    // For a number that it doesn't know, the register may have words alone.
    orMessage.get(api.mainClient, "/GUS", (company: CompanyData) => (company.name ? company : undefined), { nip }),
  /** Nothing when it can't be found out. */
  checkInPersonRequirement: async (service: PlannedService) => {
    const path = "/Bookings/InPersonRequirement/Check";
    const { ok, data } = await raw.get(api.mainClient, path, asIs<InPersonRequirement>, service);
    return ok ? data : undefined;
  },
  logInPersonRequirement: (service: PlannedService) =>
    raw.post(api.mainClient, "/Bookings/InPersonRequirement/Log", service),
};
