import { act } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { removePinEntry } from "app/platform/keychain";
import type { AuthStore } from "app/session/AuthStore";
import { getRequestId } from "app/session/nationalLogin/getRequestId";
import { startTestApp } from "app/startTestApp";
import type { Backend } from "backend/Backend";
import { demoAccounts } from "backend/data/demoAccounts";

/** An app whose every test begins with a new backend and on a new device. */
export const startSessionTests = () => {
  const app = startTestApp();
  const { authStore, modalStore } = app.stores;
  beforeEach(async () => {
    app.backend.reset();
    await Promise.all(Object.values(demoAccounts).map(({ email }) => removePinEntry(email)));
    authStore.logout();
    app.rootStore.forgetPerson();
    modalStore.setVisibleModal(false);
    runInAction(() => Object.assign(authStore, newDevice));
  });
  // What waits for a notice to go would lead the next test elsewhere.
  afterEach(() => act(async () => modalStore.hideNotice()));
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

/** As after a PIN or a reload: the patient is inside, but the profile hasn't come. */
export const forgetProfile = (authStore: AuthStore) =>
  act(async () => {
    authStore.clearUser();
    authStore.setLastUserId(authStore.lastUserId);
    authStore.setUserDataPackageReady(true);
  });

/** What the patient does on the login node's page, up to the address that leads back. */
export const visitNode = async (
  { address }: Backend,
  purpose: "login" | "register",
  decision: string,
  pesel: string,
) => {
  const page = await (await fetch(`${address}/wk/v1/sso/authn?sourcePath=${purpose}`)).text();
  const [, form] = page.match(/action="([^"]+)"/) ?? [];
  const answer = await fetch(`${form}?${new URLSearchParams({ decision, person: pesel, framed: "true" })}`);
  return getRequestId(answer.url);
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
  isGuestAccount: false,
  registerUserId: 0,
  createAccountByGuestPath: null,
};
