type Push = typeof import("./push");

export type { PushMessage } from "app/platform/pushMessage";

/** The web version gets no push messages; it says so as if the visitor had refused them. */
export const requestPushPermission: Push["requestPushPermission"] = async () => "denied";
export const getPushToken: Push["getPushToken"] = async () => {
  throw new Error("A browser has no push token");
};
export const onForegroundMessage: Push["onForegroundMessage"] = () => () => {};
export const getInitialNotification: Push["getInitialNotification"] = async () => null;
export const onNotificationOpened: Push["onNotificationOpened"] = () => () => {};
