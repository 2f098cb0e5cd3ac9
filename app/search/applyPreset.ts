import { SELF_PAYMENT_ID } from "app/core/constants";
import type { FilterBadge } from "app/core/entities/search";
import { Filters, Fund, Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import type { Filter } from "app/search/Filter";
import { facilitiesApi } from "app/search/facilitiesApi";
import { afterPressing } from "app/search/filters/effects";
import { personnelApi } from "app/search/personnelApi";
import { canSearchFor } from "app/search/serviceChecks";
import { servicesApi } from "app/search/servicesApi";

export type SearchPreset = {
  serviceId: number;
  /** With a doctor the facility doesn't count. */
  personnelId?: number;
  facilityId?: number;
  /** Unless told otherwise the patient pays; none leaves it to the service. */
  payerId?: number | null;
  /** The patient looks for what the payer covers, which then pays as if it had been pressed. */
  isFromContractServices?: boolean;
};

const QUIETLY = { dontRefreshSchedule: true };

const withFirst = <Badge extends FilterBadge>(first: Badge, badges: Badge[]) => [
  first,
  ...badges.filter(({ id }) => id !== first.id),
];

/** A look-up that fails counts as nothing found. */
const find = async <Found>(call: Promise<{ data: Found }>) => {
  try {
    return (await call).data;
  } catch (error) {
    consoleDev("Apply preset", error);
    return undefined;
  }
};

/** The services that can be had by phone only aren't among the popular ones. */
const findService = async ({ badgesOf, rootStore }: Filter, serviceId: number) => {
  const listed = badgesOf(Filters.SERVICES).find(({ id }) => id === serviceId);
  const service = listed ?? (await find(servicesApi.getServiceById(serviceId)));
  if (service?.isActive) return service;
  if (service !== undefined) rootStore.stores.modalStore.openNumberModal("search.serviceNotFound");
  return undefined;
};

export const startingPayer = (payers: FilterBadge[], payerId: number | null, hasDeclaration: boolean) => {
  const [first, ...others] = payers;
  const isFund = first?.payerType === Fund.NFZ;
  if (hasDeclaration && isFund && others.length === 0) return first;
  const wanted = payers.find(({ id }) => id === payerId);
  return wanted ?? (hasDeclaration || !isFund ? first : undefined);
};

/**
 * Chooses the service, then who pays, and in the end the doctor or the facility, from the lists that go with these.
 * Once aborted it changes nothing any more.
 */
export const applyPreset = async (
  store: Filter,
  { serviceId, personnelId, facilityId, payerId, isFromContractServices }: SearchPreset,
  signal: AbortSignal,
) => {
  const { stores } = store.rootStore;
  const service = await findService(store, serviceId);
  if (signal.aborted || !service || !canSearchFor(service, stores)) return;
  store.setFilters(Filters.SERVICES, withFirst(service, store.badgesOf(Filters.SERVICES)));
  const alone = { ...QUIETLY, onlyOneFilter: true };
  store.selectFilter(service, Filters.SERVICES, alone, () => afterPressing(store, Filters.SERVICES));

  if (isFromContractServices) {
    const contract = store.availablePayers.find(({ id }) => id === payerId);
    if (contract) await store.pressFilter(contract, Filters.PAYERS);
    return;
  }
  const hasDeclaration = Boolean(stores.authStore.currentUser?.pozDek);
  // Who pays for primary care is then for the patient to say, unless a visit to the same doctor has told it.
  const isBookedAgain = personnelId !== undefined && payerId !== undefined;
  if (service.poz && !hasDeclaration && !isBookedAgain) return;
  const payer = startingPayer(store.availablePayers, payerId === undefined ? SELF_PAYMENT_ID : payerId, hasDeclaration);
  if (payer) store.selectFilter(payer, Filters.PAYERS, QUIETLY);
  await store.getAllLists(Loadings.FILTERS_LIST);
  if (signal.aborted) return;

  if (personnelId) {
    const listed = store.badgesOf(Filters.PERSONNEL).find(({ id }) => id === personnelId);
    const doctor = listed ?? (await find(personnelApi.getPersonnelById(personnelId)));
    if (signal.aborted || !doctor) return;
    store.setFilters(Filters.PERSONNEL, withFirst(doctor, store.badgesOf(Filters.PERSONNEL)));
    await store.selectFilter(doctor, Filters.PERSONNEL, QUIETLY, () => afterPressing(store, Filters.PERSONNEL));
  } else if (facilityId) {
    const listed = store.badgesOf(Filters.FACILITIES).find(({ id }) => id === facilityId);
    const facility = listed ?? (await find(facilitiesApi.getFacilityById(facilityId)));
    if (signal.aborted || !facility) return;
    if (!listed) store.setFilters(Filters.FACILITIES, [...store.badgesOf(Filters.FACILITIES), facility]);
    await store.selectFilter(facility, Filters.FACILITIES, QUIETLY, () => afterPressing(store, Filters.FACILITIES));
  }
};
