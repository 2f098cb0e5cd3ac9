import { getFacilityById } from "app/api/getFacilityById";
import { getPersonnelById } from "app/api/getPersonnelById";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { FilterBadge, FilterLists, Service } from "app/core/entities/search";
import { Fund } from "app/core/enums";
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
  /** What has ordered the service. */
  referralId?: number;
};

/** What the backend says of an id that it doesn't know. */
const UNKNOWN_ID = ["bad-data", "bad-request", "not-found"];

/** Looked up unless it is listed. What a link names wrongly counts as nothing found; a lost answer throws. */
const find = async <Found extends FilterBadge>(
  id: number,
  list: Found[],
  lookUp: (id: number) => Promise<{ data: Found | null }>,
) => {
  try {
    return list.find((badge) => badge.id === id) ?? (await lookUp(id)).data;
  } catch (error) {
    if (error instanceof Error && UNKNOWN_ID.includes(error.message)) return undefined;
    throw error;
  }
};

/** Services that can be had by phone only aren't among the popular ones. Null when there is no such service. */
export const findService = ({ serviceId }: SearchPreset, { services }: FilterLists) =>
  find(serviceId, services, servicesApi.getServiceById);

export const findPlace = async (
  { personnelId, facilityId }: SearchPreset,
  { personnel, facilities }: FilterLists,
): Promise<Partial<FilterLists>> => {
  const doctor = personnelId && (await find(personnelId, personnel, getPersonnelById));
  const facility = !personnelId && facilityId && (await find(facilityId, facilities, getFacilityById));
  return { ...(doctor && { personnel: [doctor] }), ...(facility && { facilities: [facility] }) };
};

/** Who pays for primary care is for the patient to say, unless a visit to the same doctor or a contract has told it. */
export const isPayerOpen = (
  { poz }: Service,
  { personnelId, payerId, isFromContractServices }: SearchPreset,
  hasDeclaration: boolean,
) => {
  const isTold = isFromContractServices || (personnelId !== undefined && payerId !== undefined);
  return Boolean(poz) && !hasDeclaration && !isTold;
};

export const startingPayer = (
  payers: FilterBadge[],
  { payerId = SELF_PAYMENT_ID, isFromContractServices }: Partial<SearchPreset>,
  hasDeclaration: boolean,
) => {
  const wanted = payers.find(({ id }) => id === payerId);
  if (isFromContractServices) return wanted;
  const [first, ...others] = payers;
  const isFund = first?.payerType === Fund.NFZ;
  if (hasDeclaration && isFund && others.length === 0) return first;
  return wanted ?? (hasDeclaration || !isFund ? first : undefined);
};
