import { flowResult, runInAction } from "mobx";
import { removePinEntry } from "app/platform/keychain";
import type { AuthStore } from "app/session/AuthStore";
import { startTestApp } from "app/startTestApp";
import { demoAccounts } from "backend/data/demoAccounts";

type Account = { email: string; password: string };

/** The real session store with its backend, for tests. Each test begins as a new backend and a new device. */
export const startSessionTests = async () => {
  const app = await startTestApp();
  const { backend } = app.server;
  const { authStore, modalStore } = app.stores;
  return {
    ...app,
    backend,
    startAnew: async () => {
      backend.reset();
      await Promise.all(Object.values(demoAccounts).map(({ email }) => removePinEntry(email)));
      authStore.logout();
      app.rootStore.resetDashboardStore();
      runInAction(() => Object.assign(authStore, newDevice));
    },
    signIn: async ({ email, password }: Account = demoAccounts.full) => {
      await flowResult(authStore.signIn.loginWithEmailAndPassword(email, password));
      if (!authStore.token) throw new Error(`Not signed in: ${modalStore.alertModal?.title}`);
    },
    requestsTo: (path: string) => backend.requests.entries.filter((request) => request.path === path),
    shownAlert: () => (modalStore.isVisibleModal ? modalStore.alertModal?.title : undefined),
    pressAlertButton: (position = 0) => modalStore.alertModal?.buttons?.[position].onPress(),
  };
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
