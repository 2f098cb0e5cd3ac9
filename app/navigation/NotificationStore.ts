import { bookingsApi } from "app/api/bookingsApi";
import { finishChange } from "app/api/finishChange";
import { verifyChange } from "app/api/verifyChange";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import type { Booking } from "app/core/entities/booking";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import type { PushNotificationData } from "app/core/entities/push";
import { Loadings, NotificationsType } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { toArrivalConfirmation, toArrivalPrompt, toArrivalQuestion } from "app/navigation/arrivalAlerts";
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

  handleVisitConfirmation = (visit: Booking) => {
    const { modalStore } = this.rootStore.stores;
    const confirm = () => modalStore.hideThen(() => this.markPresenceBooking(visit));
    const cancel = () => modalStore.hideThen(this.clearStore);
    modalStore.openAlert(toArrivalQuestion(confirm, cancel));
  };

  /** The reception counts on it, so the patient is told of an arrival only when the backend has taken it. */
  async markPresenceBooking(visit: Booking) {
    const find = async () => (await bookingsApi.getBookingsById(visit.id)).data.find(({ present }) => present);
    const isMarked = await finishChange(this.rootStore, verifyChange(bookingsApi.markPresenceBooking(visit.id), find), {
      loading: Loadings.APP,
      unconfirmedTx: "notification.arrivalUnconfirmed",
    });
    if (isMarked) this.showBookingConfirmationAlert(visit);
  }

  showBookingConfirmationAlert = async (visit: Booking) => {
    const { bookingStore, modalStore } = this.rootStore.stores;
    // The arrival is confirmed, whether or not its visit can be read anew.
    const booking = (await bookingsApi.lookUpBooking(visit.id)) ?? visit;
    const close = () => modalStore.hideThen(() => bookingStore.updateBooking({ ...booking, present: true }));
    modalStore.openAlert(toArrivalConfirmation(booking, close));
  };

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

  private promptForArrival = () => {
    const { modalStore } = this.rootStore.stores;
    const openVisits = () => modalStore.hideThen(this.upcomingVisits.onPress);
    this.goHome();
    modalStore.openAlert(toArrivalPrompt(openVisits));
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
