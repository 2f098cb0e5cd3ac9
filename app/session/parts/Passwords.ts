import { isRefusal } from "app/api/isRefusal";
import type { ChangeOutcome } from "app/api/results";
import { Loadings } from "app/core/enums";
import { whileHere } from "app/core/helpers/whileHere";
import { translate } from "app/core/translate";
import { authApi, type NewPassword } from "app/session/authApi";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";

/** Forgotten and changed passwords. */
export class Passwords extends SessionPart {
  #isUnclear = false;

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
    const isOther = this.watchPerson();
    await this.session.wayIn.follow(async () => {
      const { email, password } = newPassword;
      const outcome = await this.#findOut(authApi.resetPassword(newPassword), email, password);
      if (isOther()) return;
      if (outcome.kind === "unknown") {
        modalStore.openFailureModal(translate("auth.passwordResetUnconfirmed"), undefined, { outlastsSession: true });
        return;
      }
      const isSet = outcome.kind === "done";
      // The link is used up: whoever came back to the form would be told that it has expired.
      if (isSet) onSuccess?.();
      modalStore.openAlert({
        onlyTitle: true,
        outlastsSession: true,
        title:
          (isSet ? (outcome.data?.message ?? translate("auth.setPasswordDone")) : outcome.message) ||
          translate("error.somethingWentWrong"),
        buttons: [{ title: translate("alerts.ok") }],
      });
    });
  }

  changePassword(current: string, next: string) {
    const change = userApi.changeUserPassword(this.session.user?.id ?? 0, current, next);
    return this.whileLoading(Loadings.APP, whileHere(this.#findOut(change, this.session.lastLogin, next)));
  }

  /**
   * A link is used up, and an old password no longer good, even if the answer gets lost. From then on only a sign-in
   * tells whether the new one holds.
   */
  async #findOut<Data>(
    call: Promise<ChangeOutcome<Data>>,
    email: string,
    password: string,
  ): Promise<ChangeOutcome<Data | undefined>> {
    const outcome = await call;
    this.#isUnclear = outcome.kind === "unknown" || (this.#isUnclear && outcome.kind === "refused");
    if (!this.#isUnclear) return outcome;
    const answer = await authApi.login(email, password);
    if (!answer.error) return { kind: "done", data: undefined };
    return isRefusal(answer) ? outcome : { kind: "unknown" };
  }
}
