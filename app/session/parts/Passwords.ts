import type { OnFailure } from "app/core/BaseStore";
import { Loadings } from "app/core/enums";
import { toGenerator } from "app/core/helpers/toGenerator";
import { translate } from "app/core/translate";
import { authApi, type NewPassword } from "app/session/authApi";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";

type OnSuccess = () => void;

/** Forgotten and changed passwords. */
export class Passwords extends SessionPart {
  *sendPasswordResetEmail(onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const call = userApi.sendPasswordResetEmail(this.session.user?.email ?? "");
    const answer = yield* this.request(call, { loading: Loadings.APP });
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
    const outcome = yield* toGenerator(this.whileLoading(Loadings.APP, authApi.resetPassword(newPassword)));
    if (outcome.kind === "unknown") {
      modalStore.openFailureModal(translate("auth.passwordResetUnconfirmed"));
      return;
    }
    const isSet = outcome.kind === "done";
    modalStore.openAlert({
      onlyTitle: true,
      title: (isSet ? outcome.data.message : outcome.message) || translate("error.somethingWentWrong"),
      buttons: [{ title: translate("alerts.ok"), onPress: () => modalStore.hideThen(isSet ? onSuccess : undefined) }],
    });
  }

  changePassword(current: string, next: string) {
    return this.whileLoading(Loadings.APP, userApi.changeUserPassword(this.session.user?.id ?? 0, current, next));
  }
}
