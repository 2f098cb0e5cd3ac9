import { Loadings } from "app/core/enums";
import { translate } from "app/core/translate";
import { authApi, type NewPassword } from "app/session/authApi";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";

/** Forgotten and changed passwords. */
export class Passwords extends SessionPart {
  #isResetUnclear = false;

  /** Tells whoever still waits for it whether the mail has been sent. If not, an alert says why. */
  async sendPasswordResetEmail() {
    const { email = "" } = this.session.user ?? {};
    const answer = await this.session.wayIn.follow(() => userApi.sendPasswordResetEmail(email));
    if (answer?.error) this.showMessage(answer.errorMessage);
    return answer !== undefined && !answer.error;
  }

  /** Sets a new password with the tokens of a mailed link. The backend's own words are shown either way. */
  async resetPassword(newPassword: NewPassword, onSuccess?: () => void) {
    const { modalStore } = this.rootStore.stores;
    await this.session.wayIn.follow(async (isAwaited) => {
      const outcome = await this.#setPassword(newPassword);
      if (outcome.kind === "unknown") {
        modalStore.openFailureModal(translate("auth.passwordResetUnconfirmed"));
        return;
      }
      const isSet = outcome.kind === "done";
      const goOn = isSet && isAwaited() ? onSuccess : undefined;
      modalStore.openAlert({
        onlyTitle: true,
        title: (isSet ? outcome.data.message : outcome.message) || translate("error.somethingWentWrong"),
        buttons: [{ title: translate("alerts.ok"), onPress: () => modalStore.hideThen(goOn) }],
      });
    });
  }

  /** A link is used up even if the answer gets lost. From then on only a sign-in tells whether the password holds. */
  async #setPassword(newPassword: NewPassword): ReturnType<typeof authApi.resetPassword> {
    const outcome = await authApi.resetPassword(newPassword);
    this.#isResetUnclear = outcome.kind === "unknown" || (this.#isResetUnclear && outcome.kind === "refused");
    if (!this.#isResetUnclear) return outcome;
    const { error } = await authApi.login(newPassword.email, newPassword.password);
    return error ? outcome : { kind: "done", data: { message: translate("auth.setPasswordDone") } };
  }

  changePassword(current: string, next: string) {
    return this.whileLoading(Loadings.APP, userApi.changeUserPassword(this.session.user?.id ?? 0, current, next));
  }
}
