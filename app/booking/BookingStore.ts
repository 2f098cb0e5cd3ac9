import { actionBound, makeObservable, observable } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import type { Booking } from "app/core/entities/booking";
import { BookingStatus } from "app/core/enums";
import type { RootStore } from "app/RootStore";

export class BookingStore extends BaseStore {
  bookingsCart: Booking[] = [];
  bookingsPlanned: Booking[] = [];
  bookingsMyListPlanned: Booking[] = [];

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, {
      bookingsCart: observable,
      bookingsPlanned: observable,
      bookingsMyListPlanned: observable,
      updateBookingPlanned: actionBound,
    });
    this.setInitialState();
  }

  updateBookingPlanned(changed: Booking) {
    if (changed.bookingStatus !== BookingStatus.PLANNED) return;
    const replace = (bookings: Booking[]) => bookings.map((booking) => (booking.id === changed.id ? changed : booking));
    this.bookingsPlanned = replace(this.bookingsPlanned);
    this.bookingsMyListPlanned = replace(this.bookingsMyListPlanned);
  }
}
