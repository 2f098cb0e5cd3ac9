/*
 * Tests the sign-in screen on the test app: which address it offers, when it tells mistakes and
 * how often it sends. The tests share one app and its stores, so each first puts right what it
 * depends on.
 */
import { NavigationContainer } from "@react-navigation/native";
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { startTestApp } from "app/startTestApp";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startTestApp();

const draw = () => {
  // Loaded only when drawn. A static import would load the screen before startTestApp has run.
  const { LoginScreen } = require("app/session/login/LoginScreen");
  return render(
    <NavigationContainer>
      <LoginScreen />
    </NavigationContainer>,
  );
};

test.each([
  ["has just registered", { user: { email: "nowa@example.com" }, registerUserId: 7 }],
  ["has forgotten the PIN", { lastLogin: "nowa@example.com", pinExists: true }],
])("who %s finds their address in the form", async (_, known) => {
  // Were registerUserId 7 left over from the first row, getKnownLogin would answer by it in the
  // second and never come to the PIN.
  app.rootStore.resetStores();
  runInAction(() => Object.assign(app.stores.authStore, known));
  await draw();
  expect(screen.getByLabelText("Adres e-mail")).toHaveDisplayValue("nowa@example.com");
});

test("the form offers an address that has been registered since it was first shown, until somebody signs in", async () => {
  const { authStore } = app.stores;
  authStore.logout();
  const knows = (address: string) =>
    waitFor(() => expect(screen.getByLabelText("Adres e-mail")).toHaveDisplayValue(address));
  await draw();
  // The form is already there with an empty address, so this goes through the effect in
  // LoginScreen and not through the form's first value.
  await act(async () => {
    authStore.setUser({ email: "nowa@example.com" });
    authStore.setRegisterUserId(7);
  });
  await knows("nowa@example.com");
  await act(() => app.signIn());
  // With a PIN, getKnownLogin answers lastLogin, which now has to be the account just signed in
  // and not the address registered before.
  await act(async () => {
    await authStore.shortcuts.savePin("2580");
    authStore.logout();
  });
  await draw();
  await knows(demoAccounts.full.email);
  // The sign-in above would otherwise count among the attempts of the next test.
  app.backend.requests.clear();
});

test("the form says what it lacks, and is sent once", async () => {
  await draw();
  const write = (name: string, text: string) => fireEvent.changeText(screen.getByLabelText(name), text);
  const signIn = () => fireEvent.press(screen.getByRole("button", { name: "Zaloguj się" }));
  const attempts = () => app.requestsTo("/auth/login");

  await write("Adres e-mail", "anna");
  expect(screen.queryByText("Niepoprawny format e-mail")).toBeNull();
  await signIn();
  expect(screen.getByText("Niepoprawny format e-mail")).toBeTruthy();
  expect(screen.getByText("Hasło jest wymagane")).toBeTruthy();

  await write("Adres e-mail", ` ${demoAccounts.full.email} `);
  await write("Wprowadź hasło", demoAccounts.full.password);
  expect(screen.queryByText("Hasło jest wymagane")).toBeNull();
  // The keyboard's done key and the button start together. The first sets isSending, at which the
  // second returns without sending.
  await Promise.all([fireEvent(screen.getByLabelText("Wprowadź hasło"), "submitEditing"), signIn()]);
  await waitFor(() => expect(app.stores.authStore.token).not.toBe(""));
  // An array is matched by its length too, so a second request would fail here. The address must
  // also have lost the spaces typed around it.
  expect(attempts()).toMatchObject([{ body: { username: demoAccounts.full.email } }]);
});
