import { runInAction } from "mobx";
import { removePinEntry } from "app/platform/keychain";
import type { AuthStore } from "app/session/AuthStore";
import { startTestApp } from "app/startTestApp";
import { demoAccounts } from "backend/data/demoAccounts";

/** An app whose every test begins with a new backend and on a new device. */
export const startSessionTests = () => {
  const app = startTestApp();
  const { authStore, modalStore } = app.stores;
  beforeEach(async () => {
    app.backend.reset();
    await Promise.all(Object.values(demoAccounts).map(({ email }) => removePinEntry(email)));
    authStore.logout();
    app.rootStore.resetDashboardStore();
    app.rootStore.resetDeclarationStore();
    modalStore.setVisibleModal(false);
    runInAction(() => Object.assign(authStore, newDevice));
  });
  return app;
};

/** As `startSessionTests`, with a patient inside who has two children. */
export const startPatientTests = () => {
  const app = startSessionTests();
  beforeEach(async () => {
    await app.signIn();
    await app.stores.authStore.profile.getUserDataPackage();
    app.backend.requests.clear();
  });
  return app;
};

const newDevice: Partial<AuthStore> = {
  lastLogin: "",
  lastUserId: null,
  biometricToken: "",
  isOnboardingDone: false,
  isBiometricAllowed: false,
  confirmApprovalsAgain: false,
  pinExists: false,
  forgotPIN: false,
  mainAccount: null,
  currentAccount: null,
  filterAccount: null,
  subAccounts: [],
  isGuestAccount: false,
  registerUserId: 0,
  createAccountByGuestPath: null,
};
