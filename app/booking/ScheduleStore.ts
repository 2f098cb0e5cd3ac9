import type { ChangeOutcome } from "app/api/results";
import { bookingProxyApi } from "app/booking/bookingProxyApi";
import { findBooked } from "app/booking/findBooked";
import { BaseStore } from "app/core/BaseStore";
import type { Booking, NewBookingRequest, TakenSlot } from "app/core/entities/booking";
import { consoleDev } from "app/core/helpers/consoleDev";
import { areDatesInSameMinute } from "app/core/helpers/dates";
import { translate } from "app/core/translate";

/** The backend refuses a booking with these very texts. */
const BACKEND_BOOKING_ERROR_CONTACT_INFOLINE = translate("error.bookingErrorContactInfoline");
const BACKEND_BOOKING_ERROR_SLOT_UNAVAILABLE = translate("error.bookingErrorSlotUnavailable");

/** An answer names the visit; more is known of one that had to be looked up. */
export type NewVisit = Pick<Booking, "id"> & { found?: Booking };
type Outcome = ChangeOutcome<NewVisit>;

const areForSameSlot = (one: NewBookingRequest, other: NewBookingRequest) =>
  one.subClinicId === other.subClinicId &&
  one.serviceId === other.serviceId &&
  one.userId === other.userId &&
  areDatesInSameMinute(one.startTime, other.startTime);

/** Books visits. */
export class ScheduleStore extends BaseStore {
  /** From the press on "book" until it is known what came of it. */
  isBooking = false;
  /** The last slot that turned out to be taken, by the patient or by somebody else. */
  taken?: TakenSlot = undefined;
  /** The last request, if it got no answer: the visit may be booked all the same. */
  private unanswered?: NewBookingRequest = undefined;

  setTaken(slot: TakenSlot) {
    this.taken = slot;
  }

  /** Gives the new visit. Without one, the patient is told what went wrong. */
  async bookSchedule(request: NewBookingRequest) {
    if (this.isBooking) return undefined;
    this.setBooking(true);
    const outcome = await this.book(request);
    this.setBooking(false);
    const { bookingStore } = this.rootStore.stores;
    bookingStore.setLastChangeUnclear(outcome.kind !== "done" && this.unanswered !== undefined);
    if (outcome.kind !== "refused") bookingStore.refreshUpcoming();
    const isSlotTaken = outcome.kind === "done" || outcome.message === BACKEND_BOOKING_ERROR_SLOT_UNAVAILABLE;
    if (isSlotTaken) this.setTaken(request);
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
    // A referral is good for one booking, which this may still be.
    const request = earlier ? { ...wanted, referralInternalId: earlier.referralInternalId } : wanted;
    const outcome = await bookingProxyApi.addBooking(request);
    this.setUnanswered(outcome.kind === "unknown" ? request : undefined);
    if (outcome.kind !== "unknown") return outcome;
    const found = await this.lookUp(request);
    // Whatever its status, what the backend says of a visit that it hasn't booked is for the patient.
    return found.kind === "refused" ? { ...found, message: outcome.serverWords } : found;
  }

  /** Tells by the patient's visits what became of a request that got no answer. */
  private async lookUp(request: NewBookingRequest): Promise<Outcome> {
    try {
      const found = await findBooked(request, this.patientOf(request));
      if (!found) return { kind: "refused" };
      await bookingProxyApi.keepPhone(found, request.phoneToContact);
      return { kind: "done", data: { id: found.id, found } };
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
