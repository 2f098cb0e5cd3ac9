/*
 * Tests the PIN screen inside the whole navigator: typing during a check is dropped, and a
 * forgotten PIN leads by way of the password to a new one. The stores are filled before the
 * render, so the navigator finds a PIN and a finished onboarding from the start.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { shownRoute } from "app/core/navigation/testing";
import { AppNavigator } from "app/navigation/AppNavigator";
import { InsideNavigator } from "app/navigation/InsideNavigator";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startSessionTests();

const open = async () => {
  const { authStore } = app.stores;
  authStore.setLastLogin(demoAccounts.full.email);
  await authStore.shortcuts.savePin("2580");
  await authStore.shortcuts.checkIfSensorAvailable();
  authStore.setIsOnboardingDone(true);
  await render(<AppNavigator InsideNavigator={InsideNavigator} onStateChange={() => {}} />);
};

test("nothing is typed into a PIN that is being checked", async () => {
  await open();
  const field = await screen.findByLabelText("Podaj PIN, aby zalogować się do aplikacji");
  await fireEvent.changeText(field, "1111");
  // The full PIN above has started a check, so this change is ignored. Once the mistake is told,
  // the same change goes through.
  await fireEvent.changeText(field, "111");
  expect(field).toHaveDisplayValue("1111");
  await screen.findByText(/Kod PIN jest nieprawidłowy/);
  await fireEvent.changeText(field, "111");
  expect(field).toHaveDisplayValue("111");
});

test("whoever has forgotten the PIN signs in with the password, and is asked for a new one", async () => {
  await open();
  await fireEvent.press(await screen.findByText("Nie pamiętam PIN-u"));
  expect(shownRoute()).toBe("Login");
  // That the PIN is forgotten was noted in the auth store when the link was pressed, not by this
  // sign-in.
  await act(() => app.signIn());
  await waitFor(() => expect(shownRoute()).toBe("SettingsSetPin"));
});
