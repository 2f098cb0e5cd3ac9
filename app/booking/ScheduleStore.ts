import { BaseStore, type OnFailure } from "app/core/BaseStore";
import type { BookingToChange, NewBookingRequest } from "app/core/entities/booking";
import type { Contract, ScheduleSlot, Service } from "app/core/entities/search";

/** Carries a visit from the list of free slots to its confirmation. */
export class ScheduleStore extends BaseStore {
  selectedService?: Service = undefined;
  selectedSchedule?: ScheduleSlot = undefined;
  /** The visit that is being moved to another date. */
  bookingToChange?: BookingToChange = undefined;
  /** From the press on "book" until it is known what came of it. */
  isBooking = false;

  /** The payers for whom the slot can be booked, with their prices. */
  get availableContracts(): Contract[] | undefined {
    return this.selectedSchedule?.contracts;
  }

  setSelectedService(service: Service) {
    this.selectedService = service;
  }

  setSelectedSchedule(slot: ScheduleSlot) {
    this.selectedSchedule = slot;
  }

  setBookingToChange(booking: BookingToChange) {
    this.bookingToChange = booking;
  }

  /** `onSuccess` gets the id of the new visit. */
  async bookSchedule(request: NewBookingRequest, onSuccess?: (id: number) => unknown, onFailure?: OnFailure) {}
}
