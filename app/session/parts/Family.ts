import { ERROR_CODE_CONFLICT } from "app/api/http";
import type { OnFailure } from "app/core/BaseStore";
import type { SubAccountDraft, UserRecord } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { translate } from "app/core/translate";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";

/** The accounts of the signed-in user's children. */
export class Family extends SessionPart {
  async createSubAccount(child: SubAccountDraft, onSuccess?: () => void) {
    const isInFamily = () => Boolean(this.session.user?.linkedAccounts?.some(({ pesel }) => pesel === child.pesel));
    const wasInFamily = isInFamily();
    const call = userApi.createSubAccount(child);
    const outcome = await this.whileLoading(Loadings.SETTINGS, call);
    const isTaken = outcome.kind === "refused" && outcome.status === ERROR_CODE_CONFLICT;
    // If the answer to an earlier try got lost, it is the child's own account that has the PESEL.
    const isUnclear = outcome.kind === "unknown" || (isTaken && !wasInFamily);
    if (outcome.kind === "done" || isUnclear) await this.session.profile.readAgain();
    if (!this.session.token) return;
    const { modalStore } = this.rootStore.stores;
    if (outcome.kind === "done" || (isUnclear && isInFamily())) onSuccess?.();
    else if (isUnclear && !this.session.isProfileKnown) {
      modalStore.openFailureModal(translate("settings.childAccountUnconfirmed"));
    } else if (isTaken) modalStore.openPeselOrDocumentIsUsedModal();
    else this.showMessage(outcome.message || translate("error.createChildAccount"));
  }

  async updateSubAccount(fields: Partial<UserRecord> & { id: number }, onSuccess?: () => void) {
    if (!(await this.session.profile.saveAccount(fields))) return;
    const children = this.session.user?.linkedAccounts;
    this.session.setUser({
      linkedAccounts: children?.map((one) => (one.id === fields.id ? { ...one, ...fields } : one)),
    });
    onSuccess?.();
  }

  async deleteSubaccount(childId: number, onSuccess?: () => void, onFailure?: OnFailure) {
    const take = () => {
      if (!this.session.token) return;
      this.session.removeSubAccount(childId);
      onSuccess?.();
    };
    const options = { log: "Delete sub-account", loading: Loadings.APP };
    if (await this.request(userApi.deleteUser(childId), options, take)) return;
    await this.session.profile.readAgain();
    // It may be gone all the same, as when the answer got lost.
    if (!this.session.allUsers.some(({ id }) => id === childId)) take();
    else if (this.session.token) onFailure?.();
  }
}
