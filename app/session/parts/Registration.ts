import { ERROR_CODE_CONFLICT, ERROR_CODE_INTERNAL_SERVER_ERROR } from "app/api/http";
import type { ChangeOutcome } from "app/api/results";
import { trackEvent } from "app/core/analytics";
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

/** Neither a lost connection nor an outage tells what has become of a call. Any other page does, as one is asked for. */
const isUnanswered = ({ status = ERROR_CODE_INTERNAL_SERVER_ERROR, text }: { status?: number; text?: string }) =>
  !text && status >= ERROR_CODE_INTERNAL_SERVER_ERROR;

/** New accounts, up to their activation. */
export class Registration extends SessionPart {
  /** Of whom an answer got lost, or came too late. Their account may be there, so a refusal says little. */
  unclearPesel = "";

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
    const { modalStore } = this.rootStore.stores;
    const data = this.registrationData;
    const outcome = await this.createAccount(() => userApi.registerNewUser(data), data);
    if (!outcome) return;
    if (outcome.kind === "unknown") {
      trackEvent("auth_create_account_fail");
      const sendAgain = () => this.registerNewUser(onSuccess, onConflict);
      modalStore.openFailureModal(translate("auth.registrationUnconfirmed"), sendAgain);
      return;
    }
    if (outcome.kind === "refused") {
      if (outcome.status === ERROR_CODE_CONFLICT) onConflict?.(data, outcome.message);
      else if (this.unclearPesel === data.pesel) {
        const words = [outcome.message, translate("auth.registrationMayStand")];
        modalStore.openFailureModal(words.filter(Boolean).join("\n\n"));
      } else this.showMessage(outcome.message);
      return;
    }
    const { createAccountByGuestPath } = this.session;
    if (createAccountByGuestPath) {
      trackEvent("auth_sign_up_from", { value: createAccountByGuestPath });
      this.session.setCreateAccountByGuestPath(null);
    }
    onSuccess?.();
    trackEvent("auth_create_account_success");
  }

  /** Whichever way it is made. Also whoever has gone back to correct something has to know that the account is there. */
  createAccount(send: () => Promise<ChangeOutcome<number>>, { email, pesel }: RegistrationData) {
    return this.session.wayIn.follow(async (isAwaited) => {
      const outcome = await send();
      // Somebody else may have signed in meanwhile.
      if (this.session.token || outcome.kind === "refused") return outcome;
      this.setUnclearPesel(outcome.kind === "unknown" || !isAwaited() ? pesel : "");
      if (!isAwaited()) this.#tellLate(outcome.kind, email);
      if (outcome.kind === "unknown") return outcome;
      if (isAwaited()) this.session.setUser({ email });
      this.session.setRegisterUserId(outcome.data);
      await this.session.shortcuts.forget();
      return outcome;
    });
  }

  setUnclearPesel(pesel: string) {
    this.unclearPesel = pesel;
  }

  #tellLate(kind: "done" | "unknown", email: string) {
    const { modalStore } = this.rootStore.stores;
    if (kind === "unknown") modalStore.openFailureModal(translate("auth.registrationUnconfirmed"));
    else
      modalStore.openAlert({
        onlyTitle: true,
        title: translate("auth.accountStandsAlready", { email }),
        buttons: [{ title: translate("alerts.ok") }],
      });
  }

  /** What the backend has against a phone number and a PESEL. Nothing for whoever no longer waits for it. */
  findObjections({ phone, pesel }: Pick<RegistrationData, "phone" | "pesel">) {
    return this.session.wayIn.follow(async () => {
      const answers = [await userApi.phoneNumberVerification(phone), await userApi.peselNumberVerification(pesel)];
      return answers.flatMap(({ data }) => data?.message || []);
    });
  }

  /** Whether the registration may go on with the address. */
  async emailVerification(email: string) {
    const answer = await this.session.wayIn.follow(() => userApi.emailVerifcation(email));
    if (answer?.error) this.showMessage(answer.errorMessage);
    return answer !== undefined && !answer.error;
  }

  /** The last step's questions. False for whoever no longer waits for them. */
  async loadConsents() {
    const load = this.rootStore.stores.dictionaryStore.getAvailableConsents();
    return (await this.session.wayIn.follow(() => load.then(() => true))) ?? false;
  }

  /** Tells whether it has been sent. Nothing for whoever no longer waits for it. */
  sendRegisterLinkAgain(id: number) {
    return this.session.wayIn.follow(async () => Boolean(await this.request(userApi.sendRegisterLinkAgain(id))));
  }

  async activateAccountWithLink(linkPath: string) {
    const { modalStore } = this.rootStore.stores;
    const isOther = this.watchPerson();
    const address = getActivationAddress(getEnv("LOGIN_VERIFY_LINK_BASE_URL"), linkPath);
    const call = address === null ? undefined : this.whileLoading(Loadings.APP, userApi.getHtml(address));
    const page = call && (await call);
    if (isOther()) return;

    if (page && isUnanswered(page)) {
      const tryAgain = () => this.activateAccountWithLink(linkPath);
      modalStore.openFailureModal(translate("auth.activationUnconfirmed"), tryAgain, { outlastsSession: true });
      return;
    }
    if (!page?.ok || !saysActivated(page.data)) {
      modalStore.openAlert({
        title: translate("alerts.error"),
        description: translate("error.accountNotActivated"),
        outlastsSession: true,
        buttons: [{ title: translate("alerts.ok") }],
      });
      return;
    }
    modalStore.openAlert({
      title: translate("auth.activationSuccessful"),
      outlastsSession: true,
      buttons: [{ title: translate("alerts.ok"), onPress: () => modalStore.hideThen(() => openLogin(this.session)) }],
    });
  }
}
