import { api } from "app/api/api";
import { getList, raw } from "app/api/calls";
import { convertBookings } from "app/api/converters";

export const visitDetailsApi = {
  getBookingsById: (id: number) => getList(api.mainClient, "/Bookings", convertBookings, { id }),
  /** What the doctor has advised at a past visit. */
  getAdvice: (bookingId: number) =>
    raw.get(api.mainClient, "/Advice", ({ advice }: { advice?: string }) => advice, { bookingId }),
};
