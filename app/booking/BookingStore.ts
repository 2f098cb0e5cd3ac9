import { when } from "mobx";
import { bookingsApi } from "app/api/bookingsApi";
import { type ChangeOutcome, DONE } from "app/api/results";
import { BookingLists } from "app/booking/BookingLists";
import { bookingProxyApi, isInSlot, verifyVisit } from "app/booking/bookingProxyApi";
import { keepCompanyOfCart } from "app/booking/cart/companyOfCart";
import { findCounterpart } from "app/booking/findCounterpart";
import { lookAgain } from "app/booking/lookAgain";
import { waitBriefly } from "app/booking/waitBriefly";
import { trackEvent } from "app/core/analytics";
import type { Booking, ChangeBookingRequest, InvoiceData } from "app/core/entities/booking";
import { BookingStatus, CancelBookingRoute, ChoosenPaymentMethod, Loadings, PaymentStatus } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { isPaymentBegun } from "app/core/helpers/bookingStatus";
import { calculateDifferenceInDays, calculateDifferenceInHours } from "app/core/helpers/dates";
import { describeVisit } from "app/core/helpers/describeVisit";
import { whileHere } from "app/core/helpers/whileHere";
import { navigate } from "app/core/navigation/navigationService";
import { type TxKey, translate } from "app/core/translate";
import { openAppSettings, requestCameraPermission, requestMicrophonePermission } from "app/platform/permissions";

const CHANGE_BOOKING_LIMIT_HOURS = 6;
const REFUND_BOOKING_LIMIT_HOURS = 24;

type Step = () => void;

const hoursUntil = ({ startTime }: Booking) => calculateDifferenceInHours(startTime, backendNow());
const isTooLateToRefund = (booking: Booking) => hoursUntil(booking) < REFUND_BOOKING_LIMIT_HOURS;
const isPaid = ({ onlinePayStatus }: Booking) => onlinePayStatus === PaymentStatus.PAID;

const countCancellation = ({ startTime }: Booking, origin: CancelBookingRoute) => {
  const days = calculateDifferenceInDays({ dateLeft: startTime, dateRight: backendNow() });
  trackEvent(`cancel_visit_${origin}`, { value: String(days) });
};

const toInvoiceUpdate = (booking: Booking, invoice: InvoiceData) => {
  const { id, startTime, endTime, phoneToContact, paymentMethod, subClinic, service, personnel } = booking;
  return {
    id,
    startTime,
    endTime,
    subClinicId: subClinic.id,
    phoneToContact,
    pamentMethod: paymentMethod,
    invoice,
    serviceId: service.id,
    personnelId: personnel.id,
  };
};

/** Several changes are done when each one is, and unclear when one of them is. */
const joinOutcomes = (outcomes: ChangeOutcome[]): ChangeOutcome =>
  outcomes.find(({ kind }) => kind === "unknown") ?? outcomes.find(({ kind }) => kind === "refused") ?? DONE;

/** What patients do with their visits. Only what the backend confirms counts as done, and every list follows it. */
export class BookingStore extends BookingLists {
  /** From the press on "change the date" until it is known what came of it. */
  isMovingBooking = false;
  /** In which way the cart is being paid for; the id of a visit that is paid alone. */
  paying?: "online" | "cash" | number = undefined;
  /** The last change of a visit may still come about, or has done so unnoticed. */
  isLastChangeUnclear = false;

  setLastChangeUnclear(value: boolean) {
    this.isLastChangeUnclear = value;
  }

  setPaying(way?: "online" | "cash" | number) {
    this.paying = way;
  }

  /** The patient has read that nobody has paid for them in time. */
  forgetExpired(ids: number[]) {
    const gone = this.expired.filter(({ id }) => ids.includes(id));
    this.setReadOf(gone);
    this.clearExpired(gone);
    this.tellWhatRemains(gone);
  }

