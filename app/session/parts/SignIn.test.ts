import { waitFor } from "@testing-library/react-native";
import { when } from "mobx";
import { translate } from "app/core/translate";
import { confirmBiometrics, getBiometricSensor } from "app/platform/biometrics";
import * as keychain from "app/platform/keychain";
import { isConnected } from "app/platform/network";
import { protectedStorage } from "app/platform/protectedStorage";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

jest.mock("app/platform/biometrics", () => ({
  getBiometricSensor: jest.fn(async () => ({ available: true, biometryType: "Biometrics" })),
  confirmBiometrics: jest.fn(async () => "success"),
}));
jest.mock("app/platform/network", () => ({ isConnected: jest.fn(async () => true) }));

const { full, basic, inactive } = demoAccounts;
const PIN = "2580";
const page = { body: "<html>", contentType: "text/html" };

const app = startSessionTests();

const loginWith = async (email: string, password: string) => {
  const onSuccess = jest.fn();
  const isDoubtful = await app.stores.authStore.signIn.loginWithEmailAndPassword(email, password, onSuccess);
  return { onSuccess, isDoubtful };
};

/** Signed in once with a PIN and the fingerprint, and out again. */
const comeBack = async () => {
  const { authStore } = app.stores;
  await app.signIn(full);
  await authStore.shortcuts.savePin(PIN);
  authStore.setIsBiometricAllowed(true);
  authStore.setIsOnboardingDone(true);
  authStore.logout();
  app.backend.requests.clear();
};

test.each([
  ["a wrong password", full.email, undefined, translate("error.wrongLoginOrPassword"), true],
  ["an account that waits for activation", inactive.email, undefined, translate("error.inactiveAccountPrompt"), false],
  ["another refusal", full.email, { status: 403, body: { message: "Konto zablokowane" } }, "Konto zablokowane", true],
  [
    "an outage, whatever it says",
    full.email,
    { status: 503, body: { message: "Unauthorized" } },
    translate("error.serviceUnavailable"),
    false,
  ],
  ["a lost connection", full.email, { cut: true }, translate("error.somethingWentWrong"), false],
  ["a gateway's page", full.email, { status: 403, ...page }, translate("error.somethingWentWrong"), false],
])("password sign-in tells of %s", async (_, email, fault, alert, expected) => {
  if (fault) app.backend.faults.add({ path: "/auth/login", ...fault });
  const { onSuccess, isDoubtful } = await loginWith(email, email === inactive.email ? inactive.password : "zle");
  expect(app.shownAlert()).toBe(alert);
  expect(isDoubtful).toBe(expected);
  expect(onSuccess).not.toHaveBeenCalled();
  expect(app.stores).toMatchObject({ authStore: { token: "" }, appStore: { appLoading: false } });
});

test("offline, no sign-in begins", async () => {
  jest.mocked(isConnected).mockResolvedValueOnce(false).mockResolvedValueOnce(false);
  jest.mocked(confirmBiometrics).mockResolvedValueOnce("dismissed");
  await loginWith(full.email, full.password);
  expect(app.shownAlert()).toBe(translate("auth.checkInternetConnection"));
  app.pressAlertButton();
  await app.stores.authStore.signIn.createSignature();
  expect(app.shownAlert()).toBe(translate("auth.checkInternetConnection"));
  expect(app.backend.requests.entries).toEqual([]);
});

test("whoever has failed the sensor too often is told why it does nothing", async () => {
  jest.mocked(confirmBiometrics).mockResolvedValueOnce("locked");
  await app.stores.authStore.signIn.createSignature();
  expect(app.shownAlert()).toBe("Zbyt wiele nieudanych prób");
  expect(app.backend.requests.entries).toEqual([]);
});

