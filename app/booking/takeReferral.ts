import { INTERNAL_REFERRAL_ID_PERSISTENCE_KEY, REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY } from "app/core/constants";
import { MMKVLoad, MMKVRemove } from "app/core/helpers/deviceStorage";

/** The referral that the patient has come with, if it is for this service. It is good for one booking, whichever. */
export const takeReferral = (serviceId: number) => {
  const referredServiceId = MMKVLoad(REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY, "number");
  const referralId = MMKVLoad(INTERNAL_REFERRAL_ID_PERSISTENCE_KEY, "number");
  MMKVRemove(REFERRAL_INTERNAL_SERVICE_ID_PERSISTENCE_KEY);
  MMKVRemove(INTERNAL_REFERRAL_ID_PERSISTENCE_KEY);
  return referredServiceId === serviceId ? (referralId ?? undefined) : undefined;
};