  /**
   * Asks before it cancels, and says when it is done: lists need no step of their own for it. A visit that the cart
   * holds for a while only is removed without further words.
   */
  onPressCancelBooking(booking: Booking, origin: CancelBookingRoute, onCancelled?: Step) {
    const { bookingStatus, autoCancelTime, service } = booking;
    if (bookingStatus === BookingStatus.ARCHIVED) return;
    if (bookingStatus === BookingStatus.CART && autoCancelTime !== 0) {
      this.askToRemoveFromCart(booking);
      return;
    }
    const isTooLateForRefund = isTooLateToRefund(booking);
    const isBookingServiceFree = service.price === 0;
    const hasCost = isPaid(booking) && !isBookingServiceFree;
    this.rootStore.stores.modalStore.openCancelBooking({
      booking,
      isPaid: isPaid(booking),
      isTooLateForRefund,
      isBookingServiceFree,
      hintText: hasCost && isTooLateForRefund && translate("bookings.lessThen24hoursPaid"),
      onPressYes: () => {
        // A question can stay open overnight, and promises the money back.
        if (hasCost && isTooLateToRefund(booking) !== isTooLateForRefund) {
          return this.onPressCancelBooking(booking, origin, onCancelled);
        }
        countCancellation(booking, origin);
        return this.cancelVisit(booking, onCancelled);
      },
    });
  }

  /** Leads to other dates, or offers to cancel when it is too late for them. */
  onPressChangeBooking(booking: Booking, onCancelled?: Step) {
    const { modalStore } = this.rootStore.stores;
    if (!booking.service.isActive) {
      modalStore.openNumberModal("bookings.changeAppointmentInstructions");
    } else if (hoursUntil(booking) < CHANGE_BOOKING_LIMIT_HOURS) {
      modalStore.openCancelBooking({
        booking,
        isPaid: isPaid(booking),
        isTooLateForRefund: true,
        isBookingServiceFree: true,
        hintText: translate(isPaid(booking) ? "bookings.lessThen6hoursPaid" : "bookings.lessThen6hours"),
        onPressYes: () => this.cancelVisit(booking, onCancelled),
      });
    } else {
      navigate("FiltersSchedule", { booking });
    }
  }

  /**
   * For a visit that the app itself has just booked. Tells whether it is gone. If not, an alert says why, which must
   * stay until it is read.
   */
  deleteBooking(id: number) {
    const cancelled = this.findBooking((booking) => booking.id === id);
    return this.finishCancelling(this.cancel(id), cancelled);
  }

  /** As `deleteBooking`, for a visit that the patient sees in the cart. */
  removeBookingFromCart(shown: Booking, withAppLoading = false) {
    const removal = this.finishCancelling(this.cancelAsShown(shown), shown);
    return withAppLoading ? this.whileLoading(Loadings.APP, removal) : removal;
  }

  /** Tells whether none of these visits is left. */
  async removeAllFromCart(shown: Booking[]) {
    const removals = Promise.all(shown.map(this.cancelAsShown));
    const outcome = joinOutcomes(await this.whileLoading(Loadings.APP, removals));
    const isGone = this.reportCancelled(outcome);
    if (isGone) this.tellWhatRemains(shown);
    return isGone;
  }

  /**
   * Switches the visits that may be paid either way. What can only be paid there the backend itself should have booked
   * with its invoice. Tells whether none of them is left in the cart.
   */
  async payAtFacility(eitherWay: Booking[], onlyThere: Booking[] = []) {
    const switches = eitherWay.map(async ({ id }) => {
      const outcome = await bookingProxyApi.setPaymentBooking(id, ChoosenPaymentMethod.STATIONARY);
      if (outcome.kind === "done") this.removeBookingLocal(id);
      return outcome;
    });
    const { kind } = joinOutcomes(await Promise.all(switches));
    this.setLastChangeUnclear(kind === "unknown");
    const lists = this.refreshUpcoming();
    if (kind !== "done") {
      await lists;
      return false;
    }
    // What the backend has accepted counts as booked, unless the cart says otherwise by then.
    await waitBriefly(lists);
    const isOld = this.cart.isLoading || this.cart.isOutdated;
    const isLeft = ({ id }: Booking) => this.bookingsToPay.some((booking) => booking.id === id);
    return isOld || ![...eitherWay, ...onlyThere].some(isLeft);
  }

