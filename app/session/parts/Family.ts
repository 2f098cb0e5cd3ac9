import { finishChange } from "app/api/finishChange";
import { ERROR_CODE_CONFLICT } from "app/api/http";
import { OnceOnly } from "app/api/OnceOnly";
import { verifyChange } from "app/api/verifyChange";
import type { SubAccountDraft, UserRecord } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { wholePage } from "app/core/readAll";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";

/** The accounts of the signed-in user's children. */
export class Family extends SessionPart {
  readonly #addition = new OnceOnly();

  // The changes give whether they are done; if not, or if nobody knows, the patient has been told.

  async createSubAccount(child: SubAccountDraft) {
    const { id = 0 } = this.session.user ?? {};
    const addition = this.#addition.send({
      owner: id,
      things: [child],
      post: () => userApi.createSubAccount(child),
      list: async () => wholePage((await userApi.getUser(id)).data.linkedAccounts ?? []),
      isIt: ({ pesel }, { pesel: wanted }) => pesel === wanted,
    });
    const outcome = await this.whileLoading(Loadings.SETTINGS, addition);
    if (outcome.kind === "done") await this.session.profile.readAgain();
    if (outcome.kind === "unknown") this.session.profile.doubt();
    if (outcome.kind === "refused" && outcome.status === ERROR_CODE_CONFLICT) {
      this.rootStore.stores.modalStore.openPeselOrDocumentIsUsedModal();
      return false;
    }
    return finishChange(this.rootStore, Promise.resolve(outcome), {
      refusedTx: "error.createChildAccount",
      unconfirmedTx: "settings.childAccountUnconfirmed",
    });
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
    const isGone = async () => (await this.session.profile.readUser(childId)) === undefined;
    const isDone = await finishChange(this.rootStore, verifyChange(userApi.deleteUser(childId), isGone), {
      loading: Loadings.APP,
      unconfirmedTx: "settings.removalUnconfirmed",
    });
    const others = this.session.user?.linkedAccounts?.filter(({ id }) => id !== childId);
    if (isDone) this.session.setUser({ linkedAccounts: others });
    return isDone;
  }
}
