import { MMKVStorage } from "app/platform/storage";

const KEY = "signOut";

/**
 * When somebody last signed out on the device. Nothing but a sign-out changes it, and each session is kept with the one
 * that it knew: one that a busy tab writes down late, or a closing page couldn't erase, is over for whoever reads it.
 */
export const lastSignOut = {
  get: () => Number(MMKVStorage.getString(KEY) ?? 0),
  /** Later than the last one, even if the clock has been set back. */
  renew: () => MMKVStorage.set(KEY, String(Math.max(Date.now(), lastSignOut.get() + 1))),
};
