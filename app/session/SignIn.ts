/*
 * Signs a person in and out on top of the session state it inherits. A password goes through
 * loginWithEmailAndPassword into startSession, which fetches the user before it touches what is
 * kept on the device. A PIN or a biometric prompt leads instead to signInWithStoredToken, which
 * presents the stored biometricToken to the backend. The steps that wait are generators run as
 * MobX flows, so they can change observable state after a yield without a separate action.
 * getFromAsyncStorage starts the PIN lookup that checkIfSensorAvailable later waits for.
 */
import { actionBound, flowBound, flowResult, makeObservable } from "mobx";
import { api } from "app/api/api";
import { ERROR_CODE_INTERNAL_SERVER_ERROR, ERROR_CODE_SERVICE_UNAVAILABLE } from "app/api/http";
import { trackEvent } from "app/core/analytics";
import type { OnFailure } from "app/core/BaseStore";
import { HOME_DEFAULT_PATH, NEW_USER } from "app/core/constants";
import { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { delay } from "app/core/helpers/timing";
import { toGenerator } from "app/core/helpers/toGenerator";
import { resetRoot } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { confirmBiometrics, getBiometricSensor } from "app/platform/biometrics";
import { BiometryTypes } from "app/platform/biometryTypes";
import { hasPinEntry, readPinEntry, removePinEntry, savePinEntry } from "app/platform/keychain";
import { isConnected } from "app/platform/network";
import type { RootStore } from "app/RootStore";
import { authApi } from "app/session/authApi";
import type { LoginResponse } from "app/session/LoginResponse";
import { SessionState } from "app/session/SessionState";
import { userApi } from "app/session/userApi";

type OnSuccess = () => void;

/** The backend refuses an account that has not been activated with exactly this message. */
const INACTIVE_ACCOUNT_PROMPT = translate("error.inactiveAccountPrompt");

const PAUSE_BEFORE_PIN_CHECK = 300;

const isOutOfService = (status?: number) =>
  status === ERROR_CODE_INTERNAL_SERVER_ERROR || status === ERROR_CODE_SERVICE_UNAVAILABLE;

/**
 * A missing status is not a refusal: 401 and 404 count, while 500, 503 and undefined don't.
 */
const isRefusal = (status?: number) => status !== undefined && status >= 400 && status < 500;

/**
 * The outage test comes first, so a 503 gives the outage text whatever its message says. A message
 * other than "Unauthorized" passes through unchanged, null and undefined included.
 */
const getRefusalText = (message?: string | null, status?: number) => {
  if (isOutOfService(status)) return translate("error.serviceUnavailable");
  return message === "Unauthorized" ? translate("error.wrongLoginOrPassword") : message;
};

/** Getting in with a password, a PIN or a fingerprint, and out again. */
export class SignIn extends SessionState {
  /**
   * Set by getFromAsyncStorage; while it is still undefined, yielding it lets
   * checkIfSensorAvailable go on at once.
   */
  private pinCheck?: Promise<void>;

  constructor(rootStore: RootStore) {
    super(rootStore);
    // The second type argument lets the private method be named here. flowBound makes each
    // generator return a promise when called, which is why one method can yield another, and binds
    // it so that it can be handed over as a callback.
    makeObservable<this, "signInWithStoredToken">(this, {
      checkInternetConnection: flowBound,
      loginWithEmailAndPassword: flowBound,
      loginByPin: flowBound,
      createSignature: flowBound,
      signInWithStoredToken: flowBound,
      turnOnBiometric: flowBound,
      checkIfSensorAvailable: flowBound,
      savePin: flowBound,
      removePin: flowBound,
      checkIfPinExists: flowBound,
      updateToken: flowBound,
      startSession: flowBound,
      deleteCurrentUserData: flowBound,
      logout: actionBound,
    });
  }

  /**
   * Reads lastLogin and lastUserId, so both must be restored before this runs. The PIN lookup is
   * started but not awaited, so it doesn't hold up onAppStarted.
   */
  async getFromAsyncStorage() {
    this.setUser({ email: this.lastLogin, id: this.lastUserId ?? undefined });
    this.pinCheck = flowResult(this.checkIfPinExists(this.lastLogin));
    this.rootStore.onAppStarted();
  }

  *checkInternetConnection() {
    const isOnline = yield* toGenerator(isConnected());
    if (!isOnline) this.showMessage(translate("auth.checkInternetConnection"));
    return isOnline;
  }

  /** Tells a failure whether it was a refusal: an outage gives no reason to doubt what was typed. */
  *loginWithEmailAndPassword(
    login: string,
    password: string,
    onSuccess?: OnSuccess,
    onFailure?: (isRefused: boolean) => void,
  ) {
    if (!(yield* toGenerator(this.checkInternetConnection()))) return;
    const answer = yield* this.request(authApi.login(login, password), { log: "Sign in", loading: Loadings.APP });
    // Neither callback runs here or when offline, so a caller can't count on one of them after
    // each attempt.
    if (!answer) return;
    if (answer.error) {
      this.showMessage(getRefusalText(answer.errorMessage, answer.status));
      // A 401 gives onFailure(true) and a 503 gives onFailure(false); the inactive-account message
      // is shown without any call.
      if (answer.errorMessage !== INACTIVE_ACCOUNT_PROMPT) onFailure?.(isRefusal(answer.status));
      return;
    }
    // Letter case is ignored, so "Anna" after "anna" counts as the same person and keeps the
    // stored data.
    const isLastLogin = login.toLowerCase() === this.lastLogin.toLowerCase();
    const { appStore } = this.rootStore.stores;
    // The loading state is raised by hand because startSession doesn't do it. startSession catches
    // its own errors and answers false, so the line that lowers it is still reached.
    appStore.setLoading(true, Loadings.APP);
    const isStarted = yield* toGenerator(this.startSession(answer.data, isLastLogin));
    appStore.setLoading(false, Loadings.APP);
    if (isStarted) {
      onSuccess?.();
      return;
    }
    this.showMessage();
    onFailure?.(false);
  }

  /** What every sign-in but the quick ones ends with. Answers whether the session stands. */
  *startSession(session: LoginResponse, isLastLogin: boolean) {
    // The access token is passed explicitly, because storeSession runs only further down.
    try {
      // Before anything of the last user is wiped: a sign-in that fails here must cost nobody their data.
      const { data: user } = yield* toGenerator(userApi.getUser(session.userId, session.accessToken));
      // An empty last login or NEW_USER means that nobody has signed in before, so there is
      // nothing to delete.
      const isFirstLogin = this.lastLogin === "" || this.lastLogin === NEW_USER;
      if (!isLastLogin && !isFirstLogin) yield this.deleteCurrentUserData(session.email);
      // What a registration has collected, its password above all, has served its purpose.
      this.clearUser();
      this.setConfirmApprovalsAgain(Boolean(user.confirmApprovalsAgain));
      if (user.confirmApprovalsAgain) this.setUser(user);
      this.setGuestAccount(false);
      // Has to follow deleteCurrentUserData, which empties the access, refresh and biometric
      // tokens.
      this.storeSession(session);
      this.rootStore.stores.notificationStore.registerToPush();
      return true;
    } catch (error) {
      consoleDev("Start session", error);
      return false;
    }
  }

  *loginByPin(pin: string, onSuccess?: OnSuccess, onWrongPin?: (isWrong: boolean) => void) {
    if (!(yield* toGenerator(this.checkInternetConnection()))) return;
    yield delay(PAUSE_BEFORE_PIN_CHECK);
    const storedPin = yield* toGenerator(readPinEntry(this.lastLogin));
    // A missing entry counts as a wrong PIN. After a match neither callback runs if the token
    // sign-in fails, as signInWithStoredToken has already told the person.
    if (!storedPin || storedPin !== pin) {
      onWrongPin?.(true);
      return;
    }
    this.setForgotPIN(false);
    if (yield* toGenerator(this.signInWithStoredToken())) onSuccess?.();
  }

  *createSignature() {
    const outcome = yield* toGenerator(confirmBiometrics(translate("auth.confirmBiometric")));
    if (!(yield* toGenerator(this.checkInternetConnection())) || outcome !== "success") return;
    if (!(yield* toGenerator(this.signInWithStoredToken()))) return;
    // Refreshes biometryType, which picks the event below; a type other than FaceID is tracked as
    // touch.
    yield this.checkIfSensorAvailable();
    const isFace = this.biometryType === BiometryTypes.FaceID;
    trackEvent(isFace ? "auth_login_by_face_id" : "auth_login_by_touch_id");
  }

  /**
   * The PIN and the fingerprint only decide whether the app may present the stored token. Only when the backend
   * itself refuses that token are they given up; a backend that is down says nothing about them.
   */
  private *signInWithStoredToken() {
    const { appStore, modalStore } = this.rootStore.stores;
    appStore.setLoading(true, Loadings.APP);
    const { ok, status, data } = yield* toGenerator(authApi.biometricLogin(this.biometricToken));
    appStore.setLoading(false, Loadings.APP);
    // Success needs the token itself, not just an ok answer. A 401, or a 200 whose body has no
    // accessToken, opens the unauthorized modal; a 503 shows the outage text, and a failure
    // without a status goes to showMessage with no text.
    if (ok && data?.accessToken) {
      this.storeSession(data as LoginResponse);
      return true;
    }
    if (isRefusal(status) || (ok && data)) modalStore.openUnauthorizedModal();
    else this.showMessage(isOutOfService(status) ? translate("error.serviceUnavailable") : undefined);
    return false;
  }

  *turnOnBiometric(isFromOnboarding: boolean, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    if (this.biometryType === BiometryTypes.TouchID) {
      onFailure?.();
      return;
    }
    const outcome = yield* toGenerator(confirmBiometrics(translate("auth.confirmBiometric")));
    // "error" is the one outcome reported as a failure here; a dismissed prompt ends quietly and
    // leaves the setting as it was.
    if (outcome === "error") onFailure?.();
    if (outcome !== "success") return;
    this.setIsBiometricAllowed(true);
    if (isFromOnboarding) {
      this.setIsOnboardingDone(true);
      // Makes home the sole route, so going back doesn't lead into the onboarding.
      resetRoot({ index: 0, routes: [{ name: HOME_DEFAULT_PATH }] });
    }
    onSuccess?.();
  }

  *checkIfSensorAvailable() {
    try {
      const { available, biometryType } = yield* toGenerator(getBiometricSensor());
      this.setBiometryType(biometryType);
      this.setHasPhoneBiometricSupport(available);
      // Holds the flag below back until the PIN lookup has settled. checkIfPinExists catches its
      // own errors, so waiting for it doesn't throw.
      yield this.pinCheck;
    } catch (error) {
      consoleDev("Check if sensor available", error);
    }
    // Stands after the catch so that a failing sensor lookup still marks the check as finished.
    this.areSignInShortcutsKnown = true;
  }

  /**
   * Without a PIN or a last login it returns with no callback. pinExists turns true only once the
   * entry is written, and since onSuccess runs inside the try, an error it throws reaches
   * onFailure.
   */
  *savePin(pin: string, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    if (!pin || !this.lastLogin) return;
    try {
      yield savePinEntry(this.lastLogin, pin);
      this.setPinExists(true);
      onSuccess?.();
    } catch (error) {
      onFailure?.(error);
    }
  }

  *removePin(onSuccess?: OnSuccess, onFailure?: OnFailure) {
    if (!this.lastLogin) return;
    // Dropped before the entry is removed and not restored on failure, so the PIN button stays
    // hidden either way.
    this.setPinExists(false);
    try {
      yield removePinEntry(this.lastLogin);
      onSuccess?.();
    } catch (error) {
      onFailure?.(error);
    }
  }

  /**
   * An empty login or a failing lookup leaves pinExists at its earlier value.
   */
  *checkIfPinExists(login: string) {
    if (!login) return;
    try {
      this.setPinExists(yield* toGenerator(hasPinEntry(login)));
    } catch (error) {
      consoleDev("Check if PIN exists", error);
    }
  }

  /** Renews the session for screens that stay open long, unseen. A failure doesn't end it. */
  *updateToken(refreshToken: string) {
    // Callers get the new access token, or an empty string when there is none to use. If logout
    // empties refreshToken while a renewal is under way, the comparison below fails and the answer
    // is dropped.
    const answer = yield* this.request(authApi.refreshToken(refreshToken), { log: "Update token" });
    // An answer that comes after the session has ended or changed must not bring it back.
    if (!answer?.data.accessToken || this.refreshToken !== refreshToken) return "";
    this.updateUserAccount(answer.data.accessToken, answer.data.refreshToken);
    return answer.data.accessToken;
  }

  /**
   * Pending requests are cancelled before the stores are reset, so that late answers don't fill
   * them again. biometricToken and isBiometricAllowed are not touched here, unlike in
   * forgetPerson, and userInitiatedLogout keeps the biometric screen from prompting at once.
   */
  logout(isSecure = false) {
    api.cancelPendingRequests();
    this.token = "";
    this.refreshToken = "";
    this.rootStore.resetStores();
    this.user = null;
    this.userStorage = null;
    this.isUserDataPackageReady = false;
    this.userInitiatedLogout = true;
    this.shouldSecurelyLogOut = isSecure;
  }

  /** Run when somebody else signs in on the device: they start without the last user's PIN, fingerprint and cards. */
  *deleteCurrentUserData(login: string) {
    try {
      this.clearUser();
      this.forgetPerson();
      this.setLastLogin(login);
      this.setLastUserId(null);
      // forgetPerson empties the refresh and biometric tokens but not this one.
      this.token = "";
      yield this.removePin();
    } catch (error) {
      consoleDev("Delete current user data", error);
    }
  }

  /** Clears what outlives a logout, for the same person's next sign-in. */
  protected forgetPerson() {
    this.clearAccounts();
    this.subAccounts = [];
    this.rootStore.resetDashboardStore();
    this.rootStore.resetDeclarationStore();
    this.isBiometricAllowed = false;
    this.isOnboardingDone = false;
    this.refreshToken = "";
    this.biometricToken = "";
  }

  protected showMessage(message?: string | null) {
    this.rootStore.stores.modalStore.handleErrorMessage(message);
  }
}
