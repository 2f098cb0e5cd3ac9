import { api } from "app/api/api";
import { asIs, getList, raw } from "app/api/calls";
import { convertBookings } from "app/api/converters";
import type { ArchivalType, BookingStatus } from "app/core/enums";
import type { PageRange } from "app/core/PagedList";

export type BookingsQuery = {
  status: BookingStatus;
  /** Absent for the visits of every account. */
  userId?: number;
  archivalType?: ArchivalType;
  personnelId?: number;
};

type PresenceAnswer = { error?: boolean; message?: string };

export const bookingsApi = {
  getBookings: (query: BookingsQuery & PageRange) => getList(api.mainClient, "/Bookings", convertBookings, query),
  /** A list of one, or of none when there is no such visit any more. */
  getBookingsById: (id: number) => getList(api.mainClient, "/Bookings", convertBookings, { id }),
  /** What the doctor has advised at a past visit. */
  getAdvice: (bookingId: number) =>
    raw.get(api.mainClient, "/Advice", ({ advice }: { advice?: string }) => advice, { bookingId }),
  markPresenceBooking: (bookingId: number) =>
    raw.post(api.mainClient, "/MarkPresence", { bookingId }, asIs<PresenceAnswer>),
};
