import { isDenied } from "app/platform/simulated/deviceSettings";
import { launch } from "app/platform/simulated/launch";
import { foregroundMessages, openedNotifications } from "app/platform/simulated/notifications";
import { MMKVStorage } from "app/platform/storage";

type Push = typeof import("./push");

export type { PushMessage } from "app/platform/pushMessage";

const TOKEN_KEY = "device.pushToken";

export const requestPushPermission: Push["requestPushPermission"] = async () =>
  isDenied("notifications") ? "denied" : "authorized";

export const getPushToken: Push["getPushToken"] = async () => {
  const kept = MMKVStorage.getString(TOKEN_KEY);
  if (kept) return kept;
  const token = crypto.randomUUID();
  MMKVStorage.set(TOKEN_KEY, token);
  return token;
};

export const onForegroundMessage: Push["onForegroundMessage"] = (listener) => foregroundMessages.listen(listener);
export const onNotificationOpened: Push["onNotificationOpened"] = (listener) => openedNotifications.listen(listener);
export const getInitialNotification: Push["getInitialNotification"] = async () => launch.notification;
