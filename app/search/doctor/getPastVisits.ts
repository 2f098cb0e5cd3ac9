import { bookingsApi } from "app/api/bookingsApi";
import { BookingStatus } from "app/core/enums";
import type { PageRange } from "app/core/PagedList";

/** At one doctor, of one patient or of the whole family. */
export const getPastVisits = (personnelId: number, userId: number | undefined, range: PageRange) =>
  bookingsApi.getBookings({ status: BookingStatus.ARCHIVED, personnelId, userId, ...range });
