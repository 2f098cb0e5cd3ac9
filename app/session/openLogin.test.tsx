import { act, render, waitFor } from "@testing-library/react-native";
import { navigate, navigationRef } from "app/core/navigation/navigationService";
import type { RouteName } from "app/core/navigation/RouteParams";
import { AppNavigator } from "app/navigation/AppNavigator";
import { InsideNavigator } from "app/navigation/InsideNavigator";
import { openLogin } from "app/session/openLogin";
import { startSessionTests } from "app/session/testing";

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
  expect(navigationRef.getCurrentRoute()?.name).toBe(shown);
  await act(async () => openLogin());
  expect(navigationRef.getCurrentRoute()?.name).toBe("Login");
});
