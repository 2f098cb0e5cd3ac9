import { runInAction } from "mobx";
import { checkVersionApi } from "app/checkVersionApi";
import { BaseStore, type RequestOptions } from "app/core/BaseStore";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { GuestDeeplink } from "app/core/entities/deeplink";
import { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { deepCopy } from "app/core/helpers/deepCopy";
import { navigate } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { type AppStateName, getAppState, onAppStateChange } from "app/platform/appState";
import { getAppVersion, getBuildNumber } from "app/platform/deviceInfo";
import { isAndroid, isWeb } from "app/platform/flags";
import type { SharedRoot } from "app/RootStore";

type LoadingFlags = Record<Loadings, boolean>;

const allOff = Object.fromEntries(Object.values(Loadings).map((flag) => [flag, false])) as LoadingFlags;

// The flags are fields of the store, one for each member of `Loadings`.
export interface AppStore extends LoadingFlags {}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the constructor assigns every flag.
export class AppStore extends BaseStore {
  appState: AppStateName = getAppState();
  forceUpdate = false;
  currentRouteName = "";
  /** Where a link, a notification or a guest's wish leads as soon as the patient's data is there. */
  deeplinkForGuest: GuestDeeplink | null = null;
  #appStateSubscription?: () => void;

  constructor(rootStore: SharedRoot) {
    super(rootStore);
    Object.assign(this, allOff);
  }

  get isAppHydrated() {
    return this.rootStore.areStoresHydrated;
  }

  /** Flags follow what the stores load, and to change something in a reaction takes an action of its own. */
  setLoading(value: boolean, flag: Loadings) {
    runInAction(() => {
      this[flag] = value;
    });
  }

  /** Nobody waits any more for what the patient has asked for who signs out. */
  endLoading() {
    Object.assign(this, allOff);
  }

  setCurrentRouteName(name: string) {
    this.currentRouteName = name;
  }

  /** A copy each time, by which home and the screen that opens notice also the same route told again. */
  setDeeplinkForGuest(route: GuestDeeplink | null = null) {
    this.deeplinkForGuest = deepCopy(route);
  }

  /** Every step has to end, whatever becomes of the session: none may wait for an answer of `api`. */
  async appDidMount() {
    const { authStore, notificationStore } = this.rootStore.stores;
    this.#appStateSubscription = onAppStateChange(this.onAppStateChanged);
    await authStore.getFromAsyncStorage();
    await authStore.shortcuts.checkIfSensorAvailable();
    await notificationStore.registerToPush();
    await this.checkIfAppNeedsUpdate();
  }

  appWillUnmount() {
    this.rootStore.onAppFinished();
    this.#appStateSubscription?.();
  }

  onAppStateChanged(next: AppStateName) {
    const wasAway = this.appState === "inactive" || this.appState === "background";
    if (wasAway && next === "active") this.rootStore.onAppWillGoToForeground();
    else if (next === "background") this.rootStore.onAppWillGoToBackground();
    this.appState = next;
  }

  onAppWillGoToForeground() {}

  /** A failed check never blocks the app. */
  async checkIfAppNeedsUpdate() {
    if (isWeb) return;
    try {
      const currentUserVersion = isAndroid ? getAppVersion() : getBuildNumber();
      const answer = await checkVersionApi.checkVersion({ currentUserVersion, platform: "android" });
      this.setForceUpdate(answer.data.forceUpdate === true);
    } catch (error) {
      consoleDev("Check version", error);
      this.setForceUpdate(false);
    }
  }

  errorHandler(error: unknown, callback?: (error: unknown) => void, options: Omit<RequestOptions, "onFailure"> = {}) {
    const { log = "", loading, showAlert } = options;
    if (loading) this.setLoading(false, loading);
    const isCanceled = error instanceof Error && error.message === "canceled";
    if (showAlert && !isCanceled) this.openSomethingWentWrong();
    consoleDev(log, error);
    callback?.(error);
  }

  private setForceUpdate(value: boolean) {
    this.forceUpdate = value;
  }

  private openSomethingWentWrong() {
    const { modalStore } = this.rootStore.stores;
    modalStore.openAlert({
      title: translate("alerts.error"),
      description: translate("error.somethingWentWrong"),
      noCloseButton: true,
      backdropCloseDisabled: true,
      buttons: [
        { title: translate("alerts.ok"), onPress: () => modalStore.hideThen(() => navigate(HOME_DEFAULT_PATH)) },
      ],
    });
  }
}
