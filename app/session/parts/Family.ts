import type { OnFailure } from "app/core/BaseStore";
import type { SubAccountDraft, UserRecord } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { translate } from "app/core/translate";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";

/** The accounts of the signed-in user's children. */
export class Family extends SessionPart {
  *createSubAccount(child: SubAccountDraft, onSuccess?: () => void, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.createSubAccount(child), {
      log: "Create sub-account",
      loading: Loadings.SETTINGS,
      onFailure,
    });
    if (!answer) return;
    if (answer.ok) onSuccess?.();
    else this.showMessage(answer.data?.message || translate("error.createChildAccount"));
  }

  *updateSubAccount(
    fields: Partial<UserRecord> & { id: number },
    child: UserRecord,
    onSuccess?: (child: UserRecord) => void,
    onFailure?: OnFailure,
  ) {
    const answer = yield* this.request(userApi.editUser(fields), {
      log: "Update sub-account",
      loading: Loadings.APP,
      onFailure: (error) => {
        this.rootStore.stores.modalStore.openUnknownErrorModal();
        onFailure?.(error);
      },
    });
    if (!answer) return;
    if (!answer.ok) {
      this.showMessage(translate("error.accountEditSave"));
      return;
    }
    const { user } = this.session;
    this.session.setUser({ linkedAccounts: user?.linkedAccounts?.map((one) => (one.id === child.id ? child : one)) });
    onSuccess?.(child);
  }

  *deleteSubaccount(childId: number, onSuccess?: () => void, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.deleteUser(childId), {
      log: "Delete sub-account",
      loading: Loadings.APP,
      onFailure,
    });
    if (!answer) return;
    this.session.removeSubAccount(childId);
    onSuccess?.();
  }
}
