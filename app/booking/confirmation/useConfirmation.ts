import { useEffect, useEffectEvent, useState } from "react";
import { bookingsApi } from "app/api/bookingsApi";
import type { ScheduleConfirmationLocalStore } from "app/booking/confirmation/ScheduleConfirmationLocalStore";
import type { NewVisit } from "app/booking/ScheduleStore";
import { useNextScreen } from "app/booking/useNextScreen";
import { waitBriefly } from "app/booking/waitBriefly";
import { trackEvent } from "app/core/analytics";
import { SELF_PAYMENT_ID } from "app/core/constants";
import { EarlyAnswer } from "app/core/EarlyAnswer";
import type { Booking, InPersonRequirement, NewBookingRequest } from "app/core/entities/booking";
import type { Contract } from "app/core/entities/search";
import { CreateAccountByGuestPath } from "app/core/enums";
import { isUserAddressComplete } from "app/core/helpers/addresses";
import { isWaitingInCart } from "app/core/helpers/bookingStatus";
import { useIsMounted } from "app/core/helpers/useIsMounted";
import { openAsTold } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

const plannedServiceOf = ({ serviceId, userId }: NewBookingRequest) => ({ serviceId, userId });

/** What the buttons of the confirmation start. */
export const useConfirmation = (
  { navigation, route }: ScreenProps<"ScheduleConfirmation">,
  local: ScheduleConfirmationLocalStore,
) => {
  const { stores } = useStores();
  const { accountStore, appStore, authStore, bookingStore, modalStore, scheduleStore } = stores;
  const { booking, service, slot } = route.params;
  const isMounted = useIsMounted();
  const [inPerson] = useState(() => new EarlyAnswer(bookingsApi.checkInPersonRequirement));
  const goOn = useNextScreen(navigation);

  /** The search goes on where the patient has left it, as the payers are others now. */
  const leaveGuestMode = (place: "registration" | "signIn") => {
    const choice = { serviceId: service.id, personnelId: slot.personnel.id, payerId: null };
    appStore.setDeeplinkForGuest({ routeName: "FiltersSearch", params: { accountId: undefined, ...choice } });
    authStore.setCreateAccountByGuestPath(CreateAccountByGuestPath.SCHEDULE_CONFIRMATION_SCREEN);
    authStore.setGuestAccount(false, place === "registration", place === "signIn");
  };

  /** Whether a visit will take place as it is only the backend knows. */
  const findStanding = async (id: number, found?: Booking) => {
    local.setChecking(true);
    const visit = found ?? (await waitBriefly(bookingsApi.lookUpBooking(id)));
    local.setChecking(false);
    return visit ? { isToPay: isWaitingInCart(visit) } : { unclearId: id };
  };

  /** Who pays alone does so in the cart. A contract can cover less than a moment ago, or more. */
  const findNewStanding = ({ id, found }: NewVisit, payer?: Contract) =>
    !found && payer?.id === SELF_PAYMENT_ID && payer.price ? { isToPay: true } : findStanding(id, found);

  const book = async (request: NewBookingRequest) => {
    const { currentPayer } = local;
    const { filterStore } = stores;
    const wanted = { ...request, referralInternalId: filterStore.referralFor(service.id) };
    const visit = await scheduleStore.bookSchedule(wanted);
    // A referral is good for one booking, whichever. Only a slot that was gone leaves it for the next one.
    if (visit || scheduleStore.taken !== wanted) filterStore.dropReferral(wanted.referralInternalId);
    if (!visit) return;
    // An earlier request without an answer may have booked it for another payer, whom the patient has changed since.
    const { id: payerId = request.contractId, name: payer = "" } = visit.found?.contract ?? {};
    if (payerId !== request.contractId) {
      modalStore.openAlert({
        title: translate("schedule.bookedForOther"),
        description: translate("schedule.bookedForOtherDetails", { payer }),
        buttons: [{ title: translate("alerts.ok") }],
      });
    }
    const accountId = accountStore.currentUser?.id;
    const cartSize = bookingStore.bookingsCart.length;
    const standing = await findNewStanding(visit, currentPayer);
    if (standing.isToPay) {
      // The patient has been told that it is free.
      if (currentPayer?.price === 0 && payerId === currentPayer.id)
        modalStore.openSimpleInfoModal("schedule.notCovered");
      trackEvent("cart_add_item", { value: String(cartSize + 1) });
      goOn({ name: "ScheduleCart", params: { accountId } });
    } else {
      if (standing.isToPay === false) trackEvent("book_appointment_completed");
      goOn({ name: "ScheduleResult", params: { accountId, isChangeBooking: false, ...standing } });
    }
  };

  /** Some doctors want to have seen a patient before they talk from afar. */
  const askToComeInPerson = (requirement: InPersonRequirement, request: NewBookingRequest) => {
    const { message = "", confirmButtonText = translate("schedule.book"), switchButtonText = "" } = requirement;
    const bookAllTheSame = () => {
      bookingStore.logInPersonRequirement(request.serviceId, request.userId);
      book(request);
    };
    const switchVisit = () => {
      stores.filterStore.clearFilters();
      const { screen = "FiltersSearch", params } = requirement.navigation ?? {};
      const payerId = request.contractId ?? null;
      openAsTold({ screen, params: { payerId, ...params } }, { accountId: accountStore.currentUser?.id });
    };
    modalStore.openAlert({
      onlyTitle: true,
      title: message,
      buttonsVertical: true,
      buttons: [
        { title: confirmButtonText, preset: "border", onPress: () => modalStore.hideThen(bookAllTheSame) },
        { title: switchButtonText, onPress: () => modalStore.hideThen(switchVisit) },
      ],
    });
  };

  /** Tells whether the number to call has to be saved first. */
  const askForPhone = () => {
    const isMissing = local.isPhoneMissing(accountStore.currentUser);
    if (isMissing) modalStore.openSimpleInfoModal("schedule.phoneRequired");
    else if (local.changePhoneVisibility) modalStore.openSimpleInfoModal("schedule.saveChangesRequired");
    return isMissing || local.changePhoneVisibility;
  };

  const createRequest = () => {
    const { currentUser: patient } = accountStore;
    if (!patient || !authStore.isProfileKnown) return undefined;
    return {
      contractId: local.currentPayer?.id,
      subClinicId: slot.subClinicId,
      startTime: slot.slotStart,
      endTime: slot.slotEnd,
      referral: "",
      userId: patient.subAccount ? patient.id : undefined,
      phoneToContact: local.temporaryPhone || patient.phone,
      serviceId: service.id,
      serviceMethod: service.serviceMethod,
      serviceGroup: service.serviceGroup,
      personnelId: slot.personnel.id,
    } satisfies NewBookingRequest;
  };

  const askEarly = useEffectEvent(() => {
    const request = createRequest();
    if (request && !booking) inPerson.ask(plannedServiceOf(request));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the profile tells whose visit it is
  useEffect(() => askEarly(), [authStore.isProfileKnown]);

  const checkAndBook = async () => {
    await authStore.profile.getMissingUserData();
    if (accountStore.hasChosenLeft) {
      modalStore.openSimpleInfoModal("schedule.accountGone");
      return;
    }
    const request = createRequest();
    if (!request) {
      modalStore.openUnknownErrorModal();
      return;
    }
    // Only the profile tells.
    if (askForPhone()) return;
    // A child's visit needs the parent's address too.
    const incomplete = [accountStore.currentUser, authStore.user].find((account) => !isUserAddressComplete(account));
    if (incomplete) {
      navigation.navigate("CompleteUserDataAddress", {
        person: incomplete,
        patientId: request.userId ?? authStore.user?.id,
      });
      return;
    }
    const requirement = await inPerson.get(plannedServiceOf(request));
    if (!isMounted()) return;
    if (requirement?.isRequiredInPerson) askToComeInPerson(requirement, request);
    else book(request);
  };

  const submit = async () => {
    if (askForPhone()) return;
    local.setChecking(true);
    await checkAndBook();
    local.setChecking(false);
    trackEvent("schedule_confirm_booking", { type: service.serviceMethod });
  };

  const move = async () => {
    if (!booking || askForPhone()) return;
    const shown = bookingStore.latestOf(booking);
    const wanted = {
      startTime: slot.slotStart,
      endTime: slot.slotEnd,
      subClinicId: slot.subClinicId,
      serviceId: service.id,
      personnelId: slot.personnel.id,
      phoneToContact: local.temporaryPhone || accountStore.currentUser?.phone,
    };
    if (!(await bookingStore.changeBooking(wanted, shown))) return;
    const standing = await findStanding(shown.id);
    const { onlinePayStatus, person } = shown;
    const result = { isChangeBooking: true, onlinePayStatus, servicePrice: service.price, ...standing };
    goOn({ name: "ScheduleResult", params: { ...result, accountId: person.id } });
  };

  return { leaveGuestMode, submit, move };
};
