import { ERROR_CODE_CONFLICT } from "app/api/http";
import { trackEvent } from "app/core/analytics";
import type { OnFailure } from "app/core/BaseStore";
import { deployment } from "app/core/config/deployment";
import { getEnv } from "app/core/config/getEnv";
import type { ConsentAnswer } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { translate } from "app/core/translate";
import { getActivationAddress } from "app/session/getActivationAddress";
import { openLogin } from "app/session/openLogin";
import { SessionPart } from "app/session/parts/SessionPart";
import { type RegistrationData, userApi } from "app/session/userApi";

type OnSuccess = () => void;
type OnConflict = (data: RegistrationData, message?: string) => void;

/** Start pages and maintenance pages also come with a success status, so the page itself has to say it. */
const saysActivated = (page = "") => deployment.activatedAccountNotices.some((notice) => page.includes(notice));

/** New accounts, up to their activation. */
export class Registration extends SessionPart {
  /** What the registration screens have collected. */
  get registrationData(): RegistrationData {
    const { user } = this.session;
    const { firstName = "", lastName = "", email = "", phone = "", password = "", pesel = "" } = user ?? {};
    const consentTypes = (user?.consentTypes ?? []).map(
      ({ id, agree }): ConsentAnswer => ({ id, agree: Boolean(agree) }),
    );
    return { firstName, lastName, email, phone, consentTypes, password, pesel };
  }

  async registerNewUser(onSuccess?: OnSuccess, onConflict?: OnConflict) {
    const data = this.registrationData;
    const outcome = await this.whileLoading(Loadings.APP, userApi.registerNewUser(data));
    if (outcome.kind === "unknown") {
      trackEvent("auth_create_account_fail");
      this.rootStore.stores.modalStore.openFailureModal(translate("auth.registrationUnconfirmed"));
      return;
    }
    if (outcome.kind === "refused") {
      if (outcome.status === ERROR_CODE_CONFLICT) onConflict?.(data, outcome.message);
      else this.showMessage(outcome.message);
      return;
    }
    const { createAccountByGuestPath, shortcuts } = this.session;
    this.session.setRegisterUserId(outcome.data);
    if (createAccountByGuestPath) {
      trackEvent("auth_sign_up_from", { value: createAccountByGuestPath });
      this.session.setCreateAccountByGuestPath(null);
    }
    await shortcuts.forget();
    onSuccess?.();
    trackEvent("auth_create_account_success");
  }

  /** The answer's `message`, if any, says why the number can't be used. */
  async peselNumberVerification(pesel: string) {
    const answer = await this.request(userApi.peselNumberVerification(pesel), { loading: Loadings.APP });
    return answer?.data;
  }

  async phoneNumberVerification(phone: string) {
    const answer = await this.request(userApi.phoneNumberVerification(phone), { loading: Loadings.APP });
    return answer?.data;
  }

  async emailVerification(email: string) {
    const answer = await this.request(userApi.emailVerifcation(email), { loading: Loadings.APP });
    if (answer && !answer.error) return true;
    this.showMessage(answer?.errorMessage);
    return false;
  }

  async sendRegisterLinkAgain(id: number, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const options = { loading: Loadings.APP, onFailure };
    await this.request(userApi.sendRegisterLinkAgain(id), options, () => onSuccess?.());
  }

  async activateAccountWithLink(linkPath: string) {
    const { modalStore } = this.rootStore.stores;
    const address = getActivationAddress(getEnv("LOGIN_VERIFY_LINK_BASE_URL"), linkPath);
    const call = address === null ? undefined : this.whileLoading(Loadings.APP, userApi.getHtml(address));
    const page = call && (await call);

    if (!page?.ok || !saysActivated(page.data)) {
      modalStore.openAlert({
        title: translate("alerts.error"),
        description: translate("error.accountNotActivated"),
        buttons: [{ title: translate("alerts.ok") }],
      });
      return;
    }
    modalStore.openAlert({
      title: translate("auth.activationSuccessful"),
      buttons: [{ title: translate("alerts.ok"), onPress: () => modalStore.hideThen(openLogin) }],
    });
  }
}
