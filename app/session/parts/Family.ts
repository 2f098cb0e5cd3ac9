import { finishChange } from "app/api/finishChange";
import { ERROR_CODE_CONFLICT } from "app/api/http";
import { verifyChange } from "app/api/verifyChange";
import type { SubAccountDraft, UserRecord } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { translate } from "app/core/translate";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";

/** The accounts of the signed-in user's children. */
export class Family extends SessionPart {
  /** Of the children of whom nobody knew whether they had been added. */
  #unclearPesels = new Set<string>();

  // The changes give whether they are done; if not, or if nobody knows, the patient has been told.

  async createSubAccount(child: SubAccountDraft) {
    const isInFamily = () => Boolean(this.session.user?.linkedAccounts?.some(({ pesel }) => pesel === child.pesel));
    const wasInFamily = isInFamily() && !this.#unclearPesels.has(child.pesel);
    const call = userApi.createSubAccount(child);
    const outcome = await this.whileLoading(Loadings.SETTINGS, call);
    const isTaken = outcome.kind === "refused" && outcome.status === ERROR_CODE_CONFLICT;
    // If the answer to an earlier try got lost, it is the child's own account that has the PESEL.
    const isUnclear = outcome.kind === "unknown" || (isTaken && !wasInFamily);
    if (outcome.kind === "done" || isUnclear) await this.session.profile.readAgain();
    const isDone = outcome.kind === "done" || (isUnclear && isInFamily());
    const isUnknown = !isDone && isUnclear && !this.session.isProfileKnown;
    if (isUnknown) this.#unclearPesels.add(child.pesel);
    else this.#unclearPesels.delete(child.pesel);
    const { modalStore } = this.rootStore.stores;
    if (isUnknown) modalStore.openFailureModal(translate("settings.childAccountUnconfirmed"));
    else if (!isDone && isTaken) modalStore.openPeselOrDocumentIsUsedModal();
    else if (!isDone) this.showMessage(outcome.message || translate("error.createChildAccount"));
    return isDone;
  }

  async updateSubAccount(fields: Partial<UserRecord> & { id: number }) {
    if (!(await this.session.profile.saveAccount(fields))) return false;
    const children = this.session.user?.linkedAccounts;
    this.session.setUser({
      linkedAccounts: children?.map((one) => (one.id === fields.id ? { ...one, ...fields } : one)),
    });
    return true;
  }

  async deleteSubaccount(childId: number) {
    const isGone = async () => (await this.session.profile.findAccount(childId)) === undefined;
    const isDone = await finishChange(this.rootStore, verifyChange(userApi.deleteUser(childId), isGone), {
      loading: Loadings.APP,
      unconfirmedTx: "settings.removalUnconfirmed",
    });
    const others = this.session.user?.linkedAccounts?.filter(({ id }) => id !== childId);
    if (isDone) this.session.setUser({ linkedAccounts: others });
    return isDone;
  }
}
