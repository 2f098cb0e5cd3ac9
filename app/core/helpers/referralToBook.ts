import { MMKVLoad, MMKVRemove, MMKVSave } from "app/core/helpers/deviceStorage";

const REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY = "referralInternalServiceId";
export const INTERNAL_REFERRAL_ID_PERSISTENCE_KEY = "internalReferralId";
const REFERRED_PERSON_ID_PERSISTENCE_KEY = "referredPersonId";

type Visit = { serviceId: number; personId?: number };

/** Hands an internal referral to the next booking, which may follow after a restart of the app. */
export const keepReferralToBook = (referralId: number, { serviceId, personId }: Required<Visit>) => {
  MMKVSave(REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY, serviceId);
  MMKVSave(INTERNAL_REFERRAL_ID_PERSISTENCE_KEY, referralId);
  MMKVSave(REFERRED_PERSON_ID_PERSISTENCE_KEY, personId);
};

export const dropReferralToBook = () => {
  MMKVRemove(REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY);
  MMKVRemove(INTERNAL_REFERRAL_ID_PERSISTENCE_KEY);
  MMKVRemove(REFERRED_PERSON_ID_PERSISTENCE_KEY);
};

/** The referral that the patient has come with, if it covers this visit. It is good for one booking, whichever. */
export const takeReferralToBook = ({ serviceId, personId }: Visit) => {
  const isCovered =
    MMKVLoad(REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY, "number") === serviceId &&
    MMKVLoad(REFERRED_PERSON_ID_PERSISTENCE_KEY, "number") === personId;
  const referralId = isCovered ? MMKVLoad(INTERNAL_REFERRAL_ID_PERSISTENCE_KEY, "number") : null;
  dropReferralToBook();
  return referralId ?? undefined;
};
