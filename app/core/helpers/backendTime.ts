import { decodeToken } from "app/core/helpers/decodeToken";
import { MMKVStorage } from "app/platform/storage";

const KEY = "clockLead";
const SECOND = 1000;

/**
 * Milliseconds by which the device's clock is ahead of the backend's, when the token was issued that told so, and the
 * seconds for which it was good. Kept, as a start brings no new token, and remembered here for a device that keeps nothing.
 */
let latest = "0";
const read = () => {
  const [lead, toldAt, lifetime = 0] = (MMKVStorage.getString(KEY) ?? latest).split(" ").map(Number);
  return { lead, toldAt, lifetime };
};

/** Now, for all that the backend decides by its own clock: phones may be minutes or hours away from it. */
export const backendNow = () => new Date(Date.now() - read().lead);

/**
 * A token that has just been issued tells the backend's time, as exactly as the call was quick. A renewed one may only
 * repeat when the patient signed in. If it seems to have run out already, the device's clock has been set since: then
 * its end tells the time.
 */
export const learnBackendTime = (newToken: string, sentAt: number) => {
  const { iat, exp = Number.POSITIVE_INFINITY } = decodeToken(newToken) ?? {};
  if (typeof iat !== "number") return;
  const { lead, toldAt, lifetime } = read();
  const isRepeated = iat === toldAt;
  if (isRepeated && exp * SECOND > Date.now() - lead) return;
  const issuedAt = isRepeated ? exp - lifetime : iat;
  const least = sentAt - (issuedAt + 1) * SECOND;
  const most = Date.now() - issuedAt * SECOND;
  const isRight = lead >= least && lead <= most;
  latest = `${isRight ? lead : Math.round((least + most) / 2)} ${iat} ${isRepeated ? lifetime : exp - iat}`;
  MMKVStorage.set(KEY, latest);
};
