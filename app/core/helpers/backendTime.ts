import { decodeToken } from "app/core/helpers/decodeToken";
import { MMKVStorage } from "app/platform/storage";

const KEY = "clockLead";
const SECOND = 1000;

/**
 * Milliseconds by which the device's clock is ahead of the backend's, and when the token was issued that told so. Kept,
 * as a start brings no new token, and remembered here for a device that keeps nothing.
 */
let latest = "0";
const read = () => {
  const [lead, toldAt] = (MMKVStorage.getString(KEY) ?? latest).split(" ").map(Number);
  return { lead, toldAt };
};

/** Now, for all that the backend decides by its own clock: phones may be minutes or hours away from it. */
export const backendNow = () => new Date(Date.now() - read().lead);

/**
 * A token that has just been issued tells the backend's time, as exactly as the call was quick. A renewed one may only
 * repeat when the patient signed in.
 */
export const learnBackendTime = (newToken: string, sentAt: number) => {
  const issuedAt = decodeToken(newToken)?.iat;
  const { lead, toldAt } = read();
  if (typeof issuedAt !== "number" || issuedAt === toldAt) return;
  const least = sentAt - (issuedAt + 1) * SECOND;
  const most = Date.now() - issuedAt * SECOND;
  const isRight = lead >= least && lead <= most;
  latest = `${isRight ? lead : Math.round((least + most) / 2)} ${issuedAt}`;
  MMKVStorage.set(KEY, latest);
};
