import { compareStructural, runInAction } from "mobx";
import { ERROR_CODE_CONFLICT } from "app/api/http";
import type { OnFailure } from "app/core/BaseStore";
import type { AppRatingInfo, ConsentAnswer, UserRecord } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { translate } from "app/core/translate";
import { SessionPart } from "app/session/parts/SessionPart";
import { userApi } from "app/session/userApi";
import { type UserStorage, userStorageApi } from "app/session/userStorageApi";

type OnSuccess = () => void;

const noneYet = (error: Error) => {
  if (error.message !== "not-found") throw error;
  return {};
};

/** What the backend knows of the signed-in user, and what the app lets it remember. */
export class Profile extends SessionPart {
  get #userId() {
    return this.session.user?.id ?? 0;
  }

  async getUserData(onSuccess?: OnSuccess, onFailure?: OnFailure, isLoadingShown = true) {
    const options = { log: "Get user data", loading: isLoadingShown ? Loadings.APP : undefined, onFailure };
    const answer = await this.request(userApi.getUser(this.#userId), options, ({ data }) => {
      this.session.setProfile(data);
      this.session.setUserInitiatedLogout(false);
    });
    if (!answer) return;
    // It can be changed elsewhere too.
    if (answer.data.email) await this.session.shortcuts.followLogin(answer.data.email);
    onSuccess?.();
  }

  /** After a change that may have come about. What can't be read now is missing, so it is asked for again later. */
  readAgain(isLoadingShown = true) {
    if (!this.session.token) return undefined;
    const fail = () => {
      this.session.isProfileKnown = false;
    };
    return this.getUserData(undefined, fail, isLoadingShown);
  }

  /** Changes an account, the user's or a child's. When the answer gets lost, the profile tells whether it has changed. */
  async saveAccount({ id, ...fields }: Partial<UserRecord> & { id: number }) {
    const outcome = await this.whileLoading(Loadings.APP, userApi.editUser({ ...fields, id }));
    if (outcome.kind === "done") return true;
    if (!this.session.token) return false;
    if (outcome.kind === "unknown") {
      await this.readAgain();
      const account = this.session.allUsers.find((one) => one.id === id);
      if (compareStructural({ ...account, ...fields }, account)) return true;
    }
    // Another account uses the e-mail address or the phone number: that the patient can do something about.
    const isConflict = outcome.kind === "refused" && outcome.status === ERROR_CODE_CONFLICT;
    this.showMessage((isConflict && outcome.message) || translate("error.accountEditSave"));
    return false;
  }

  async getUserStorage(isLoadingShown = true) {
    const options = { log: "Get user storage", loading: isLoadingShown ? Loadings.APP : undefined };
    await this.request(userStorageApi.getUserStorage(this.#userId), options, this.session.setUserStorage);
  }

  async updateUserStorage(patch: UserStorage) {
    await this.request(this.#addToUserStorage(patch), { log: "Update user storage" }, this.session.setUserStorage);
  }

  /** The record is written whole, so one that couldn't be read at start is read now: writing over it would empty it. */
  async #addToUserStorage(patch: UserStorage): Promise<UserStorage> {
    const known = this.session.userStorage ?? (await userStorageApi.getUserStorage(this.#userId).catch(noneYet));
    const storage = { ...known, ...patch };
    await userStorageApi.updateUserStorage(this.#userId, storage);
    return storage;
  }

  /**
   * The two loads report their own failures, so the package is ready when both have ended. Most ways to sign in have
   * brought the profile already.
   */
  async getUserDataPackage(isLoadingShown = true) {
    const { token, isProfileKnown } = this.session;
    if (!isProfileKnown) await this.getUserData(undefined, undefined, isLoadingShown);
    await this.getUserStorage(isLoadingShown);
    // The session may have ended meanwhile; the next one loads its own.
    if (token && this.session.token) this.session.setUserDataPackageReady(true);
  }

  /** For each look at the home screen: a profile that failed to load is missed everywhere, so it is asked for again. */
  async getMissingUserData() {
    if (!this.session.isUserDataPackageReady || this.session.isProfileKnown) return;
    this.session.setUserDataPackageReady(false);
    await this.getUserDataPackage(false);
  }

  async updateUser<Fields extends Partial<UserRecord>>(fields: Fields, onSuccess?: (fields: Fields) => void) {
    if (!(await this.saveAccount({ ...fields, id: this.#userId }))) return;
    this.session.setUser(fields);
    if (fields.email) await this.session.shortcuts.followLogin(fields.email);
    onSuccess?.(fields);
  }

  /** Consents are a legal matter: they count as given only when the backend says that it has them. */
  async updateUserApprovals(consentTypes: ConsentAnswer[], onSuccess?: OnSuccess) {
    const objection = await this.whileLoading(Loadings.APP, this.#saveApprovals(consentTypes));
    if (!this.session.token) return;
    if (objection) this.showMessage(objection);
    else onSuccess?.();
  }

  /** Gives what stands against them, if anything. */
  async #saveApprovals(consentTypes: ConsentAnswer[]) {
    const { ok, data } = await userApi.saveConsents(this.#userId, consentTypes);
    const refusals = data?.errors?.consentTypes ?? [];
    if (refusals.length > 0) return refusals.join(" ");
    if (ok) {
      this.session.setUserApprovals(consentTypes);
      return undefined;
    }
    // They may have arrived all the same, only the answer was lost.
    const isRead = await this.refreshApprovals();
    const { confirmApprovalsAgain, consentTypes: held = [] } = this.session.user ?? {};
    const areHeld = consentTypes.every(({ id, agree }) => held.some((one) => one.id === id && one.agree === agree));
    return isRead && areHeld && !confirmApprovalsAgain ? undefined : translate("error.accountEditSave");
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

  async deleteAccount(onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const options = { log: "Delete account", loading: Loadings.APP, onFailure };
    if (!(await this.request(this.#removeAccount(), options))) return;
    await this.session.shortcuts.removePin();
    runInAction(() => {
      // The next sign-in on this device can't tell that it is somebody else's.
      this.session.forgetPerson();
      this.session.lastLogin = "";
      this.session.lastUserId = null;
      onSuccess?.();
    });
  }

  /** If the answer gets lost, it is done when the backend no longer lets the patient in. */
  async #removeAccount() {
    const id = this.#userId;
    try {
      await userApi.deleteUser(id);
    } catch (error) {
      const isOut = (problem: Error) => problem.message === "unauthorized";
      const isGone = this.session.token !== "" && (await userApi.getUser(id).then(() => false, isOut));
      if (!isGone) throw error;
    }
    return true;
  }
}