test("the same person keeps PIN, fingerprint and onboarding; anybody else starts without them", async () => {
  const { appStore, authStore, notificationStore } = app.stores;
  await comeBack();
  appStore.setDeeplinkForGuest({ routeName: "Referrals" });
  await loginWith(full.email.toUpperCase(), full.password);
  const kept = { pinExists: true, isBiometricAllowed: true, isOnboardingDone: true };
  expect(authStore).toMatchObject({ ...kept, lastLogin: full.email });

  authStore.logout();
  expect(authStore).toMatchObject({ ...kept, token: "", refreshToken: "", user: null, userInitiatedLogout: true });
  authStore.setForgotPIN(true);
  notificationStore.setNotification({ type: "KELVORO", person: "Zofia Kowalska" });
  await loginWith(basic.email, basic.password);
  expect(authStore).toMatchObject({
    lastLogin: basic.email,
    pinExists: false,
    forgotPIN: false,
    isBiometricAllowed: false,
    isOnboardingDone: false,
  });
  expect([appStore.deeplinkForGuest, notificationStore.notification]).toEqual([null, null]);
});

test.each([
  ["has signed in with it", true],
  ["takes it over later", false],
])("a PIN opens nothing for somebody else who %s", async (_, isTakenOver) => {
  const { authStore } = app.stores;
  const profileOf = ({ email }: { email: string }) =>
    app.backend.data.accounts.find(({ profile }) => profile.email === email)?.profile;
  const [owner, heir] = [profileOf(full), profileOf(basic)];
  const passOn = () => {
    Object.assign(owner ?? {}, { email: "nowy@example.com" });
    Object.assign(heir ?? {}, { email: full.email });
  };
  await comeBack();
  if (isTakenOver) passOn();
  await app.signIn(isTakenOver ? full : basic);
  if (!isTakenOver) passOn();
  await authStore.profile.getUserData();
  authStore.logout();
  await authStore.shortcuts.checkIfPinExists(full.email);
  expect(authStore).toMatchObject({
    lastLogin: full.email,
    lastUserId: heir?.id,
    pinExists: false,
    isBiometricAllowed: false,
  });
});

test("a sign-in whose profile can't be read costs the last user nothing", async () => {
  await comeBack();
  app.backend.faults.add({ path: "/Users", status: 500 });
  const { isDoubtful } = await loginWith(basic.email, basic.password);
  expect(isDoubtful).toBe(false);
  expect(app.stores.authStore).toMatchObject({ token: "", lastLogin: full.email, pinExists: true });
});

test("what a guest was about to open waits through the first sign-in, what a registration collected doesn't", async () => {
  const { appStore, authStore } = app.stores;
  const route = { routeName: "Referrals" } as const;
  authStore.setGuestAccount(true);
  appStore.setDeeplinkForGuest(route);
  authStore.setUser({ password: "Spokojnie.2027", pesel: "90010112345" });
  await app.signIn(full);
  expect(appStore.deeplinkForGuest).toEqual(route);
  expect(authStore.isGuestAccount).toBe(false);
  expect(authStore.user).toMatchObject({ email: full.email, firstName: "Anna" });
  expect(JSON.stringify(authStore.user)).not.toMatch(/Spokojnie|90010112345/);
});

test("a phone whose key store fails lets its owner in all the same", async () => {
  jest.spyOn(keychain, "removePinEntry").mockRejectedValueOnce(new Error("Key store"));
  await app.signIn(full);
  expect(app.stores.authStore).toMatchObject({ lastLogin: full.email, pinExists: false });
});

test("messages for the patient come to the device on which they have signed in", async () => {
  await app.signIn(full);
  await waitFor(() => expect(app.requestsTo("/fcm/v1/deviceTokens")).toHaveLength(1));
});

test("consents that must be confirmed again come with the sign-in", async () => {
  const account = app.backend.data.accounts.find(({ profile }) => profile.email === full.email);
  Object.assign(account?.profile ?? {}, { confirmApprovalsAgain: true });
  await app.signIn(full);
  expect(app.stores.authStore.confirmApprovalsAgain).toBe(true);
  expect(app.stores.authStore.user?.consentTypes?.length).toBeGreaterThan(0);
});

