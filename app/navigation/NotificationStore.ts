import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import type { PushNotificationData } from "app/core/entities/push";
import { NotificationsType } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { translate } from "app/core/translate";
import { goHome } from "app/navigation/goHome";
import { notificationsApi } from "app/navigation/notificationsApi";
import { animateNextLayout } from "app/platform/layoutAnimation";
import {
  getInitialNotification,
  getPushToken,
  onForegroundMessage,
  onNotificationOpened,
  type PushMessage,
  requestPushPermission,
} from "app/platform/push";

type NotificationRoute = { onPress: () => void; handleBackground: () => void };

/** Registers the device for push messages, shows them as a banner and leads to their screens. */
export class NotificationStore extends BaseStore {
  isVisibleNotification = false;
  notification: PushNotificationData | null = null;
  showMore = false;
  #stopListening?: () => void;

  onAppStarted() {
    this.initNotifications();
  }

  async initNotifications() {
    const opening = await getInitialNotification();
    if (opening) this.handleNotification(opening);
    // Android may close the app's window and open another while the stores live on.
    this.#stopListening?.();
    this.#stopListening = onNotificationOpened(this.handleNotification);
  }

  messagingListener = () =>
    onForegroundMessage(({ data }) => {
      if (!this.findRoute(data)) return;
      this.setVisibleNotification(true);
      this.setNotification(data);
    });

  /** Nobody waits for what comes of it: without the push service, a phone's address may never come. */
  async registerToPush() {
    const log = (error: unknown) => consoleDev("Register to push", error);
    try {
      if ((await requestPushPermission()) === "denied") return;
      getPushToken().then(notificationsApi.sendFirebaseToken).catch(log);
    } catch (error) {
      log(error);
    }
  }

  setNotification(data: PushNotificationData) {
    this.notification = data;
    if (data.type) trackEvent("notification", { type: data.type });
  }

  setVisibleNotification(value: boolean) {
    this.isVisibleNotification = value;
  }

  toggleShowMore() {
    animateNextLayout();
    this.showMore = !this.showMore;
  }

  clearStore() {
    this.isVisibleNotification = false;
    this.notification = null;
    this.showMore = false;
  }

  onNotificationPress = () => {
    this.setVisibleNotification(false);
    this.findRoute(this.notification)?.onPress();
  };

  handleNotification = ({ data }: PushMessage) => {
    const route = this.findRoute(data);
    if (!route) return;
    this.setNotification(data);
    route.handleBackground();
  };

  private findRoute = (data: PushNotificationData | null) =>
    Object.entries(this.notificationConfig).find(([type]) => type === data?.type)?.[1];

  private always = (action: () => void): NotificationRoute => ({ onPress: action, handleBackground: action });

  /** The home screen leads on to it as soon as the patient's data is there, or tells why it is closed to them. */
  private open = (target: GuestDeeplink) =>
    this.always(() => {
      this.rootStore.stores.appStore.setDeeplinkForGuest(target);
      this.setVisibleNotification(false);
    });

  private goHome = () => {
    goHome(this.rootStore.stores.authStore);
    this.setVisibleNotification(false);
  };

  private readonly upcomingVisits = this.open({ routeName: "HomeMyBooking", params: { archivalTypeKey: 1 } });

  /** The message names no visit, so this leads to the visits, where each has a button of its own. */
  private promptForArrival = () => {
    const { modalStore } = this.rootStore.stores;
    const openVisits = () => modalStore.hideThen(this.upcomingVisits.onPress);
    this.goHome();
    modalStore.openAlert({
      onlyTitle: true,
      title: translate("notification.confirmYourArrivalInTheApplicationAndSkip"),
      outlastsSession: true,
      buttons: [{ title: translate("notification.goToVisits"), onPress: openVisits }],
    });
  };

  /** Every type has its place. Those of `undefined` show nothing and lead nowhere. */
  readonly notificationConfig: Record<NotificationsType, NotificationRoute | undefined> = {
    [NotificationsType.AUTHORIZED_PERSON]: this.open({
      routeName: "SettingsHome",
      params: { section: "authorizedPersons" },
    }),
    [NotificationsType.CONSENT]: this.open({ routeName: "SettingsHome", params: { section: "consent" } }),
    [NotificationsType.DECLARATION]: this.open({
      routeName: "DeclarationNavigator",
      params: { screen: "Management", params: { autoSelectAccountForDeclaration: true }, accountId: undefined },
    }),
    [NotificationsType.DEFAULT_NOTIFICATION]: { onPress: () => {}, handleBackground: this.goHome },
    [NotificationsType.DOCTORS_INSTRUCTIONS]: this.upcomingVisits,
    [NotificationsType.HEALTH_PROGRAM]: this.open({ routeName: "HealthProgram" }),
    [NotificationsType.KELVORO]: this.open({
      routeName: "MyDocumentsNavigator",
      params: { screen: "MyDocuments", params: { documentTypeKey: 1 } },
    }),
    [NotificationsType.KELVORO_INSTRUCTIONS]: this.open({
      routeName: "KelVoroNavigator",
      params: { screen: "Instructions" },
    }),
    [NotificationsType.OCCUPATIONAL_MEDICINE]: undefined,
    [NotificationsType.UPCOMING_VISIT]: this.always(this.goHome),
    [NotificationsType.VISITING_PACKAGE]: this.always(this.promptForArrival),
  };
}
