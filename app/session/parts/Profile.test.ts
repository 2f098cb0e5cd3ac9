import { waitFor } from "@testing-library/react-native";
import { runInAction, when } from "mobx";
import { delay } from "app/core/helpers/timing";
import { removePinEntry } from "app/platform/keychain";
import { forgetProfile, startPatientTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startPatientTests();

test("a profile that couldn't be read is asked for until it is there, and then no more", async () => {
  const { authStore } = app.stores;
  await forgetProfile(authStore);
  app.backend.faults.add({ path: "/Users", status: 500, times: 1 });
  await authStore.profile.getUserDataPackage();
  expect(authStore).toMatchObject({ isUserDataPackageReady: true, isProfileKnown: false });
  await authStore.profile.getMissingUserData();
  expect(authStore).toMatchObject({ isUserDataPackageReady: true, user: { firstName: "Anna" } });

  app.backend.requests.clear();
  await authStore.profile.getMissingUserData();
  expect(app.backend.requests.entries).toEqual([]);
});

test("a profile that leaves out the e-mail address and the level is that of the sign-in, and not verified", async () => {
  const { authStore } = app.stores;
  const { email } = demoAccounts.full;
  Object.assign(app.backend.data.accounts[0].profile, { email: null, level: null });
  await authStore.profile.getUserData();
  expect([authStore.user?.email, authStore.isFull(true)]).toEqual([email, false]);
});

test("changed contact data is kept, here and at the backend, unless it was refused", async () => {
  const { authStore } = app.stores;
  const { email, phone } = authStore.user ?? {};
  const save = (fields: { email?: string; phone?: string }) => authStore.profile.updateUser(fields);
  app.backend.faults.add({ method: "PUT", path: "/Users", status: 500, times: 1 });
  await save({ phone: "600700800" });
  expect(authStore.user?.phone).toBe(phone);
  await save({ email: demoAccounts.basic.email });
  expect(app.shownAlert()).toBe("Ten adres e-mail jest już zajęty.");
  expect(authStore).toMatchObject({ lastLogin: email, user: { email } });

  app.pressAlertButton();
  await save({ phone: "600700800" });
  app.backend.faults.add({ method: "PUT", path: "/Users", cut: true, afterwards: true, times: 1 });
  await save({ email: "anna.nowa@example.com" });
  expect(app.shownAlert()).toBeUndefined();
  const changed = { email: "anna.nowa@example.com", phone: "600700800", firstName: "Anna" };
  expect([authStore.user, app.backend.data.accounts[0].profile]).toMatchObject([changed, changed]);

  await save({ email: "anna.nowsza@example.com" });
  // The next sign-in begins with it.
  expect(authStore.lastLogin).toBe("anna.nowsza@example.com");
});

test.each([
  ["in the app", async (email: string) => app.stores.authStore.profile.updateUser({ email })],
  [
    "elsewhere",
    async (email: string) => {
      app.backend.data.accounts[0].profile.email = email;
    },
  ],
])("who changes the e-mail address %s stays the same person on the device, with their PIN", async (_, change) => {
  const { authStore } = app.stores;
  const signInByPin = async () => {
    const onSuccess = jest.fn();
    await authStore.signIn.loginByPin("2580", onSuccess);
    expect(onSuccess).toHaveBeenCalled();
  };
  await authStore.shortcuts.savePin("2580");
  authStore.setIsOnboardingDone(true);
  await change("anna.nowa@example.com");
  authStore.logout();
  await signInByPin();

  const email = "anna.nowsza@example.com";
  await change(email);
  authStore.logout();
  await app.signIn({ email, password: demoAccounts.full.password });
  authStore.logout();
  await signInByPin();
  expect(authStore).toMatchObject({ lastLogin: email, pinExists: true, isOnboardingDone: true });
  await removePinEntry(email);
});

test.each([
  ["a server error", { status: 500 }, expect.stringMatching(/^Wystąpił błąd podczas zapisywania/)],
  ["a refusal with a success status", { body: { errors: { consentTypes: ["Nie", "można"] } } }, "Nie można"],
  ["a lost connection", { cut: true }, expect.stringMatching(/^Wystąpił błąd podczas zapisywania/)],
])("consents are not taken for saved after %s", async (_, fault, alert) => {
  const { authStore } = app.stores;
  const before = authStore.user?.consentTypes;
  app.backend.faults.add({ method: "PUT", path: "/Users", ...fault });
  const turned = (before ?? []).map(({ id, agree }) => ({ id, agree: !agree }));
  expect(await authStore.profile.updateUserApprovals(turned)).toBe(false);
  expect(app.shownAlert()).toEqual(alert);
  expect(authStore.user?.consentTypes).toEqual(before);

  app.backend.faults.clear();
  app.backend.faults.add({ method: "PUT", path: "/Users", cut: true, afterwards: true });
  expect(await authStore.profile.updateUserApprovals(turned)).toBe(true);
  expect(authStore.user?.consentTypes).toMatchObject(turned);
});

test("consents that are due again aren't taken for given because they are the same as before", async () => {
  const { authStore } = app.stores;
  const same = (authStore.user?.consentTypes ?? []).map(({ id, agree }) => ({ id, agree: Boolean(agree) }));
  app.backend.data.accounts[0].profile.confirmApprovalsAgain = true;
  app.backend.faults.add({ method: "PUT", path: "/Users", cut: true, times: 1 });
  expect(await authStore.profile.updateUserApprovals(same)).toBe(false);
  app.backend.faults.add({ method: "PUT", path: "/Users", cut: true, afterwards: true, times: 1 });
  expect(await authStore.profile.updateUserApprovals(same)).toBe(true);
});

test("consents that were withdrawn elsewhere show as withdrawn", async () => {
  const { authStore } = app.stores;
  const isAnyGiven = () => authStore.user?.consentTypes?.some(({ agree }) => agree);
  expect(isAnyGiven()).toBe(true);
  app.backend.data.accounts[0].profile.consentTypes = [];
  await authStore.profile.refreshApprovals();
  expect(isAnyGiven()).toBe(false);
});

test("nobody is told that a change has failed while nobody knows", async () => {
  const { modalStore } = app.stores;
  const { profile, user } = app.stores.authStore;
  const consents = (user?.consentTypes ?? []).map(({ id, agree }) => ({ id, agree: !agree }));
  for (const change of [
    () => profile.updateUser({ phone: "600700800" }),
    () => profile.updateUserApprovals(consents),
  ]) {
    app.backend.faults.add({ path: "/Users", cut: true, afterwards: true, times: 2 });
    expect(await change()).toBe(false);
    expect(modalStore.alertModal?.description).toMatch(/^Nie wiemy, czy zmiana została zapisana/);
    expect(await change()).toBe(true);
  }
});

test("whoever is signed out in the middle of a change hears of nothing else", async () => {
  const { authStore } = app.stores;
  app.backend.faults.add({ method: "PUT", path: "/Users", status: 401 });
  authStore.profile.updateUser({ phone: "600700800" });
  await when(() => authStore.shouldSecurelyLogOut);
  await delay(0);
  expect(app.shownAlert()).toBeUndefined();
});

test("the authorisation for medical records changes only when the backend says so", async () => {
  const { authStore } = app.stores;
  const toggle = () => authStore.profile.toggleAuthorizationConsent(3, "BRAK UPOWAŻNIENIA", true);
  const path = "/Users/Consents/LackOfAuthorizationForMedicalRecords";
  app.backend.faults.add({ path, body: { success: false }, times: 1 });
  const before = authStore.user?.medicalApprovals;
  expect(await toggle()).toEqual({ success: false });
  expect(authStore.user?.medicalApprovals).toBe(before);
  await toggle();
  expect(authStore.user?.medicalApprovals).toContainEqual({ id: 3, name: "BRAK UPOWAŻNIENIA", agree: true });
});

test("what the server remembers is added to, never replaced, even when it couldn't be read at start", async () => {
  const { authStore } = app.stores;
  const rate = (id: number) =>
    authStore.profile.updateUserStorage(({ ratedFacilitiesOnGoogle: rated = [] }) => ({
      ratedFacilitiesOnGoogle: [...rated, id],
    }));
  await authStore.profile.updateUserStorage(() => ({ other: true }));
  await rate(1);
  authStore.logout();
  await app.signIn();
  app.backend.faults.add({ method: "GET", path: "/UsersStorage", status: 500, times: 1 });
  await authStore.profile.getUserDataPackage();
  await rate(2);
  await authStore.profile.getUserStorage();
  expect(authStore.userStorage).toEqual({ ratedFacilitiesOnGoogle: [1, 2], other: true });

  authStore.logout();
  await app.signIn(demoAccounts.basic);
  await rate(3);
  expect(authStore.userStorage).toEqual({ ratedFacilitiesOnGoogle: [3] });
});

test("what arrives after the sign-out is nobody's", async () => {
  const { authStore } = app.stores;
  app.backend.faults.add({ path: "/Users", delayMs: 100 });
  runInAction(() => {
    authStore.isProfileKnown = false;
  });
  authStore.profile.getUserDataPackage();
  authStore.logout();
  await delay(150);
  expect(authStore).toMatchObject({ user: null, isUserDataPackageReady: false });
});

test("a deleted account leaves nothing for the next person on the device but the word that it is gone", async () => {
  const { accountStore, appStore, authStore } = app.stores;
  await authStore.shortcuts.savePin("2580");
  appStore.setDeeplinkForGuest({ routeName: "Referrals" });
  app.backend.faults.add({ method: "DELETE", path: "/Users", status: 500, times: 1 });
  app.backend.faults.add({ method: "GET", path: "/Users", cut: true, times: 1 });
  await authStore.profile.deleteAccount();
  expect(app.stores.modalStore.alertModal?.description).toMatch(/^Nie wiemy, czy konto jest już usunięte/);
  expect(authStore).toMatchObject({ pinExists: true, isInside: true });

  // The answer gets lost.
  app.backend.faults.add({ method: "DELETE", path: "/Users", cut: true, afterwards: true, times: 1 });
  await authStore.profile.deleteAccount();
  await delay(0);
  expect(app.stores.modalStore).toMatchObject({
    isVisibleModal: true,
    alertModal: { title: "Konto zostało usunięte" },
  });
  expect(authStore).toMatchObject({
    shouldSecurelyLogOut: false,
    lastLogin: "",
    lastUserId: null,
    token: "",
    biometricToken: "",
    pinExists: false,
    user: null,
  });
  expect([...accountStore.allRealAccounts, ...accountStore.subAccounts]).toEqual([]);
  expect(appStore.deeplinkForGuest).toBeNull();
});

test("an account is found gone though neither a new token nor the answer to its deletion has arrived", async () => {
  app.backend.faults.add({ path: "/auth/refresh", cut: true, times: 1 });
  app.backend.faults.add({ method: "DELETE", path: "/Users", cut: true, afterwards: true, times: 1 });
  app.stores.authStore.profile.deleteAccount();
  await waitFor(() => expect(app.stores.authStore.token).toBe(""));
  expect(app.shownAlert()).toBe("Konto zostało usunięte");
});

test("a second try finds the account gone if the first answer got lost together with the connection", async () => {
  app.backend.faults.add({ method: "DELETE", path: "/Users", cut: true, afterwards: true, times: 1 });
  app.backend.faults.add({ method: "GET", path: "/Users", cut: true, times: 1 });
  const { profile } = app.stores.authStore;
  await profile.deleteAccount();
  expect(app.stores.modalStore.alertModal?.description).toMatch(/^Nie wiemy, czy konto jest już usunięte/);
  await profile.deleteAccount();
  expect(app.shownAlert()).toBe("Konto zostało usunięte");
});

test.each([
  [
    "refuses the deletion",
    { status: 401, body: { message: "Unauthenticated." } },
    "/nothing",
    /^Spróbuj ponownie później/,
  ],
  ["loses its answer", { cut: true }, "/nothing", /^Spróbuj ponownie później/],
  ["can't be told from a deleted account", { cut: true }, "/Accounts/Email", /^Nie wiemy, czy konto jest już usunięte/],
])("a session that ends and %s leaves the patient known on the device", async (_, fault, lost, words) => {
  const { authStore } = app.stores;
  const { lastLogin } = authStore;
  app.backend.faults.add({ method: "DELETE", path: "/Users", ...fault, times: 1 });
  app.backend.faults.add({ method: "GET", path: "/Users", status: 401, times: 1 });
  app.backend.faults.add({ path: lost, cut: true });
  await authStore.profile.deleteAccount();
  expect(app.stores.modalStore.alertModal?.description).toMatch(words);
  expect(authStore.lastLogin).toBe(lastLogin);
});

test("an account that was extended elsewhere is known when the app is shown again", async () => {
  await app.signIn(demoAccounts.basic);
  const account = app.backend.data.accounts.find(({ profile }) => profile.email === demoAccounts.basic.email);
  Object.assign(account?.profile ?? {}, { level: "Full" });
  app.rootStore.onAppWillGoToForeground();
  await waitFor(() => expect(app.stores.authStore.isFull(false)).toBe(true));
});