describe("the quick ways in", () => {
  beforeEach(comeBack);

  const enterPin = async (pin: string) => {
    const [onSuccess, onWrongPin] = [jest.fn(), jest.fn()];
    await app.stores.authStore.signIn.loginByPin(pin, onSuccess, onWrongPin);
    return { onSuccess, onWrongPin };
  };

  test("a wrong PIN asks nobody, the right one opens the session", async () => {
    const wrong = await enterPin("1111");
    expect(wrong.onWrongPin).toHaveBeenCalledWith(true);
    expect(app.backend.requests.entries).toEqual([]);
    app.stores.authStore.setForgotPIN(true);
    const right = await enterPin(PIN);
    expect(right.onSuccess).toHaveBeenCalled();
    expect(app.stores.authStore.token).not.toBe("");
    expect(app.stores.authStore.forgotPIN).toBe(false);
    await app.stores.authStore.shortcuts.removePin();
    expect((await enterPin(PIN)).onWrongPin).toHaveBeenCalled();
  });

  test.each([
    ["an outage", { status: 503 }, translate("error.serviceUnavailable")],
    ["a server error", { status: 500 }, translate("error.serviceUnavailable")],
    ["a lost connection", { cut: true }, translate("error.somethingWentWrong")],
    ["a crowd", { status: 429 }, translate("error.somethingWentWrong")],
    ["a gateway's page", { status: 403, ...page }, translate("error.somethingWentWrong")],
    ["the page of a hotel's network", { status: 401, ...page }, translate("error.somethingWentWrong")],
  ])("%s leaves PIN and fingerprint alone", async (_, fault, alert) => {
    app.backend.faults.add({ path: "/auth/biometricLogin", ...fault });
    for (const enter of [() => enterPin(PIN), () => app.stores.authStore.signIn.createSignature()]) {
      await enter();
      expect(app.shownAlert()).toBe(alert);
      await app.pressAlertButton();
    }
    expect(app.stores.authStore).toMatchObject({ token: "", pinExists: true, isBiometricAllowed: true });
  });

  test("a refusal gives them up: the password form is next", async () => {
    const { authStore } = app.stores;
    app.backend.data.accounts.forEach((account) => {
      account.sessionEpoch += 1;
    });
    expect(authStore.initialRouteName).toBe("QuickLogin");
    await authStore.signIn.createSignature();
    expect(app.shownAlert()).toBe(translate("error.unauthorized"));
    await app.pressAlertButton();
    expect(authStore).toMatchObject({ pinExists: false, isBiometricAllowed: false, initialRouteName: "Login" });
  });

  const enterRefusedPin = () => {
    app.backend.faults.add({ path: "/auth/biometricLogin", status: 401, times: 1 });
    return enterPin(PIN);
  };

  test.each<[string, string, () => unknown, () => unknown]>([
    ["somebody else's password", "/auth/login", () => loginWith(basic.email, basic.password), () => enterPin(PIN)],
    ["a PIN that is refused", "/auth/biometricLogin", enterRefusedPin, () => app.signIn()],
  ])("a late answer to %s changes nothing for whoever is inside by then", async (_, path, attempt, enter) => {
    const letGo = app.holdAnswers(path);
    attempt();
    await waitFor(() => expect(app.requestsTo(path)).toHaveLength(1));
    await enter();
    await letGo();
    expect(app.shownAlert()).toBeUndefined();
    expect(app.stores.authStore).toMatchObject({ isInside: true, lastLogin: full.email, pinExists: true });
  });

  test("the first screen follows what the device can do", async () => {
    const { authStore } = app.stores;
    await authStore.shortcuts.checkIfSensorAvailable();
    expect(authStore).toMatchObject({ areSignInShortcutsKnown: true, initialRouteName: "BiometricLogin" });
    jest.mocked(getBiometricSensor).mockResolvedValueOnce({ available: false });
    await authStore.shortcuts.checkIfSensorAvailable();
    expect(authStore.initialRouteName).toBe("QuickLogin");
  });
});

