import { getApiLevel } from "app/platform/deviceInfo";
import { isAndroid } from "app/platform/flags";
import { requestNotificationsPermission } from "app/platform/permissions";

/** Older systems allow every app to post notifications. */
const FIRST_API_LEVEL_THAT_ASKS = 33;

export const requestNotificationsPermissions = async () => {
  if (isAndroid && getApiLevel() >= FIRST_API_LEVEL_THAT_ASKS) await requestNotificationsPermission();
};
