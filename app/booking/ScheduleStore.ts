import { BaseStore } from "app/core/BaseStore";
import type { BookingToChange } from "app/core/entities/booking";
import type { ScheduleSlot, Service } from "app/core/entities/search";

/** Carries a visit from the list of free slots to its confirmation. */
export class ScheduleStore extends BaseStore {
  selectedService?: Service = undefined;
  selectedSchedule?: ScheduleSlot = undefined;
  /** The visit that is being moved to another date. */
  bookingToChange?: BookingToChange = undefined;

  setSelectedService(service: Service) {
    this.selectedService = service;
  }

  setSelectedSchedule(slot: ScheduleSlot) {
    this.selectedSchedule = slot;
  }

  setBookingToChange(booking: BookingToChange) {
    this.bookingToChange = booking;
  }
}
