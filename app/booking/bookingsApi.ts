import { api } from "app/api/api";
import { asIs, getList, raw } from "app/api/calls";
import { convertBookings } from "app/api/converters";

type PresenceAnswer = { error?: boolean; message?: string };

export const bookingsApi = {
  getBookingsById: (id: number) => getList(api.mainClient, "/Bookings", convertBookings, { id }),
  markPresenceBooking: (bookingId: number) =>
    raw.post(api.mainClient, "/MarkPresence", { bookingId }, asIs<PresenceAnswer>),
};
