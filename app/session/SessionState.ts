import { actionBound, computed, makeObservable, observable, observableRef } from "mobx";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { ALL_ACCOUNTS, MILLISECONDS_PER_SECOND, TOKEN_SECONDS_MARGIN } from "app/core/constants";
import type { AccountOption, ConsentAnswer, UserRecord } from "app/core/entities/account";
import { AccountType, type CreateAccountByGuestPath, Fund } from "app/core/enums";
import { decodeToken } from "app/core/helpers/decodeToken";
import { mainAccountColor, subAccountColor } from "app/core/theme/color";
import type { BiometryType } from "app/platform/biometryTypes";
import type { RootStore } from "app/RootStore";
import type { LoginResponse } from "app/session/LoginResponse";
import type { UserStorage } from "app/session/userStorageApi";

const toAccountOption = (user: UserRecord, accountType: AccountType, color: string): AccountOption => ({
  id: user.id ?? 0,
  value: user.id ?? 0,
  firstName: user.firstName ?? "",
  lastName: user.lastName ?? "",
  accountType,
  label: `${user.firstName ?? ""} ${user.lastName ?? ""}`,
  color,
  pozDek: Boolean(user.pozDek),
  pesel: user.pesel ?? "",
  coordinatedCareServiceId: user.coordinatedCareServiceId ?? null,
});

