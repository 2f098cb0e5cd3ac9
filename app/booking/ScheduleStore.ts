import type { ChangeOutcome } from "app/api/results";
import { bookingProxyApi } from "app/booking/bookingProxyApi";
import { findBooked } from "app/booking/findBooked";
import { BaseStore } from "app/core/BaseStore";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { Booking, BookingToChange, NewBookingRequest } from "app/core/entities/booking";
import type { ScheduleSlot, Service } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { areDatesInSameMinute } from "app/core/helpers/dates";
import { takeReferralToBook } from "app/core/helpers/referralToBook";
import { translate } from "app/core/translate";

/** The backend refuses a booking with these very texts. */
const BACKEND_BOOKING_ERROR_CONTACT_INFOLINE = translate("error.bookingErrorContactInfoline");
const BACKEND_BOOKING_ERROR_SLOT_UNAVAILABLE = translate("error.bookingErrorSlotUnavailable");

/** Of a visit that had to be looked up it is known where it stands, and who pays. */
type Outcome = ChangeOutcome<Pick<Booking, "id"> & Partial<Pick<Booking, "bookingStatus" | "contract">>>;

const areForSameSlot = (one: NewBookingRequest, other: NewBookingRequest) =>
  one.subClinicId === other.subClinicId &&
  one.serviceId === other.serviceId &&
  one.userId === other.userId &&
  areDatesInSameMinute(one.startTime, other.startTime);

/** Carries a visit from the list of free slots to its confirmation, and books it. */
export class ScheduleStore extends BaseStore {
  selectedService?: Service = undefined;
  selectedSchedule?: ScheduleSlot = undefined;
  /** The visit that is being moved to another date. */
  bookingToChange?: BookingToChange = undefined;
  /** From the press on "book" until it is known what came of it. */
  isBooking = false;
  /** The last request, if it got no answer: the visit may be booked all the same. */
  private unanswered?: NewBookingRequest = undefined;

  /** Those payers of the slot who go with the search, with their prices; else the patient pays. */
  get availableContracts() {
    const { filterStore } = this.rootStore.stores;
    const selected = filterStore.selectedOf(Filters.PAYERS);
    const payers = selected.length ? selected : filterStore.availablePayers;
    const contracts = this.selectedSchedule?.contracts;
    const offered = contracts?.filter(({ id }) => payers.some((payer) => payer.id === id));
    return offered?.length ? offered : contracts?.filter(({ id }) => id === SELF_PAYMENT_ID);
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

  /** Gives the new visit. Without one, the patient is told what went wrong. */
  async bookSchedule(request: NewBookingRequest) {
    if (this.isBooking) return undefined;
    this.setBooking(true);
    const outcome = await this.book(request);
    this.setBooking(false);
    const { bookingStore, slotStore } = this.rootStore.stores;
    bookingStore.setLastChangeUnclear(outcome.kind !== "done" && this.unanswered !== undefined);
    if (outcome.kind !== "refused") bookingStore.refreshUpcoming();
    const isSlotTaken = outcome.kind === "done" || outcome.message === BACKEND_BOOKING_ERROR_SLOT_UNAVAILABLE;
    if (isSlotTaken) slotStore.removeSchedule(request);
    if (outcome.kind === "done") return outcome.data;
    this.explain(outcome);
    return undefined;
  }

  private async book(wanted: NewBookingRequest): Promise<Outcome> {
    const earlier = this.unanswered && areForSameSlot(this.unanswered, wanted) ? this.unanswered : undefined;
    if (earlier) {
      const outcome = await this.lookUp(wanted);
      if (outcome.kind !== "refused") return outcome;
    }
    const visit = { serviceId: wanted.serviceId, personId: this.patientOf(wanted) };
    const referralInternalId = earlier ? earlier.referralInternalId : takeReferralToBook(visit);
    const request = { ...wanted, referralInternalId };
    const outcome = await bookingProxyApi.addBooking(request);
    this.setUnanswered(outcome.kind === "unknown" ? request : undefined);
    return outcome.kind === "unknown" ? this.lookUp(request) : outcome;
  }

  /** Tells by the patient's visits what became of a request that got no answer. */
  private async lookUp(request: NewBookingRequest): Promise<Outcome> {
    try {
      const data = await findBooked(request, this.patientOf(request));
      if (!data) return { kind: "refused" };
      const phone = await bookingProxyApi.keepPhone(data, request.phoneToContact);
      return phone.kind === "done" ? { kind: "done", data } : { kind: "unknown" };
    } catch (error) {
      consoleDev("Look up a booking", error);
      return { kind: "unknown" };
    }
  }

  private patientOf({ userId }: NewBookingRequest) {
    return userId ?? this.rootStore.stores.authStore.user?.id;
  }

  private explain({ kind, message }: Exclude<Outcome, { kind: "done" }>) {
    const { handleErrorMessage, openNumberModal } = this.rootStore.stores.modalStore;
    if (kind === "unknown") handleErrorMessage(translate("schedule.bookingUnconfirmed"));
    else if (message === BACKEND_BOOKING_ERROR_CONTACT_INFOLINE) openNumberModal("schedule.contactInfoline");
    else if (message === BACKEND_BOOKING_ERROR_SLOT_UNAVAILABLE) openNumberModal("schedule.slotUnavailable");
    else handleErrorMessage(message);
  }

  private setBooking(value: boolean) {
    this.isBooking = value;
  }

  private setUnanswered(request?: NewBookingRequest) {
    this.unanswered = request;
  }
}
