import { act, render, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";
import { fill, press, shownRoute } from "app/core/navigation/testing";
import { AppNavigator } from "app/navigation/AppNavigator";
import { InsideNavigator } from "app/navigation/InsideNavigator";
import { startSessionTests } from "app/session/testing";
import { endSessions } from "backend/calls/session";
import { demoAccounts } from "backend/data/demoAccounts";

const app = startSessionTests();
const { appStore, authStore, modalStore } = app.stores;

const newPassword = {
  email: demoAccounts.full.email,
  password: "Spokojnie.2029",
  password_confirmation: "Spokojnie.2029",
  resetToken: "unknown",
};

/** The device still keeps a session that the backend has ended. */
const keepOverSession = async () => {
  app.backend.tokens.lifetimes.access = 5;
  await app.signIn();
  endSessions(app.backend.data.accounts[0]);
};
const untilOut = () => waitFor(() => expect(authStore.isInside).toBe(false));

const openWithLink = async (url = "") => {
  await authStore.shortcuts.checkIfSensorAvailable();
  authStore.setIsOnboardingDone(true);
  await render(<AppNavigator InsideNavigator={InsideNavigator} onStateChange={() => {}} />);
  const [, follow] = jest.mocked(Linking.addEventListener).mock.calls.at(-1) ?? [];
  await act(async () => follow?.({ url }));
};

test("an app that is too old says so whatever becomes of its first calls", async () => {
  await keepOverSession();
  app.backend.faults.add({ path: "/CheckVersion", body: { forceUpdate: true } });
  appStore.appDidMount();
  await waitFor(() => expect(appStore.forceUpdate).toBe(true));
  appStore.appWillUnmount();
});

test("whoever can't sign in sets a new password by the link of a mail, though the session ends meanwhile", async () => {
  const { email } = demoAccounts.full;
  authStore.setUser({ email });
  await authStore.passwords.sendPasswordResetEmail();
  await keepOverSession();
  const endSession = app.holdAnswers("/auth/refresh");
  const changePassword = app.holdAnswers("/Password");
  await openWithLink(app.backend.mailbox.mails.at(-1)?.links[0]);
  await fill("Adres email", email);
  for (const name of ["Nowe hasło", "Powtórz nowe hasło"]) await fill(name, "Spokojnie.2029");
  await press("Zresetuj hasło");
  await act(endSession);
  await untilOut();
  expect(shownRoute()).toBe("ResetPassword");
  await act(changePassword);
  await waitFor(() => expect(app.shownAlert()).toContain("Hasło zostało zmienione"));
  expect(shownRoute()).toBe("Login");
});

test.each([
  ["after", "/verify"],
  ["before", "/auth/refresh"],
])("what has come of an activation %s the sign-out is told", async (_, late) => {
  await keepOverSession();
  app.backend.faults.add({ path: late, delayMs: 300 });
  await openWithLink(`${app.backend.address}/verify?token=unknown`);
  await untilOut();
  await waitFor(() => expect(modalStore).toMatchObject({ isVisibleModal: true, alertModal: { title: "Błąd" } }));
});

test.each([
  ["a new password", "/Password", () => authStore.passwords.resetPassword(newPassword)],
  ["an activation", "/verify", () => authStore.registration.activateAccountWithLink("/verify?token=unknown")],
])("nobody reads what has come of %s that the last person on the device has asked for", async (_, path, ask) => {
  await app.signIn();
  const letGo = app.holdAnswers(path);
  const asked = ask();
  authStore.logout(true);
  await app.signIn(demoAccounts.basic);
  await letGo();
  await asked;
  expect(app.shownAlert()).toBeUndefined();
});

test.each([
  ["stays in the form though the session is found to be over", () => {}, "Spokojnie."],
  ["is gone once the patient signs out", () => authStore.logout(), ""],
])("a half-typed new password %s", async (_, signOut, kept) => {
  await keepOverSession();
  const letGo = app.holdAnswers("/auth/refresh");
  await openWithLink(`${app.backend.address}/changePassword?resetToken=mailed`);
  await fill("Nowe hasło", "Spokojnie.");
  await act(async () => signOut());
  await act(letGo);
  await untilOut();
  expect(await screen.findByLabelText("Nowe hasło")).toHaveDisplayValue(kept);
});

test.each([
  ["not told to try again later", demoAccounts.full.email, false],
  ["not taken for deleted because the address was changed elsewhere", "anna.nowa@example.com", false],
  ["neither are they if the answer gets lost, too", "anna.nowa@example.com", true],
])("whoever deletes their account in a session that is over is signed out, and %s", async (_, email, cut) => {
  await app.signIn();
  const [account] = app.backend.data.accounts;
  account.profile.email = email;
  endSessions(account);
  app.backend.faults.add({ method: "DELETE", path: "/Users", cut });
  authStore.profile.deleteAccount();
  await untilOut();
  expect(authStore).toMatchObject({ shouldSecurelyLogOut: true, lastLogin: demoAccounts.full.email });
  expect(app.shownAlert()).toBeUndefined();
});

test("nor is a deletion told as failed that is refused once the session has ended", async () => {
  await app.signIn();
  endSessions(app.backend.data.accounts[0]);
  const letGo = app.holdAnswers("/Users", 1);
  const deletion = authStore.profile.deleteAccount();
  await waitFor(() => expect(app.requestsTo("/Users").at(-1)?.method).toBe("DELETE"));
  authStore.profile.getUserData();
  await untilOut();
  await letGo();
  await deletion;
  expect(app.shownAlert()).toBeUndefined();
});

test.each([
  ["nobody else", undefined, { lastLogin: "", pinExists: false }, "Konto zostało usunięte"],
  ["somebody else", demoAccounts.basic, { lastLogin: demoAccounts.basic.email, pinExists: true }, undefined],
])("a deletion that ends after the session leaves nothing of the patient when %s has signed in", async (...row) => {
  const [, next, kept, alert] = row;
  await app.signIn();
  await authStore.shortcuts.savePin("2580");
  const letGo = app.holdAnswers("/Users", 1);
  const deletion = authStore.profile.deleteAccount();
  await waitFor(() => expect(app.backend.data.accounts[0].profile.email).not.toBe(demoAccounts.full.email));
  authStore.profile.getUserData();
  await untilOut();
  if (next) {
    await app.signIn(next);
    await authStore.shortcuts.savePin("1379");
  }
  await letGo();
  await deletion;
  expect(authStore).toMatchObject(kept);
  expect(app.shownAlert()).toBe(alert);
});
