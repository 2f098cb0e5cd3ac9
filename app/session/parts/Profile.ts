import { compareStructural, runInAction, when } from "mobx";
import { api } from "app/api/api";
import { finishChange } from "app/api/finishChange";
import { ERROR_CODE_CONFLICT } from "app/api/http";
import { isRefusal } from "app/api/isRefusal";
import type { ChangeOutcome } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
import type { AppRatingInfo, ConsentAnswer, UserRecord } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { whileHere } from "app/core/helpers/whileHere";
import { watchLeaving } from "app/core/navigation/navigationService";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";
import { type UserStorage, userStorageApi } from "app/session/userStorageApi";

const CHANGE_TEXTS = {
  loading: Loadings.APP,
  refusedTx: "error.accountEditSave",
  unconfirmedTx: "settings.changeUnconfirmed",
} as const;

/** Gives what is new, by what is known. */
type StorageChange = (known: UserStorage) => UserStorage;

const noneYet = (error: Error) => {
  if (error.message !== "not-found") throw error;
  return {};
};

/** What the backend knows of the signed-in user, and what the app lets it remember. */
export class Profile extends SessionPart {
  /** Whose account may be gone, as the answer got lost. */
  #unclearId?: number;

  get #userId() {
    return this.session.user?.id ?? 0;
  }

  /** Tells whether it has been read. */
  async getUserData(isLoadingShown = true) {
    const options = { log: "Get user data", loading: isLoadingShown ? Loadings.APP : undefined };
    const answer = await this.request(userApi.getUser(this.#userId), options, ({ data }) => {
      this.session.setProfile(data);
      this.session.setUserInitiatedLogout(false);
    });
    if (!answer) return false;
    // It can be changed elsewhere too.
    if (answer.data.email) await this.session.shortcuts.followLogin(answer.data.email);
    return true;
  }

  /** After a change that may have come about. */
  async readAgain(isLoadingShown = true) {
    if (!(await this.getUserData(isLoadingShown))) this.doubt();
  }

  /** What is known may be outdated, so it is asked for again. */
  doubt() {
    this.session.isProfileKnown = false;
  }

  /** Tells what has come of a change. Fails when nobody can know now. */
  async readUser(id: number) {
    await this.readAgain(false);
    if (!this.session.isProfileKnown) throw new Error("The profile couldn't be read");
    return this.session.findUser(id);
  }

  // The changes give whether they are done; if not, or if nobody knows, the patient has been told.

  /** Changes an account, the user's or a child's. */
  async saveAccount({ id, ...fields }: Partial<UserRecord> & { id: number }) {
    const find = async () => {
      const account = await this.readUser(id);
      return compareStructural({ ...account, ...fields }, account);
    };
    const save = async (): Promise<ChangeOutcome> => {
      const outcome = await verifyChange(userApi.editUser({ ...fields, id }), find);
      // Another account uses the e-mail address or the phone number: that the patient can do something about.
      const isForPatient = outcome.kind !== "refused" || outcome.status === ERROR_CODE_CONFLICT;
      return isForPatient ? outcome : { kind: "refused" };
    };
    return finishChange(this.rootStore, save(), CHANGE_TEXTS);
  }

  async getUserStorage(isLoadingShown = true) {
    const options = { log: "Get user storage", loading: isLoadingShown ? Loadings.APP : undefined };
    await this.request(userStorageApi.getUserStorage(this.#userId), options, this.session.setUserStorage);
  }

  async updateUserStorage(change: StorageChange) {
    await this.request(this.#changeUserStorage(change), { log: "Update user storage" }, this.session.setUserStorage);
  }

  /** The record is written whole, so one that couldn't be read at start is read now: writing over it would empty it. */
  async #changeUserStorage(change: StorageChange): Promise<UserStorage> {
    const known = this.session.userStorage ?? (await userStorageApi.getUserStorage(this.#userId).catch(noneYet));
    const storage = { ...known, ...change(known) };
    await userStorageApi.updateUserStorage(this.#userId, storage);
    return storage;
  }

  /**
   * The two loads report their own failures, so the package is ready when both have ended. Most ways to sign in have
   * brought the profile already.
   */
  async getUserDataPackage(isLoadingShown = true) {
    if (!this.session.isProfileKnown) await this.getUserData(isLoadingShown);
    await this.getUserStorage(isLoadingShown);
    this.session.setUserDataPackageReady(true);
  }

  /**
   * For whatever hangs on the profile: waits for it, or tries again at once if it has failed. Tells whether it is there. For a
   * guest none will come.
   */
  async getMissingUserData() {
    const { session } = this;
    if (session.isProfileMissing) {
      session.setUserDataPackageReady(false);
      await this.getUserDataPackage(false);
    } else await whileHere(when(() => session.isProfileSettled || session.isGuestAccount));
    return session.isProfileKnown;
  }

  /** For a press that leads on by what the profile says. Who can't go on is told so, unless they have gone elsewhere. */
  async needUserData() {
    if (this.session.isProfileKnown) return true;
    const hasLeft = watchLeaving();
    const isKnown = await this.whileLoading(Loadings.APP, this.getMissingUserData());
    if (hasLeft()) return false;
    if (!isKnown) this.rootStore.stores.modalStore.openUnknownErrorModal();
    return isKnown;
  }

  async updateUser(fields: Partial<UserRecord>) {
    if (!(await this.saveAccount({ ...fields, id: this.#userId }))) return false;
    this.session.setUser(fields);
    if (fields.email) await this.session.shortcuts.followLogin(fields.email);
    return true;
  }

  /** Consents are a legal matter: they count as given only when the backend says that it has them. */
  async updateUserApprovals(consentTypes: ConsentAnswer[]) {
    const areHeld = async () => {
      if (!(await this.refreshApprovals())) throw new Error("The consents couldn't be read");
      const { confirmApprovalsAgain, consentTypes: held = [] } = this.session.user ?? {};
      const isHeld = ({ id, agree }: ConsentAnswer) => held.some((one) => one.id === id && one.agree === agree);
      return !confirmApprovalsAgain && consentTypes.every(isHeld);
    };
    const change = verifyChange(userApi.saveConsents(this.#userId, consentTypes), areHeld);
    const isDone = await finishChange(this.rootStore, change, CHANGE_TEXTS);
    if (isDone) this.session.setUserApprovals(consentTypes);
    return isDone;
  }

  /** They can be changed elsewhere too. After a failure, of which the answer tells, they stay as known. */
  async refreshApprovals() {
    const call = userApi.getUser(this.#userId);
    const answer = await this.request(call, { log: "Refresh approvals" }, ({ data }) => {
      const { confirmApprovalsAgain, consentTypes, medicalApprovals } = data;
      this.session.setUserApprovals(consentTypes);
      this.session.setUser({ confirmApprovalsAgain, medicalApprovals });
    });
    return answer !== undefined;
  }

  async toggleAuthorizationConsent(id: number, name: string, agree: boolean) {
    const { ok, data } = await userApi.toggleAuthorizationConsent(agree);
    if (ok && data?.success === true) {
      const others = (this.session.user?.medicalApprovals ?? []).filter((approval) => approval.id !== id);
      this.session.setUser({ medicalApprovals: [...others, { id, name, agree }] });
    }
    return data;
  }

  /** Only here: the rating screens tell the backend. */
  updateUserHasRatedApp(platform: AppRatingInfo["platform"], hasRatedApp: boolean) {
    const lastSeenRateModal = backendNow().toISOString();
    this.session.setUser({
      appRatingInfo: this.session.user?.appRatingInfo?.map((info) =>
        info.platform === platform ? { ...info, hasRatedApp, lastSeenRateModal } : info,
      ),
    });
  }

  /**
   * Signs out, too. Nothing of the patient stays on the device. The session may end sooner, as it does for whatever else
   * is asked once the account is gone.
   */
  async deleteAccount() {
    const id = this.#userId;
    const { lastLogin, token: present } = this.session;
    const remove = async () => {
      const renewed = await api.renewSession();
      const token = renewed || present;
      const deletion = userApi.deleteUser(id, token);
      const isGone = async () => {
        try {
          await userApi.getUser(id, token);
          return false;
        } catch (error) {
          // If no new token was to be had, the session was over before, and nothing can have been deleted.
          if (renewed !== undefined && (await deletion).kind === "unknown") this.#unclearId = id;
          if ((error as Error).message !== "unauthorized") throw error;
          // The session may have ended, and nothing else. Unless the answer to a deletion got lost, an address that is free
          // for others has only been changed elsewhere.
          if (this.#unclearId !== id) return false;
          const answer = await userApi.emailVerifcation(lastLogin);
          if (answer.error && !isRefusal(answer)) throw error;
          return !answer.error;
        }
      };
      return verifyChange(deletion, isGone);
    };
    const outcome = await this.whileLoading(Loadings.APP, remove());
    // Somebody else has signed in meanwhile.
    if (this.session.lastUserId !== id) return;
    // If the session is over, only a call within it finds out, and the sign-out says enough. Another may have done so.
    if (outcome.kind === "refused") {
      if (!this.session.token) return;
      await this.getUserData();
    }
    if (outcome.kind === "done") await this.#forgetAccount();
    else await finishChange(this.rootStore, Promise.resolve(outcome), { unconfirmedTx: "settings.removalUnconfirmed" });
  }

  async #forgetAccount() {
    await this.session.shortcuts.removePin();
    runInAction(() => {
      // The next sign-in on this device can't tell that it is somebody else's.
      this.session.forgetPerson();
      this.session.lastLogin = "";
      this.session.lastUserId = null;
      this.session.logout();
    });
    this.rootStore.stores.modalStore.openSimpleInfoModal("settings.accountDeleted");
  }
}
