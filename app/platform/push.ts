import { requireNativeModule } from "expo";
import * as Notifications from "expo-notifications";
import { isAndroid, isIOS } from "app/platform/flags";
import type { PushMessage } from "app/platform/pushMessage";

export type { PushMessage } from "app/platform/pushMessage";
export type PushPermission = "authorized" | "provisional" | "denied";

/** While the app is in front it shows its own banner, so the system keeps quiet. */
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: false,
    shouldSetBadge: false,
  }),
});

/** What the message brings lies elsewhere on an iPhone, and on Android again elsewhere once it has been tapped. */
const toMessage = ({ request: { trigger, content } }: Notifications.Notification): PushMessage => {
  const { payload, remoteMessage } = (trigger ?? {}) as Partial<Notifications.PushNotificationTrigger>;
  const data = { ...content.data, ...payload, ...remoteMessage?.data } as PushMessage["data"];
  return {
    data: { ...data, title: data.title || content.title || "", description: data.description || content.body || "" },
  };
};

export const requestPushPermission = async (): Promise<PushPermission> => {
  // Android asks nothing before the app has a channel to post to.
  if (isAndroid) {
    await Notifications.setNotificationChannelAsync("default", {
      name: "Powiadomienia",
      importance: Notifications.AndroidImportance.DEFAULT,
    });
  }
  const { granted, ios } = await Notifications.requestPermissionsAsync();
  if (isIOS && ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL) return "provisional";
  return granted ? "authorized" : "denied";
};

type RegistrationToken = { exchangeDeviceToken: (deviceToken: string) => Promise<string> };

/**
 * The address under which the backend's push service, Firebase, reaches this device. Android's own token is that; an
 * iPhone's is Apple's, for which our native module gets Firebase's.
 */
export const getPushToken = async (): Promise<string> => {
  const deviceToken = String((await Notifications.getDevicePushTokenAsync()).data);
  return isIOS
    ? requireNativeModule<RegistrationToken>("RegistrationToken").exchangeDeviceToken(deviceToken)
    : deviceToken;
};

export const onForegroundMessage = (listener: (message: PushMessage) => void): (() => void) => {
  const subscription = Notifications.addNotificationReceivedListener((notification) =>
    listener(toMessage(notification)),
  );
  return () => subscription.remove();
};

/** The notification whose tap started the app. It is handed out once. */
export const getInitialNotification = async (): Promise<PushMessage | null> => {
  const response = await Notifications.getLastNotificationResponseAsync();
  if (!response) return null;
  await Notifications.clearLastNotificationResponseAsync();
  return toMessage(response.notification);
};

export const onNotificationOpened = (listener: (message: PushMessage) => void): (() => void) => {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => {
    Notifications.clearLastNotificationResponse();
    listener(toMessage(notification));
  });
  return () => subscription.remove();
};
