import { act, fireEvent, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { SettingsAccountValidationScreen } from "app/account/settings/SettingsAccountValidationScreen";
import { SettingsHomeScreen } from "app/account/settings/SettingsHomeScreen";
import { goBack, navigate } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { nothing, prepareStack, shownRoute } from "app/core/navigation/testing";
import { readPinEntry } from "app/platform/keychain";
import { forgetProfile, startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const renderStack = prepareStack({
  BottomTabs: nothing,
  SettingsHome: { screen: SettingsHomeScreen },
  SettingsTerms: nothing,
  SettingsAuthorizedPersons: nothing,
  SettingsLinkedAccounts: nothing,
  SettingsAccountValidation: { screen: SettingsAccountValidationScreen },
  WebviewWkScreen: nothing,
  FacilitiesAndContact: nothing,
});

const app = startSessionTests();

const open = async (account: { email: string; password: string }, params?: RouteParams["SettingsHome"]) => {
  await app.signIn(account);
  // Whoever acts for a child still has settings, and an account to delete, of their own.
  const [child] = app.stores.accountStore.subAccounts;
  if (child) app.stores.accountStore.chooseAccount(child);
  app.backend.requests.clear();
  await renderStack();
  await act(async () => navigate("SettingsHome", params));
};
const press = (name: RegExp) => fireEvent.press(screen.getByRole("button", { name }));

test.each([
  ["a full account opens the list", demoAccounts.full, undefined, "SettingsAuthorizedPersons"],
  [
    "a basic one is told what it takes",
    demoAccounts.basic,
    "Ta operacja wymaga potwierdzenia tożsamości.",
    "SettingsHome",
  ],
])("authorised persons, by a press or by a message: %s", async (_, account, alert, route) => {
  await open(account, { section: "authorizedPersons" });
  await waitFor(() => expect([app.shownAlert(), shownRoute()]).toEqual([alert, route]));
  app.stores.modalStore.setVisibleModal(false);
  await act(async () => navigate("SettingsHome"));
  await forgetProfile(app.stores.authStore);
  await press(/^Osoby upoważnione/);
  await waitFor(() => expect([app.shownAlert(), shownRoute()]).toEqual([alert, route]));
  if (!alert) return;
  await act(async () => app.pressAlertButton());
  expect(shownRoute()).toBe("SettingsAccountValidation");
});

test.each([
  ["full", "Rozszerzone", "SettingsLinkedAccounts"],
  ["basic", /^Podstawowe/, "SettingsHome"],
] as const)("a %s account is called so, and opens the family's as far as allowed", async (account, name, route) => {
  await open(demoAccounts[account]);
  expect(screen.getByText(name)).toBeOnTheScreen();
  await press(/^Powiązane konta/);
  expect(shownRoute()).toBe(route);
});

test("each way to prove who one is leads there", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  await renderStack("SettingsAccountValidation");
  await press(/^Przejdź na/);
  expect(openURL).toHaveBeenCalledWith("https://wyniki.zel.test");
  for (const [name, route] of [
    [/^Zaloguj się przez/, "WebviewWkScreen"],
    [/^Znajdź najbliższą/, "FacilitiesAndContact"],
  ] as const) {
    await press(name);
    expect(shownRoute()).toBe(route);
    await act(async () => goBack());
  }
});

test("whom the login node can't know isn't sent there in vain", async () => {
  await open(demoAccounts.basic);
  app.stores.authStore.setUser({ pesel: undefined });
  await act(async () => navigate("SettingsAccountValidation"));
  await press(/^Zaloguj się przez/);
  expect([shownRoute(), app.shownAlert()]).toEqual([
    "SettingsAccountValidation",
    expect.stringMatching(/^Na koncie brakuje .* w recepcji/),
  ]);
});

test("consents are shown as the backend has them now, to whoever still waits for them", async () => {
  await open(demoAccounts.full);
  const { profile } = app.backend.data.accounts[0];
  const agreed = () => app.stores.authStore.user?.consentTypes?.filter(({ agree }) => agree).map(({ id }) => id);
  expect(agreed()).toEqual([1, 3]);
  profile.consentTypes = profile.consentTypes.map(({ id }) => ({ id, agree: id === 2 }));
  app.backend.faults.add({ path: "/Users", delayMs: 200 });
  await press(/^Zgody/);
  await press(/^Zgody/);
  await waitFor(() => expect(shownRoute()).toBe("SettingsTerms"));
  expect([agreed(), app.requestsTo("/Users").length]).toEqual([[2], 1]);

  profile.consentTypes = [];
  await act(async () => goBack());
  await press(/^Zgody/);
  await act(async () => goBack());
  await waitFor(() => expect(agreed()).toEqual([]));
  expect(shownRoute()).toBe("BottomTabs");
});

test("only an account that the backend has deleted takes its traces on the device with it", async () => {
  const { authStore } = app.stores;
  const { email } = demoAccounts.full;
  await open(demoAccounts.full);
  await authStore.shortcuts.savePin("2580");
  authStore.setIsBiometricAllowed(true);
  const remove = async (answer: number) => {
    await fireEvent.press(screen.getByText("Usuń konto"));
    await act(async () => app.pressAlertButton(answer));
  };
  await remove(0);
  expect([app.shownAlert(), app.requestsTo("/Users")]).toEqual([undefined, []]);

  app.backend.faults.add({ method: "DELETE", path: "/Users", status: 500, times: 1 });
  await remove(1);
  await waitFor(() => expect(app.shownAlert()).toBe("Ups, coś poszło nie tak..."));
  expect(authStore).toMatchObject({ lastLogin: email, pinExists: true, isBiometricAllowed: true });
  expect(authStore.token).not.toBe("");

  await remove(1);
  await waitFor(() => expect(authStore.token).toBe(""));
  expect(authStore).toMatchObject({ lastLogin: "", pinExists: false, isBiometricAllowed: false, biometricToken: "" });
  expect(await readPinEntry(email)).toBeFalsy();
  expect(app.backend.data.accounts.map(({ profile }) => profile.email)).not.toContain(email);
});
