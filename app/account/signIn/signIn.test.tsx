import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { SettingsAuthScreen } from "app/account/signIn/SettingsAuthScreen";
import { SettingsChangePasswordScreen } from "app/account/signIn/SettingsChangePasswordScreen";
import { SettingsSetPinScreen } from "app/account/signIn/SettingsSetPinScreen";
import { navigationRef } from "app/core/navigation/navigationService";
import { nothing, prepareStack } from "app/core/navigation/testing";
import { confirmBiometrics } from "app/platform/biometrics";
import { readPinEntry, removePinEntry, savePinEntry } from "app/platform/keychain";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

jest.mock("app/platform/biometrics", () => ({ confirmBiometrics: jest.fn() }));
jest.mock("app/platform/keychain", () => {
  const keychain = jest.requireActual("app/platform/keychain");
  const { removePinEntry, savePinEntry } = keychain;
  return { ...keychain, removePinEntry: jest.fn(removePinEntry), savePinEntry: jest.fn(savePinEntry) };
});

const renderStack = prepareStack({
  SettingsAuth: { screen: SettingsAuthScreen },
  SettingsChangePassword: { screen: SettingsChangePasswordScreen },
  SettingsSetPin: { screen: SettingsSetPinScreen },
  SettingsAccountValidation: nothing,
  BottomTabs: nothing,
});

const { email, password } = demoAccounts.full;

const app = startSessionTests();
beforeEach(() => app.signIn());

const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
const fill = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
const openRoutes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const isOn = (name: string) => screen.queryByRole("switch", { name, checked: true }) !== null;
const toggle = (name: string) => fireEvent.press(screen.getByRole("switch", { name }));

const typePin = async (pin: string, again = pin) => {
  await fill("Nadaj kod PIN", pin);
  await fill("Powtórz kod PIN", again);
  await press("Ustaw PIN");
};
/** The notice that something is done goes by itself, but a test needn't wait. */
const passNotice = async (text: string) => {
  const { modalStore } = app.stores;
  await waitFor(() => expect(modalStore.isVisibleNotice).toBe(true));
  expect(modalStore.notice).toEqual({ tx: text });
  await act(async () => modalStore.hideNotice());
};

const PIN_SWITCH = "Logowanie PIN-em";
const FINGER_SWITCH = "Dane biometryczne";

test("the PIN's switch is on exactly while a PIN opens the app", async () => {
  await renderStack();
  await toggle(PIN_SWITCH);
  await typePin("2580", "2581");
  expect(app.shownAlert()).toBe("PIN-y nie są takie same. Spróbuj ponownie.");
  jest.mocked(savePinEntry).mockRejectedValueOnce(new Error("locked"));
  await typePin("2580");
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  await typePin("2580");
  await passNotice("auth.setPINDone");
  expect(openRoutes()).toEqual(["SettingsAuth"]);
  expect([isOn(PIN_SWITCH), await readPinEntry(email)]).toEqual([true, "2580"]);

  jest.mocked(removePinEntry).mockRejectedValueOnce(new Error("locked"));
  await toggle(PIN_SWITCH);
  await waitFor(() => expect(isOn(PIN_SWITCH)).toBe(true));
  expect(app.shownAlert()).toBe("Ups, coś poszło nie tak...");

  await toggle(PIN_SWITCH);
  await waitFor(() => expect(app.shownAlert()).toBe("Wyłączono logowanie PIN-em"));
  expect([isOn(PIN_SWITCH), Boolean(await readPinEntry(email))]).toEqual([false, false]);
});

test.each([
  ["recognised", "success", true, undefined],
  ["put away", "dismissed", false, undefined],
  ["unknown to the phone", "error", false, "Brak zarejestrowanych danych biometrycznych"],
] as const)("a finger that is %s turns its switch accordingly", async (_, outcome, expected, alert) => {
  jest.mocked(confirmBiometrics).mockResolvedValueOnce(outcome);
  await renderStack();
  await toggle(FINGER_SWITCH);
  await waitFor(() => expect([isOn(FINGER_SWITCH), app.shownAlert()]).toEqual([expected, alert]));
  if (!expected) return;
  await toggle(FINGER_SWITCH);
  expect(isOn(FINGER_SWITCH)).toBe(false);
});

test.each([
  ["saves a new one", () => typePin("1379").then(() => passNotice("auth.setPINDone"))],
  ["goes on without one", () => press("Wróć")],
])("whoever has forgotten the PIN and %s comes home, with no way back", async (_, leave) => {
  app.stores.authStore.setForgotPIN(true);
  await renderStack("SettingsSetPin");
  await leave();
  await waitFor(() => expect(openRoutes()).toEqual(["BottomTabs"]));
  expect(app.stores.authStore.forgotPIN).toBe(false);
});

const changePassword = async (current: string, next: string) => {
  await fill("Aktualne hasło", current);
  await fill("Nowe hasło", next);
  await fill("Powtórz nowe hasło", next);
  await press("Ustaw hasło");
};

test("a password counts as changed only once the backend has taken it, whoever the patient acts for", async () => {
  const { accountStore } = app.stores;
  accountStore.chooseAccount(accountStore.subAccounts[0]);
  await renderStack();
  await press("Zmiana hasła");
  const sent = () => app.requestsTo("/Users").filter(({ method }) => method === "OPTIONS").length;
  await changePassword(password, password);
  await screen.findByText("Nowe hasło musi się różnić od obecnego");
  expect(sent()).toBe(0);

  await changePassword("Nieprawda.2027", "Spokojnie.2028");
  await waitFor(() => expect(app.shownAlert()).toMatch("Zmiana hasła nie powiodła się."));
  expect(app.stores.modalStore.isVisibleNotice).toBe(false);
  expect(screen.getByLabelText("Nowe hasło")).toHaveDisplayValue("");

  await changePassword(password, "Spokojnie.2028");
  await passNotice("auth.setPasswordDone");
  expect(openRoutes()).toEqual(["SettingsAuth"]);
  expect(app.backend.data.accounts[0].password).toBe("Spokojnie.2028");
});

test("a changed password is found out though the answer got lost", async () => {
  app.backend.faults.add({ method: "OPTIONS", path: "/Users", cut: true, afterwards: true, times: 1 });
  await renderStack("SettingsChangePassword");
  await changePassword(password, "Spokojnie.2028");
  await passNotice("auth.setPasswordDone");
});

test.each([
  ["an outage", { status: 503 }],
  ["a lost connection", { cut: true }],
])("after %s, nobody is told that the password is wrong or changed, or has to type it again", async (_, fault) => {
  app.backend.faults.add({ method: "OPTIONS", path: "/Users", ...fault, times: 1 });
  await renderStack("SettingsChangePassword");
  await changePassword(password, "Spokojnie.2028");
  await waitFor(() => expect(app.stores.modalStore.alertModal?.description).toMatch("Nie wiemy, czy hasło"));
  expect(app.stores.modalStore.isVisibleNotice).toBe(false);
  expect(screen.getByLabelText("Aktualne hasło")).toHaveDisplayValue(password);
});
