import { flowBound, makeObservable } from "mobx";
import type { OnFailure } from "app/core/BaseStore";
import type { AppRatingInfo, ConsentAnswer, SubAccountDraft, UserRecord } from "app/core/entities/account";
import { Filters, Loadings } from "app/core/enums";
import { toGenerator } from "app/core/helpers/toGenerator";
import { translate } from "app/core/translate";
import type { RootStore } from "app/RootStore";
import { convertUserContractToFilterBadge } from "app/search/convertUserContractToFilterBadge";
import { getDeclarationTarget } from "app/session/getDeclarationTarget";
import { Registration } from "app/session/Registration";
import { userApi } from "app/session/userApi";
import { type UserStorage, userStorageApi } from "app/session/userStorageApi";

type OnSuccess = () => void;

const noneYet = (error: Error) => {
  if (error.message !== "not-found") throw error;
  return {};
};

/** The signed-in user's own data, children and consents. */
export class Profile extends Registration {
  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, {
      getUserData: flowBound,
      getUserStorage: flowBound,
      updateUserStorage: flowBound,
      getUserDataPackage: flowBound,
      updateUser: flowBound,
      updateUserApprovals: flowBound,
      createSubAccount: flowBound,
      updateSubAccount: flowBound,
      deleteAccount: flowBound,
      deleteSubaccount: flowBound,
      toggleAuthorizationConsent: flowBound,
    });
  }

  private get userId() {
    return this.user?.id ?? 0;
  }

  *getUserData(onSuccess?: OnSuccess, onFailure?: OnFailure, isLoadingShown = true) {
    const { dashboardStore, filterStore } = this.rootStore.stores;
    const answer = yield* this.request(userApi.getUser(this.userId), {
      log: "Get user data",
      loading: isLoadingShown ? Loadings.APP : undefined,
      onFailure,
    });
    if (!answer) return;
    const user = answer.data;
    const payers = (user.contracts ?? []).map(convertUserContractToFilterBadge).filter((badge) => badge !== undefined);
    filterStore.setFilters(Filters.PAYERS, payers);
    this.setUser(user);
    this.setAccountsOf(user);
    const declaration = getDeclarationTarget(user);
    dashboardStore.manageDashboardItemsDeclaration(declaration.isShown, declaration.id, declaration.firstName);
    dashboardStore.manageDashboardItemCoordinatedCareService(user);
    this.setUserInitiatedLogout(false);
    onSuccess?.();
  }

  *getUserStorage(onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const answer = yield* this.request(userStorageApi.getUserStorage(this.userId), {
      log: "Get user storage",
      loading: Loadings.APP,
      onFailure,
    });
    if (!answer) return;
    this.userStorage = answer;
    onSuccess?.();
  }

  *updateUserStorage(patch: UserStorage, onSuccess?: (storage: UserStorage) => void, onFailure?: OnFailure) {
    const storage = yield* this.request(this.addToUserStorage(patch), { onFailure });
    if (!storage) return;
    this.userStorage = storage;
    onSuccess?.(storage);
  }

  /** The record is written whole, so one that couldn't be read at start is read now: writing over it would empty it. */
  private async addToUserStorage(patch: UserStorage): Promise<UserStorage> {
    const known = this.userStorage ?? (await userStorageApi.getUserStorage(this.userId).catch(noneYet));
    const storage = { ...known, ...patch };
    await userStorageApi.updateUserStorage(this.userId, storage);
    return storage;
  }

  /** The two loads report their own failures, so the package is ready when both have ended. */
  *getUserDataPackage() {
    const { token } = this;
    yield this.getUserData();
    yield this.getUserStorage();
    // The session may have ended meanwhile; the next one loads its own.
    if (token && this.token) this.setUserDataPackageReady(true);
  }

  *updateUser<Fields extends Partial<UserRecord>>(
    fields: Fields,
    onSuccess?: (fields: Fields) => void,
    onFailure?: OnFailure,
  ) {
    const answer = yield* this.request(userApi.editUser({ ...fields, id: this.userId }), {
      log: "Update user",
      loading: Loadings.APP,
      onFailure,
    });
    if (!answer) return;
    if (!answer.ok) {
      this.showMessage(translate("error.accountEditSave"));
      return;
    }
    this.setUser(fields);
    onSuccess?.(fields);
  }

  /** Consents are a legal matter: they count as given only when the backend says that it has them. */
  *updateUserApprovals(consentTypes: ConsentAnswer[], onSuccess?: OnSuccess) {
    const answer = yield* this.request(userApi.editUser({ id: this.userId, consentTypes }), { loading: Loadings.APP });
    const refusals = answer?.data?.errors?.consentTypes ?? [];
    if (!answer?.ok || refusals.length > 0) {
      this.showMessage(refusals.join(" "));
      return;
    }
    this.setUserApprovals(consentTypes);
    onSuccess?.();
  }

  *createSubAccount(child: SubAccountDraft, onSuccess?: OnSuccess, onFailure?: OnFailure) {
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
    this.setUser({ linkedAccounts: this.user?.linkedAccounts?.map((one) => (one.id === child.id ? child : one)) });
    onSuccess?.(child);
  }

  *deleteAccount(onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.deleteUser(this.userId), {
      log: "Delete account",
      loading: Loadings.APP,
      onFailure,
    });
    if (!answer) return;
    yield this.removePin();
    // The next sign-in on this device can't tell that it is somebody else's.
    this.forgetPerson();
    this.lastLogin = "";
    this.lastUserId = null;
    onSuccess?.();
  }

  *deleteSubaccount(childId: number, onSuccess?: OnSuccess, onFailure?: OnFailure) {
    const answer = yield* this.request(userApi.deleteUser(childId), {
      log: "Delete sub-account",
      loading: Loadings.APP,
      onFailure,
    });
    if (!answer) return;
    this.setUser({ linkedAccounts: this.user?.linkedAccounts?.filter(({ id }) => id !== childId) });
    this.subAccounts = this.subAccounts.filter(({ id }) => id !== childId);
    const isChosen = this.currentAccount?.id === childId || this.filterAccount?.id === childId;
    if (isChosen || !this.hasSubAccounts) {
      this.currentAccount = this.mainAccount;
      this.filterAccount = this.mainAccount;
    }
    onSuccess?.();
  }

  *toggleAuthorizationConsent(id: number, name: string, agree: boolean) {
    const { ok, data } = yield* toGenerator(userApi.toggleAuthorizationConsent(agree));
    if (ok && data?.success === true) {
      const others = (this.user?.medicalApprovals ?? []).filter((approval) => approval.id !== id);
      this.setUser({ medicalApprovals: [...others, { id, name, agree }] });
    }
    return data;
  }

  /** Only here: the rating screens tell the backend. */
  updateUserHasRatedApp(platform: AppRatingInfo["platform"], hasRatedApp: boolean) {
    const lastSeenRateModal = new Date().toISOString();
    this.setUser({
      appRatingInfo: this.user?.appRatingInfo?.map((info) =>
        info.platform === platform ? { ...info, hasRatedApp, lastSeenRateModal } : info,
      ),
    });
  }
}
