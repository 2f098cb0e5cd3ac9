import { ERROR_CODE_CONFLICT } from "app/api/http";
import type { OnFailure } from "app/core/BaseStore";
import type { SubAccountDraft, UserRecord } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { toGenerator } from "app/core/helpers/toGenerator";
import { translate } from "app/core/translate";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";

/** The accounts of the signed-in user's children. */
export class Family extends SessionPart {
  *createSubAccount(child: SubAccountDraft, onSuccess?: () => void) {
    const call = userApi.createSubAccount(child);
    const outcome = yield* toGenerator(this.whileLoading(Loadings.SETTINGS, call));
    if (outcome.kind === "refused") {
      if (outcome.status === ERROR_CODE_CONFLICT) this.rootStore.stores.modalStore.openPeselOrDocumentIsUsedModal();
      else this.showMessage(outcome.message || translate("error.createChildAccount"));
      return;
    }
    // Without a clear answer, only the family itself tells whether the child has joined it.
    yield this.session.profile.readAgain();
    const isThere =
      outcome.kind === "done" || this.session.user?.linkedAccounts?.some(({ pesel }) => pesel === child.pesel);
    if (isThere) onSuccess?.();
    else this.showMessage(translate("error.createChildAccount"));
  }

  *updateSubAccount(
    fields: Partial<UserRecord> & { id: number },
    child: UserRecord,
    onSuccess?: (child: UserRecord) => void,
  ) {
    if (!(yield* toGenerator(this.session.profile.saveAccount(fields)))) return;
    const { user } = this.session;
    this.session.setUser({ linkedAccounts: user?.linkedAccounts?.map((one) => (one.id === child.id ? child : one)) });
    onSuccess?.(child);
  }

  *deleteSubaccount(childId: number, onSuccess?: () => void, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.deleteUser(childId), {
      log: "Delete sub-account",
      loading: Loadings.APP,
    });
    if (!answer) yield this.session.profile.readAgain();
    if (!this.session.token) return;
    // It may be gone all the same, as when the answer got lost.
    if (!answer && this.session.allUsers.some(({ id }) => id === childId)) {
      onFailure?.();
      return;
    }
    this.session.removeSubAccount(childId);
    onSuccess?.();
  }
}
