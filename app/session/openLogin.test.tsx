import { act, render, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { navigate } from "app/core/navigation/navigationService";
import type { RouteName } from "app/core/navigation/RouteParams";
import { fill, press, shownRoute } from "app/core/navigation/testing";
import { AppNavigator } from "app/navigation/AppNavigator";
import { InsideNavigator } from "app/navigation/InsideNavigator";
import { openLogin } from "app/session/openLogin";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startSessionTests();

test.each<[string, string, string, RouteName | undefined]>([
  ["the first start", "", "FirstLoginWhyZel", undefined],
  ["a registration begun at the first start", "", "RegisterName", "RegisterNavigator"],
  ["the PIN", "anna@example.com", "QuickLogin", undefined],
  ["a new password", "anna@example.com", "ForgotPassword", "ForgotPassword"],
])("the sign-in form opens from %s", async (_, lastLogin, shown, route) => {
  const { appStore, authStore } = app.stores;
  await authStore.shortcuts.checkIfSensorAvailable();
  authStore.setLastLogin(lastLogin);
  authStore.setPinExists(lastLogin !== "");
  await render(<AppNavigator InsideNavigator={InsideNavigator} onStateChange={() => {}} />);
  await waitFor(() => expect(appStore.appLoading).toBe(false));
  if (route) await act(async () => navigate(route));
  expect(shownRoute()).toBe(shown);
  await act(async () => openLogin(authStore));
  expect(shownRoute()).toBe("Login");
});

test("a guest sets a new password by the link of a mail, and comes to the sign-in form", async () => {
  const { authStore } = app.stores;
  const { email } = demoAccounts.full;
  await authStore.shortcuts.checkIfSensorAvailable();
  authStore.setUser({ email });
  await authStore.passwords.sendPasswordResetEmail();
  authStore.setGuestAccount(true);
  await render(<AppNavigator InsideNavigator={InsideNavigator} onStateChange={() => {}} />);
  const [url = ""] = app.backend.mailbox.mails.at(-1)?.links ?? [];
  const [, follow] = jest.mocked(Linking.addEventListener).mock.calls.at(-1) ?? [];
  await act(async () => follow?.({ url }));
  for (const name of ["Adres email", "Nowe hasło", "Powtórz nowe hasło"]) {
    await fill(name, name === "Adres email" ? email : "Spokojnie.2029");
  }
  await press("Zresetuj hasło");
  await waitFor(() => expect(app.shownAlert()).toContain("Hasło zostało zmienione"));
  // However the alert is closed, nothing leads back to the form, whose link is used up.
  await waitFor(() => expect(shownRoute()).toBe("Login"));
});