  /** Must succeed before a payment starts. Nobody pays for what has been paid for, moved or cancelled elsewhere. */
  async updateBookingWithInvoice(shown: Booking[], invoice: InvoiceData) {
    const updates = shown.map(async (booking): Promise<ChangeOutcome> => {
      if ((await lookAgain(booking)).kind !== "same") return { kind: "refused" };
      const update = bookingsApi.editBooking(toInvoiceUpdate(booking, invoice));
      // With its invoice a visit that can only be paid at the facility is booked.
      return verifyVisit(update, booking.id, (found) => found?.bookingStatus === BookingStatus.PLANNED);
    });
    const { kind } = joinOutcomes(await Promise.all(updates));
    this.setLastChangeUnclear(kind === "unknown");
    // A visit whose time has run out would stand in the way of the others.
    if (kind !== "done") await this.getBookings(BookingStatus.CART);
    return kind === "done";
  }

  async setPhoneContactToBooking(id: number, phoneToContact: string) {
    const outcome = await bookingProxyApi.setPhoneContactToBooking(id, phoneToContact);
    if (outcome.kind === "done") {
      this.replaceBooking(id, (booking) => ({ ...booking, phoneToContact }));
      trackEvent("change_phone_booking");
    }
    this.setLastChangeUnclear(outcome.kind === "unknown");
    return outcome.kind === "done";
  }

  /** Tells whether the visit has moved to the other slot. If not, the patient is told why. */
  async changeBooking(slot: ChangeBookingRequest, shown: Booking) {
    if (this.isMovingBooking) return false;
    this.setMovingBooking(true);
    const outcome = await this.move(slot, shown);
    this.setMovingBooking(false);
    this.setLastChangeUnclear(outcome.kind === "unknown");
    // Whoever goes back to the other dates moves the visit as it is by then.
    this.refreshUpcoming();
    const isSlotTaken = outcome.kind === "done" || (outcome.kind === "refused" && !outcome.message);
    if (isSlotTaken) this.rootStore.stores.scheduleStore.setTaken(slot);
    if (outcome.kind !== "done") this.explainUnmoved(outcome);
    return outcome.kind === "done";
  }

  /** The patient has booked all the same. */
  async logInPersonRequirement(serviceId: number, userId?: number) {
    await bookingsApi.logInPersonRequirement({ serviceId, userId });
  }

  /** Tells whether the patient can be seen and heard. If not, they have been told what is missing. */
  async isVideoCallAllowed() {
    if (!(await requestCameraPermission())) this.explainVideoCall("bookings.youHaveNotAllowedYourCamera");
    else if (await requestMicrophonePermission()) return true;
    else this.explainVideoCall("bookings.youHaveNotAllowedYourMicrophone");
    return false;
  }

  private explainVideoCall(descriptionTx: TxKey) {
    const { modalStore } = this.rootStore.stores;
    modalStore.openAlert({
      title: translate("bookings.videoCall"),
      description: translate(descriptionTx),
      buttons: [{ title: translate("notification.goToSettings"), onPress: () => modalStore.hideThen(openAppSettings) }],
    });
  }

  /** Who moves a paid visit has to pay again, and must have read so. An earlier try can have moved it unnoticed. */
  private async move(slot: ChangeBookingRequest, shown: Booking): Promise<ChangeOutcome> {
    const look = await lookAgain(shown);
    if (look.kind === "unknown") return { kind: "unknown" };
    if (look.kind === "gone") return { kind: "refused", message: translate("bookings.visitGone") };
    if (look.kind === "changed" && !isInSlot(slot, look.now)) {
      return { kind: "refused", message: translate("bookings.changedMeanwhile") };
    }
    return bookingProxyApi.changeBooking(slot, shown.id);
  }

  private explainUnmoved({ kind, message }: Exclude<ChangeOutcome, { kind: "done" }>) {
    const { modalStore } = this.rootStore.stores;
    const tx = kind === "unknown" ? "schedule.changeUnconfirmed" : "alerts.checkAnotherSchedule";
    modalStore.openFailureModal(message ?? translate(tx));
  }

  private askToRemoveFromCart(booking: Booking) {
    const { modalStore } = this.rootStore.stores;
    modalStore.openAlert({
      title: translate("alerts.areYouSureYouWantDeleteFromCart"),
      buttons: [
        {
          title: translate("common.delete"),
          onPress: () => modalStore.hideThen(() => this.removeBookingFromCart(booking)),
        },
        { title: translate("common.cancel"), preset: "border" },
      ],
    });
  }

