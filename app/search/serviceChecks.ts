import { COORDINATED_CARE_SERVICE_ID } from "app/core/constants";
import type { Service } from "app/core/entities/search";
import { CreateAccountByGuestPath } from "app/core/enums";
import { navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";
import { payersOf } from "app/search/filters/payers";

type Stores = Pick<RootStore["stores"], "authStore" | "filterStore" | "modalStore">;

/**
 * Some services are chosen by way of a few questions: unless these have led to the service already, they are opened.
 * Among the approved ids 0 stands for all services.
 */
const passesTriage = ({ id, name, requiresTriage }: Service, approvedIds: number[] = []) => {
  if (!requiresTriage || approvedIds[0] === 0 || approvedIds.includes(id)) return true;
  navigate("FiltersServiceTriage", { serviceId: id, serviceName: name });
  return false;
};

/** Whether the patient can search for the service at once. If not, a message says why, or the questions are opened. */
export const canSearchFor = (service: Service, stores: Stores) => {
  if (stores.authStore.isGuestAccount && (service.poz || service.requiresTriage)) {
    explainToGuest(service, stores);
    return false;
  }
  return canChooseFromAll(service, stores);
};

/** As `canSearchFor`, but from the list of all services guests get whatever they can pay for. */
export const canChooseFromAll = (service: Service, stores: Stores, triageApprovedIds?: number[]) => {
  const { areRightsKnown, isGuestAccount } = stores.authStore;
  if (!passesTriage(service, triageApprovedIds)) return false;
  if (isGuestAccount && payersOf(null, service).length === 0) {
    explainToGuest(service, stores);
    return false;
  }
  if (service.id === COORDINATED_CARE_SERVICE_ID && !stores.filterStore.rights?.coordinatedCareServiceId) {
    if (areRightsKnown || isGuestAccount)
      stores.modalStore.handleErrorMessage(translate("search.coordinatedCareEligibilityInfo"));
    else stores.modalStore.openUnknownErrorModal();
    return false;
  }
  return true;
};

const explainToGuest = ({ poz }: Service, { authStore, modalStore }: Stores) => {
  if (poz) {
    modalStore.handleErrorMessage(translate("search.nfzAppointmentInfo"));
    return;
  }
  const signIn = () => {
    authStore.setCreateAccountByGuestPath(CreateAccountByGuestPath.FILTERS_SCREEN);
    authStore.setGuestAccount(false, false, true);
  };
  modalStore.openAlert({
    title: translate("search.serviceTriage.guestModal.title"),
    description: translate("search.serviceTriage.guestModal.description"),
    buttons: [
      { title: translate("search.serviceTriage.guestModal.cancelButton"), preset: "border" },
      { title: translate("search.serviceTriage.guestModal.confirmButton"), onPress: () => modalStore.hideThen(signIn) },
    ],
  });
};
