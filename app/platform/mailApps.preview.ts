import { openMailbox } from "app/platform/simulated/mailbox";

/** The simulated phone has one mail app, so there is nothing to choose. */
export const openMailApp: typeof import("./mailApps").openMailApp = async () => {
  await openMailbox();
  return true;
};
