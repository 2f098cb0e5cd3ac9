import { runInAction, when } from "mobx";
import { api } from "app/api/api";
import { ERROR_CODE_INTERNAL_SERVER_ERROR, ERROR_CODE_SERVICE_UNAVAILABLE } from "app/api/http";
import { isRefusal } from "app/api/isRefusal";
import { trackEvent } from "app/core/analytics";
import { keepHandoversOf } from "app/core/handover";
import { consoleDev } from "app/core/helpers/consoleDev";
import { delay } from "app/core/helpers/timing";
import { translate } from "app/core/translate";
import { BiometryTypes } from "app/platform/biometryTypes";
import { isWeb } from "app/platform/flags";
import { readPinEntry } from "app/platform/keychain";
import { isConnected } from "app/platform/network";
import { authApi } from "app/session/authApi";
import type { LoginResponse } from "app/session/LoginResponse";
import { SessionPart } from "app/session/parts/SessionPart";
import type { IsAwaited } from "app/session/parts/WayIn";
import { userApi } from "app/session/userApi";

/** Stands in for the last login while a person registers or signs in for the first time. */
export const NEW_USER = "newUser";

type OnSuccess = () => void;

/** The backend refuses an account that has not been activated with exactly this message. */
const INACTIVE_ACCOUNT_PROMPT = translate("error.inactiveAccountPrompt");

const PAUSE_BEFORE_PIN_CHECK = 300;

const isOutOfService = (status?: number) =>
  status === ERROR_CODE_INTERNAL_SERVER_ERROR || status === ERROR_CODE_SERVICE_UNAVAILABLE;

const getRefusalText = (message?: string | null, status?: number) => {
  if (isOutOfService(status)) return translate("error.serviceUnavailable");
  return message === "Unauthorized" ? translate("error.wrongLoginOrPassword") : message;
};

/** Getting in with a password, a PIN or a fingerprint, and staying in. */
export class SignIn extends SessionPart {
  async checkInternetConnection() {
    const isOnline = await isConnected();
    if (!isOnline) this.rootStore.stores.modalStore.openSimpleInfoModal("auth.checkInternetConnection");
    return isOnline;
  }

  /** Answers whether there is reason to doubt what was typed: an outage gives none. */
  async loginWithEmailAndPassword(login: string, password: string, onSuccess?: OnSuccess) {
    if (!(await this.checkInternetConnection())) return false;
    const outcome = await this.session.wayIn.follow(async (isAwaited) => {
      const answer = await authApi.login(login, password);
      const isStarted = !answer.error && (await this.startSession(answer.data, login, isAwaited, onSuccess));
      return { answer, isStarted };
    });
    if (!outcome || outcome.isStarted) return false;
    const { answer } = outcome;
    if (!answer.error) {
      this.showMessage();
      return false;
    }
    this.showMessage(getRefusalText(answer.errorMessage, answer.status));
    return answer.errorMessage !== INACTIVE_ACCOUNT_PROMPT && isRefusal(answer);
  }

  /**
   * What every sign-in but the quick ones ends with. Answers whether the session stands. A success is reported while the
   * screen that has brought it about is still there, so that events name it.
   */
  async startSession(response: LoginResponse, login: string, isAwaited: IsAwaited, onSuccess?: OnSuccess) {
    const { session } = this;
    try {
      // A browser shows the form before it has read what it keeps.
      await when(() => session.isStoreHydrated);
      // Before anything of the last user is wiped: a sign-in that fails here must cost nobody their data.
      const { data: user } = await userApi.getUser(response.userId, response.accessToken);
      if (!isAwaited()) return false;
      const isFirstLogin = session.lastLogin === "" || session.lastLogin === NEW_USER;
      if (isFirstLogin || this.#isLastPerson(response.userId, login)) {
        await session.shortcuts.followLogin(response.email);
      } else await session.deleteCurrentUserData(response.email);
      if (isWeb) await keepHandoversOf(response.userId);
      runInAction(() => {
        session.setConfirmApprovalsAgain(Boolean(user.confirmApprovalsAgain));
        session.setGuestAccount(false);
        session.storeSession(response);
        session.setProfile(user);
        session.setUserInitiatedLogout(false);
        this.rootStore.stores.notificationStore.registerToPush();
        onSuccess?.();
      });
      await when(() => !session.isBeingKept);
      return true;
    } catch (error) {
      consoleDev("Start session", error);
      return false;
    }
  }

  /** An address can pass to somebody else. Only where no person was kept with it does it have to do. */
  #isLastPerson(userId: number, login: string) {
    const { lastLogin, lastUserId } = this.session;
    return lastUserId === null ? login.toLowerCase() === lastLogin.toLowerCase() : userId === lastUserId;
  }

  async loginByPin(pin: string, onSuccess?: OnSuccess, onWrongPin?: (isWrong: boolean) => void) {
    if (!(await this.checkInternetConnection())) return;
    await this.session.wayIn.follow(async (isAwaited) => {
      await delay(PAUSE_BEFORE_PIN_CHECK);
      const storedPin = await readPinEntry(this.session.lastLogin);
      if (!isAwaited()) return;
      if (!storedPin || storedPin !== pin) {
        onWrongPin?.(true);
        return;
      }
      this.session.setForgotPIN(false);
      await this.#signInWithStoredToken(isAwaited, onSuccess);
    });
  }

  async createSignature() {
    const outcome = await this.session.shortcuts.askForBiometrics();
    if (!(await this.checkInternetConnection()) || outcome !== "success") return;
    await this.session.wayIn.follow(async (isAwaited) => {
      if (!(await this.#signInWithStoredToken(isAwaited))) return;
      await this.session.shortcuts.checkIfSensorAvailable();
      const isFace = this.session.biometryType === BiometryTypes.FaceID;
      trackEvent(isFace ? "auth_login_by_face_id" : "auth_login_by_touch_id");
    });
  }

  /**
   * The PIN and the fingerprint only decide whether the app may present the stored token. Only when the backend
   * itself refuses that token are they given up; a backend that is down says nothing about them.
   */
  async #signInWithStoredToken(isAwaited: IsAwaited, onSuccess?: OnSuccess) {
    const { modalStore } = this.rootStore.stores;
    const answer = await authApi.biometricLogin(this.session.biometricToken);
    const { ok, status, data } = answer;
    if (!isAwaited()) return false;
    if (ok && data?.accessToken) {
      if (data.email) await this.session.shortcuts.followLogin(data.email);
      runInAction(() => {
        this.session.storeSession(data as LoginResponse);
        onSuccess?.();
      });
      await when(() => !this.session.isBeingKept);
      return true;
    }
    if (isRefusal(answer) || (ok && data)) modalStore.openUnauthorizedModal();
    else this.showMessage(isOutOfService(status) ? translate("error.serviceUnavailable") : undefined);
    return false;
  }

  /** Renews the session for screens that stay open long, unseen. A failure doesn't end it. */
  async updateToken(refreshToken: string) {
    return this.session.refreshToken === refreshToken ? ((await api.renewSession()) ?? "") : "";
  }
}