  /**
   * Where the backend keeps them in the cart, they would stand in the lists again after the next start. A payment that was
   * begun in time may still arrive, and needs its visit.
   */
  private async clearExpired(gone: Booking[]) {
    const isKept = ({ id }: Booking) => this.cart.items.some((booking) => booking.id === id);
    const kept = gone.filter((booking) => !isPaymentBegun(booking) && isKept(booking));
    for (const { id } of kept) {
      // It may have been paid for at the last moment.
      if ((await bookingsApi.lookUpBooking(id)) === null) await bookingProxyApi.deleteBooking(id);
    }
  }

  private async cancelVisit(shown: Booking, onCancelled?: Step) {
    if (!(await this.finishCancelling(this.cancelAsShown(shown), shown))) return;
    this.rootStore.stores.modalStore.showNotice({ tx: "bookings.bookingCanceled", isClosable: true });
    onCancelled?.();
  }

  reset() {
    super.reset();
    keepCompanyOfCart([]);
  }

  private async finishCancelling(cancelling: Promise<ChangeOutcome>, cancelled?: Booking) {
    const outcome = await this.whileLoading(Loadings.BOOKING_MODAL_LOADING, cancelling);
    // An iPhone shows nothing above the dialog that asked.
    this.rootStore.stores.modalStore.setVisibleCancelBookingModal(false);
    const isGone = this.reportCancelled(outcome);
    if (isGone && cancelled) {
      this.rootStore.stores.dashboardStore.dropSurvey(cancelled.survey?.url);
      this.tellWhatRemains([cancelled]);
    }
    return isGone;
  }

  /** Nothing goes but what the patient has seen, and as it was seen: a visit may have been paid for since. */
  private async cancelAsShown(shown: Booking): Promise<ChangeOutcome> {
    const look = await lookAgain(shown);
    switch (look.kind) {
      case "same":
        return this.cancel(shown.id);
      case "gone":
        this.removeBookingLocal(shown.id);
        return DONE;
      case "unknown":
        return { kind: "refused", message: translate("bookings.notCancelled") };
      case "changed":
        this.updateBooking(look.now);
        return { kind: "refused", message: translate(look.tx) };
    }
  }

  private async cancel(id: number) {
    const outcome = await bookingProxyApi.deleteBooking(id);
    if (outcome.kind === "done") this.removeBookingLocal(id);
    return outcome;
  }

  /** Nobody's blood is to be drawn for an examination that has been cancelled. */
  private async tellWhatRemains(cancelled: Booking[]) {
    const [other] = (await Promise.all(cancelled.map(findCounterpart))).filter((booking) => booking !== undefined);
    if (!other) return;
    const { modalStore } = this.rootStore.stores;
    const cancelOther = () => {
      // What becomes of the money is told by a question of its own.
      if (isPaid(other)) return this.onPressCancelBooking(other, CancelBookingRoute.DETAILS);
      countCancellation(other, CancelBookingRoute.DETAILS);
      return this.whileLoading(Loadings.APP, this.cancelVisit(other));
    };
    // First the patient reads that the one is cancelled. An iPhone shows no dialog above that.
    await whileHere(when(() => !modalStore.isVisibleNotice && !modalStore.isVisibleModal));
    modalStore.openAlert({
      title: translate("bookings.otherRemains"),
      description: translate("bookings.otherRemainsDetails", { visit: describeVisit(other) }),
      buttonsVertical: true,
      buttons: [
        { title: translate("bookings.cancelOther"), onPress: () => modalStore.hideThen(cancelOther) },
        { title: translate("bookings.keepOther"), preset: "border" },
      ],
    });
  }

  private reportCancelled(outcome: ChangeOutcome) {
    this.setLastChangeUnclear(outcome.kind === "unknown");
    if (outcome.kind !== "done") this.refreshUpcoming();
    const { handleErrorMessage } = this.rootStore.stores.modalStore;
    if (outcome.kind === "unknown") handleErrorMessage(translate("schedule.cancelUnconfirmed"));
    if (outcome.kind === "refused") handleErrorMessage(outcome.message);
    return outcome.kind === "done";
  }

  private setMovingBooking(value: boolean) {
    this.isMovingBooking = value;
  }
}
