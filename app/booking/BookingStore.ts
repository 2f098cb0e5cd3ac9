import { BaseStore } from "app/core/BaseStore";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";

export class BookingStore extends BaseStore {
  bookingsCart: Booking[] = [];
  bookingsPlanned: Booking[] = [];
  bookingsMyListPlanned: Booking[] = [];

  updateBookingPlanned(changed: Booking) {
    if (changed.bookingStatus !== BookingStatus.PLANNED) return;
    const replace = (bookings: Booking[]) => bookings.map((booking) => (booking.id === changed.id ? changed : booking));
    this.bookingsPlanned = replace(this.bookingsPlanned);
    this.bookingsMyListPlanned = replace(this.bookingsMyListPlanned);
  }
}
