import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";

const TAG = "visit";

/** Keeps the screen lit. A device that can't is no reason to stop a visit. */
export const keepAwake = async (on: boolean): Promise<void> => {
  await (on ? activateKeepAwakeAsync(TAG) : deactivateKeepAwake(TAG)).catch(() => undefined);
};