test("whoever signs in by PIN isn't mixed up with a registration that was broken off on the device", async () => {
  const { authStore } = app.stores;
  await app.signIn(full);
  await authStore.shortcuts.savePin("2580");
  authStore.logout();
  authStore.setUser({ firstName: "Obcy", pesel: "90010112345", password: "Haslo123!" });
  await authStore.signIn.loginByPin("2580");
  expect(authStore.user).toEqual({ id: authStore.lastUserId, email: full.email });
});

test.each([
  ["none", "", false],
  ["one without an end", `a.${btoa("{}")}.c`, false],
  ["half a minute", 30, false],
  ["a second more", 31, true],
  ["a header with a second more", 31, true, "Bearer "],
])("a session is good for a request while its token lasts: %s", (_, token, isValid, prefix = "") => {
  jest.useFakeTimers({ now: 1_800_000_000_000 });
  const text = typeof token === "string" ? token : `a.${btoa(JSON.stringify({ exp: 1_800_000_000 + token }))}.c`;
  expect(app.stores.authStore.isTokenValid(prefix + text)).toBe(isValid);
  jest.useRealTimers();
});

test.each([
  ["three minutes slow", 180],
  ["20 minutes fast", -1200],
])("a phone that is %s knows by the backend's clock when a token has run out", async (_, backendIsAheadBy) => {
  await app.signIn(full);
  const { signIn, isTokenValid, refreshToken } = app.stores.authStore;
  const issue = (lifetime: number) => {
    const iat = Math.floor(Date.now() / 1000) + backendIsAheadBy;
    return `a.${btoa(JSON.stringify({ iat, exp: iat + lifetime }))}.c`;
  };
  const renewed = { accessToken: issue(900), refreshToken };
  app.backend.faults.add({ path: "/auth/refresh", body: renewed, times: 1 });
  await signIn.updateToken(refreshToken);
  expect([issue(60), issue(-60)].map((token) => isTokenValid(token))).toEqual([true, false]);
  // The rest of the tests goes by one clock again.
  await signIn.updateToken(refreshToken);
});

test("a renewal that fails keeps the session, one that comes too late doesn't bring it back", async () => {
  const { authStore } = app.stores;
  await app.signIn(full);
  const { token, refreshToken } = authStore;
  app.backend.faults.add({ path: "/auth/refresh", status: 401, times: 1 });
  expect(await authStore.signIn.updateToken(refreshToken)).toBe("");
  expect(authStore.token).toBe(token);
  expect(await authStore.signIn.updateToken(refreshToken)).toBe(authStore.token);
  expect(authStore.refreshToken).not.toBe(refreshToken);

  const late = authStore.signIn.updateToken(authStore.refreshToken);
  authStore.logout();
  expect(await late).toBe("");
  expect(authStore.token).toBe("");
});

test.each([
  ["goes on with the same person's newer one", full, 900, true],
  ["renews the same person's newer one", full, 1, true],
  ["isn't let into somebody else's", basic, 900, false],
])("a tab whose session has run out %s, which another tab has begun", async (_, { email }, lifetime, isSignedIn) => {
  const { authStore } = app.stores;
  await app.signIn(full);
  const account = app.backend.data.accounts.find(({ profile }) => profile.email === email);
  if (!account) throw new Error(`No account ${email}`);
  authStore.updateUserAccount("old", "old");
  app.backend.tokens.lifetimes.access = lifetime;
  const [token, refreshToken] = (["access", "refresh"] as const).map((kind) => app.backend.tokens.issue(kind, account));
  app.backend.tokens.lifetimes.access = 900;
  const kept = { token, refreshToken, knownSignOut: authStore.knownSignOut, lastUserId: account.profile.id };
  await protectedStorage.setItem("authStorePersist", JSON.stringify(kept));
  await Promise.race([authStore.profile.getUserData(), when(() => authStore.token === "")]);
  expect(authStore.token !== "").toBe(isSignedIn);
});
