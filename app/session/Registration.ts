import { flowBound, makeObservable } from "mobx";
import { ERROR_CODE_CONFLICT } from "app/api/http";
import { trackEvent } from "app/core/analytics";
import type { OnFailure } from "app/core/BaseStore";
import { getEnv } from "app/core/config/getEnv";
import type { ConsentAnswer } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { toGenerator } from "app/core/helpers/toGenerator";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";
import { authApi, type NewPassword } from "app/session/authApi";
import { getActivationAddress } from "app/session/getActivationAddress";
import { openLogin } from "app/session/openLogin";
import { SignIn } from "app/session/SignIn";
import { type RegistrationData, userApi } from "app/session/userApi";

type OnSuccess = () => void;
type OnConflict = (data: RegistrationData, message?: string | null) => void;

/** Start pages and maintenance pages also come with a success status, so the page itself has to say it. */
const ACTIVATED = /konto\s+(jest|zostało)\s+(już\s+)?aktyw/i;

/** New accounts and their activation, forgotten and changed passwords. */
export class Registration extends SignIn {
  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable<this, "forgetSignInShortcuts">(this, {
      registerNewUser: flowBound,
      peselNumberVerification: flowBound,
      phoneNumberVerification: flowBound,
      emailVerification: flowBound,
      sendRegisterLinkAgain: flowBound,
      activateAccountWithLink: flowBound,
      sendPasswordResetEmail: flowBound,
      resetPassword: flowBound,
      changePassword: flowBound,
      forgetSignInShortcuts: flowBound,
    });
  }

  /** What the registration screens have collected. */
  get registrationData(): RegistrationData {
    const { firstName = "", lastName = "", email = "", phone = "", password = "", pesel = "" } = this.user ?? {};
    const consentTypes = (this.user?.consentTypes ?? []).map(
      ({ id, agree }): ConsentAnswer => ({ id, agree: Boolean(agree) }),
    );
    return { firstName, lastName, email, phone, consentTypes, password, pesel };
  }

  *registerNewUser(onSuccess?: OnSuccess, onConflict?: OnConflict) {
    const data = this.registrationData;
    const answer = yield* this.request(userApi.registerNewUser(data), {
      log: "Register new user",
      loading: Loadings.APP,
      onFailure: () => {
        trackEvent("auth_create_account_fail");
        this.showMessage();
      },
    });
    if (!answer) return;
    if (answer.error) {
      if (answer.status === ERROR_CODE_CONFLICT) onConflict?.(data, answer.errorMessage);
      else this.showMessage(answer.errorMessage);
      return;
    }
    this.setRegisterUserId(answer.data);
    if (this.createAccountByGuestPath) {
      trackEvent("auth_sign_up_from", { value: this.createAccountByGuestPath });
      this.setCreateAccountByGuestPath(null);
    }
    yield this.forgetSignInShortcuts();
    onSuccess?.();
    trackEvent("auth_create_account_success");
  }

  /** A new account starts without the PIN and the fingerprint of whoever used the device before. */
  protected *forgetSignInShortcuts() {
    this.setIsBiometricAllowed(false);
    yield this.removePin();
  }

  /** The answer's `message`, if any, says why the number can't be used. */
  *peselNumberVerification(pesel: string, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.peselNumberVerification(pesel), { loading: Loadings.APP, onFailure });
    if (answer) onSuccess?.();
    return answer?.data;
  }

  *phoneNumberVerification(phone: string, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.phoneNumberVerification(phone), { loading: Loadings.APP, onFailure });
    if (answer) onSuccess?.();
    return answer?.data;
  }

  *emailVerification(email: string, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.emailVerifcation(email), { loading: Loadings.APP });
    if (answer && !answer.error) {
      onSuccess?.();
      return true;
    }
    this.showMessage(answer?.errorMessage);
    onFailure?.();
    return false;
  }

  *sendRegisterLinkAgain(id: number, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.sendRegisterLinkAgain(id), { loading: Loadings.APP, onFailure });
    if (answer) onSuccess?.();
  }

  *activateAccountWithLink(linkPath: string) {
    const { appStore, modalStore } = this.rootStore.stores;
    const address = getActivationAddress(getEnv("LOGIN_VERIFY_LINK_BASE_URL"), linkPath);
    appStore.setLoading(true, Loadings.APP);
    const page = address === null ? undefined : yield* toGenerator(userApi.getHtml(address));
    appStore.setLoading(false, Loadings.APP);

    if (!page?.ok || !ACTIVATED.test(page.data ?? "")) {
      modalStore.openAlert({
        title: translate("alerts.error"),
        description: translate("error.accountNotActivated"),
        buttons: [{ title: translate("alerts.ok"), onPress: () => modalStore.hideThen() }],
      });
      return;
    }
    modalStore.openAlert({
      title: translate("auth.activationSuccessful"),
      buttons: [{ title: translate("alerts.ok"), onPress: () => modalStore.hideThen(openLogin) }],
    });
  }

  *sendPasswordResetEmail(onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.sendPasswordResetEmail(this.user?.email ?? ""), {
      loading: Loadings.APP,
    });
    if (answer && !answer.error) {
      onSuccess?.();
      return;
    }
    this.showMessage(answer?.errorMessage);
    onFailure?.();
  }

  /** Sets a new password with the tokens of a mailed link. The backend's own words are shown either way. */
  *resetPassword(newPassword: NewPassword, onSuccess?: OnSuccess) {
    const { modalStore } = this.rootStore.stores;
    const answer = yield* this.request(authApi.resetPassword(newPassword), { loading: Loadings.APP });
    const isSet = Boolean(answer?.ok && answer.data && !answer.data.error);
    modalStore.openAlert({
      onlyTitle: true,
      title: answer?.data?.message || translate("error.somethingWentWrong"),
      buttons: [{ title: translate("alerts.ok"), onPress: () => modalStore.hideThen(isSet ? onSuccess : undefined) }],
    });
  }

  *changePassword(current: string, next: string, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const call = userApi.changeUserPassword(this.user?.id ?? 0, current, next);
    const answer = yield* this.request(call, { log: "Change password", loading: Loadings.APP, onFailure });
    if (answer) onSuccess?.();
  }
}
