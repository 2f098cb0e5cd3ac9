import { decodeToken } from "app/core/helpers/decodeToken";
import { MMKVStorage } from "app/platform/storage";

const KEY = "clockLead";
const SECOND = 1000;

/** Milliseconds by which the device's clock is ahead of the backend's. Kept, as a start brings no new token. */
let lead: number | undefined;
const getLead = () => {
  lead ??= Number(MMKVStorage.getString(KEY) ?? 0);
  return lead;
};

/** Now, for all that the backend decides by its own clock: phones may be minutes or hours away from it. */
export const backendNow = () => new Date(Date.now() - getLead());

/** A token that has just been issued tells the backend's time, as exactly as the call was quick. */
export const learnBackendTime = (newToken: string, sentAt: number) => {
  const issuedAt = decodeToken(newToken)?.iat;
  if (typeof issuedAt !== "number") return;
  const least = sentAt - (issuedAt + 1) * SECOND;
  const most = Date.now() - issuedAt * SECOND;
  if (getLead() >= least && getLead() <= most) return;
  lead = Math.round((least + most) / 2);
  MMKVStorage.set(KEY, String(lead));
};
