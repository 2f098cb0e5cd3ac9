import { api } from "app/api/api";
import { asIs, raw } from "app/api/calls";

type PresenceAnswer = { error?: boolean; message?: string };

export const bookingsApi = {
  markPresenceBooking: (bookingId: number) =>
    raw.post(api.mainClient, "/MarkPresence", { bookingId }, asIs<PresenceAnswer>),
};