/** Who is signed in, with what, and for which account the user acts. */
export class SessionState extends BaseStore {
  registerUserId = 0;
  token = "";
  refreshToken = "";
  biometricToken = "";
  /** While a registration is being filled in, it collects what has been typed so far. */
  user: UserRecord | null = null;
  userStorage: UserStorage | null = null;
  lastLogin = "";
  lastUserId: number | null = null;
  hasPhoneBiometricSupport = false;
  isBiometricAllowed = false;
  pinExists = false;
  biometryType?: BiometryType = undefined;
  isOnboardingDone = false;
  confirmApprovalsAgain = false;
  forgotPIN = false;
  currentAccount: AccountOption | null = null;
  mainAccount: AccountOption | null = null;
  filterAccount: AccountOption | null = null;
  subAccounts: AccountOption[] = [];
  isGuestAccount = false;
  isGuestToRegister = false;
  isGuestToLogin = false;
  createAccountByGuestPath: CreateAccountByGuestPath | null = null;
  isUserDataPackageReady = false;
  userInitiatedLogout = false;
  shouldSecurelyLogOut = false;
  /** The device has said whether a PIN and a sensor are there; the first sign-in screen depends on it. */
  areSignInShortcutsKnown = false;

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, {
      registerUserId: observable,
      token: observable,
      refreshToken: observable,
      biometricToken: observable,
      user: observableRef,
      userStorage: observableRef,
      lastLogin: observable,
      lastUserId: observable,
      hasPhoneBiometricSupport: observable,
      isBiometricAllowed: observable,
      pinExists: observable,
      biometryType: observable,
      isOnboardingDone: observable,
      confirmApprovalsAgain: observable,
      forgotPIN: observable,
      currentAccount: observableRef,
      mainAccount: observableRef,
      filterAccount: observableRef,
      subAccounts: observableRef,
      isGuestAccount: observable,
      isGuestToRegister: observable,
      isGuestToLogin: observable,
      createAccountByGuestPath: observable,
      isUserDataPackageReady: observable,
      userInitiatedLogout: observable,
      shouldSecurelyLogOut: observable,
      areSignInShortcutsKnown: observable,
      initialRouteName: computed,
      hasSubAccounts: computed,
      allRealAccounts: computed,
      allFilterAccounts: computed,
      currentUser: computed,
      isAllAccount: computed,
      allUsers: computed,
      filteredRealAccounts: computed,
      isNfzInUserContracts: computed,
      shouldShowHomeNavigator: computed,
      setShouldSecurelyLogOut: actionBound,
      setConfirmApprovalsAgain: actionBound,
      setUserDataPackageReady: actionBound,
      setGuestAccount: actionBound,
      setIsGuestToRegister: actionBound,
      setIsGuestToLogin: actionBound,
      setRegisterUserId: actionBound,
      setToken: actionBound,
      setRefreshToken: actionBound,
      setBiometricToken: actionBound,
      setUser: actionBound,
      clearUser: actionBound,
      setUserApprovals: actionBound,
      setCurrentAndFilterAccount: actionBound,
      setMainAccount: actionBound,
      setAccountsOf: actionBound,
      clearAccounts: actionBound,
      setLastLogin: actionBound,
      setLastUserId: actionBound,
      setIsOnboardingDone: actionBound,
      setIsBiometricAllowed: actionBound,
      setHasPhoneBiometricSupport: actionBound,
      setBiometryType: actionBound,
      setUserInitiatedLogout: actionBound,
      setPinExists: actionBound,
      setForgotPIN: actionBound,
      setCreateAccountByGuestPath: actionBound,
      updateUserAccount: actionBound,
      storeSession: actionBound,
    });
  }

  get initialRouteName() {
    if (this.hasPhoneBiometricSupport && this.isBiometricAllowed) return "BiometricLogin";
    return this.pinExists ? "QuickLogin" : "Login";
  }

  get hasSubAccounts() {
    return this.subAccounts.length > 0;
  }

  get allRealAccounts() {
    return this.mainAccount ? [this.mainAccount, ...this.subAccounts] : [];
  }

  get allFilterAccounts() {
    return [ALL_ACCOUNTS, ...this.allRealAccounts];
  }

  get isAllAccount() {
    return this.currentAccount?.accountType === AccountType.ALL;
  }

  get currentUser(): UserRecord | null | undefined {
    if (this.isAllAccount) return this.user;
    if (!this.user?.linkedAccounts) return null;
    return this.allUsers.find(({ id }) => id === this.currentAccount?.id);
  }

  get allUsers() {
    return this.user ? [this.user, ...(this.user.linkedAccounts ?? [])] : [];
  }

  get filteredRealAccounts() {
    if (this.isAllAccount) return this.allRealAccounts;
    return this.currentAccount ? [this.currentAccount] : [];
  }

  get isNfzInUserContracts() {
    return Boolean(this.currentUser?.contracts?.some(({ type }) => type === Fund.NFZ));
  }

  get shouldShowHomeNavigator() {
    return this.token !== "" || this.isGuestAccount;
  }

  isTokenValid(token?: string) {
    const expiry = token ? decodeToken(token)?.exp : undefined;
    return expiry !== undefined && (expiry - TOKEN_SECONDS_MARGIN) * MILLISECONDS_PER_SECOND > Date.now();
  }

  setShouldSecurelyLogOut(value: boolean) {
    this.shouldSecurelyLogOut = value;
  }

  setConfirmApprovalsAgain(value: boolean) {
    this.confirmApprovalsAgain = value;
  }

  setUserDataPackageReady(value: boolean) {
    this.isUserDataPackageReady = value;
  }

  setGuestAccount(isGuest: boolean, toRegister = false, toLogin = false) {
    if (toRegister) this.isGuestToRegister = true;
    if (toLogin) this.isGuestToLogin = true;
    this.isGuestAccount = isGuest;
  }

  setIsGuestToRegister(value: boolean) {
    this.isGuestToRegister = value;
  }

  setIsGuestToLogin(value: boolean) {
    this.isGuestToLogin = value;
  }

  setRegisterUserId(id: number) {
    this.registerUserId = id;
  }

  setToken(token: string) {
    this.token = token;
  }

  setRefreshToken(token: string) {
    this.refreshToken = token;
  }

  setBiometricToken(token: string) {
    this.biometricToken = token;
  }

  setUser(patch: Partial<UserRecord>) {
    this.user = { ...this.user, ...patch };
  }

  clearUser() {
    this.user = null;
  }

  setUserApprovals(answers: ConsentAnswer[] = []) {
    const choices = new Map(answers.map(({ id, agree }) => [id, agree]));
    this.setUser({
      consentTypes: this.user?.consentTypes?.map((consent) => ({
        ...consent,
        agree: choices.get(consent.id) ?? Boolean(consent.agree),
      })),
    });
  }

  setCurrentAndFilterAccount(account: AccountOption) {
    this.rootStore.stores.dashboardStore.manageDashboardItemCoordinatedCareService(this.user, account);
    this.filterAccount = account;
    this.currentAccount =
      account.accountType === AccountType.ALL && this.mainAccount
        ? { ...this.mainAccount, accountType: AccountType.ALL }
        : account;
    trackEvent("change_account_dropdown", { value: String(Date.now()), type: account.accountType });
  }

  setMainAccount(account: AccountOption) {
    this.mainAccount = account;
    this.currentAccount = this.hasSubAccounts ? { ...account, accountType: AccountType.ALL } : account;
    this.filterAccount = this.hasSubAccounts ? ALL_ACCOUNTS : account;
  }

  /** Builds the account switcher anew, which also resets the choice made in it. */
  setAccountsOf(user: UserRecord) {
    this.subAccounts = (user.linkedAccounts ?? []).map((child, position) =>
      toAccountOption(child, AccountType.CHILD, subAccountColor[position % subAccountColor.length]),
    );
    this.setMainAccount(toAccountOption(user, AccountType.ADULT, mainAccountColor));
  }

  clearAccounts() {
    this.mainAccount = null;
    this.currentAccount = null;
    this.filterAccount = null;
  }

  setLastLogin(email: string) {
    this.setUser({ email });
    this.lastLogin = email;
  }

  setLastUserId(id: number | null) {
    this.setUser({ id: id ?? undefined });
    this.lastUserId = id;
  }

  setIsOnboardingDone(value: boolean) {
    this.isOnboardingDone = value;
  }

  setIsBiometricAllowed(value: boolean) {
    this.isBiometricAllowed = value;
  }

  setHasPhoneBiometricSupport(value: boolean) {
    this.hasPhoneBiometricSupport = value;
  }

  setBiometryType(type?: BiometryType) {
    this.biometryType = type;
  }

  setUserInitiatedLogout(value: boolean) {
    this.userInitiatedLogout = value;
  }

  setPinExists(value: boolean) {
    this.pinExists = value;
  }

  setForgotPIN(value: boolean) {
    this.forgotPIN = value;
  }

  setCreateAccountByGuestPath(path: CreateAccountByGuestPath | null) {
    this.createAccountByGuestPath = path;
  }

  /** A renewed session of the same user. */
  updateUserAccount(accessToken = "", refreshToken = "") {
    this.setGuestAccount(false);
    this.setUser({ email: this.lastLogin, id: this.lastUserId ?? undefined });
    this.token = accessToken;
    this.refreshToken = refreshToken;
  }

  storeSession({ accessToken, refreshToken, biometricToken, email, userId }: LoginResponse) {
    this.token = accessToken;
    this.refreshToken = refreshToken;
    this.biometricToken = biometricToken;
    this.setLastLogin(email);
    this.setLastUserId(userId);
  }
}
