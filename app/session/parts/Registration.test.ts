import { translate } from "app/core/translate";
import { logEvent } from "app/platform/analytics";
import { getActivationAddress } from "app/session/getActivationAddress";
import { startSessionTests } from "app/session/testing";
import { demoAccounts } from "backend/data/demoAccounts";
import { makePesel } from "backend/data/identityNumbers";
import { patientsOnFile } from "backend/data/patientFiles";

jest.mock("app/platform/analytics", () => ({ logEvent: jest.fn() }));

const person = {
  firstName: "Łucja",
  lastName: "Żak",
  email: "lucja@example.com",
  phone: "700800900",
  password: "Spokojnie.2027",
  pesel: makePesel(new Date("1990-05-06"), 1234),
  consentTypes: [{ id: 1, agree: true }],
};

const app = startSessionTests();

const register = async (data: Partial<typeof person> = {}) => {
  const [onSuccess, onConflict] = [jest.fn(), jest.fn()];
  app.stores.authStore.setUser({ ...person, ...data });
  await app.stores.authStore.registration.registerNewUser(onSuccess, onConflict);
  return { onSuccess, onConflict };
};

const mailedPath = () => {
  const [link] = app.backend.mailbox.mails.at(-1)?.links ?? [];
  return link.replace(app.backend.address, "");
};

test("a new account signs in only after its mailed link was followed", async () => {
  const { authStore } = app.stores;
  await app.signIn();
  await authStore.shortcuts.savePin("2580");
  authStore.setIsBiometricAllowed(true);
  authStore.logout();

  const { onSuccess } = await register();
  expect(onSuccess).toHaveBeenCalled();
  expect(authStore).toMatchObject({ pinExists: false, isBiometricAllowed: false, lastLogin: demoAccounts.full.email });
  await expect(app.signIn(person)).rejects.toThrow(translate("error.inactiveAccountPrompt"));

  await authStore.registration.activateAccountWithLink("/verify?token=forged");
  expect(app.stores.modalStore.alertModal?.description).toBe(translate("error.accountNotActivated"));
  await authStore.registration.activateAccountWithLink(mailedPath());
  expect(app.shownAlert()).toBe(translate("auth.activationSuccessful"));
  await app.signIn(person);
});

test("whoever has signed in before an account was made for somebody else keeps their PIN", async () => {
  const { authStore } = app.stores;
  const letGo = app.holdAnswers("/Accounts");
  const registration = register();
  await app.signIn();
  await authStore.shortcuts.savePin("2580");
  await letGo();
  await registration;
  expect(authStore).toMatchObject({ pinExists: true, registerUserId: 0 });
  expect(app.shownAlert()).toBeUndefined();
});

test("a patient with a file is sent to the login node, any other refusal is told", async () => {
  const [{ pesel }] = patientsOnFile;
  const known = await register({ pesel });
  expect(known.onConflict).toHaveBeenCalledWith({ ...person, pesel }, expect.stringContaining("kartotekę"));
  expect(app.shownAlert()).toBeUndefined();

  const taken = await register({ email: demoAccounts.full.email });
  expect(app.shownAlert()).toContain("adres e-mail jest już zajęty");
  expect(taken.onConflict).not.toHaveBeenCalled();
  expect([known, taken].flatMap(({ onSuccess }) => onSuccess.mock.calls)).toEqual([]);
});

test.each([
  ["doesn't tell of the new account", { status: 200, body: {} }],
  ["gets lost", { cut: true, afterwards: true }],
])("an answer that %s is no success, and the patient is asked to look for the mail first", async (_, fault) => {
  app.backend.faults.add({ path: "/Accounts", ...fault });
  const { onSuccess } = await register();
  expect(app.stores.modalStore.alertModal?.description).toContain("Zajrzyj najpierw do swojej skrzynki mailowej");
  expect(onSuccess).not.toHaveBeenCalled();
  expect(logEvent).toHaveBeenLastCalledWith("auth_create_account_fail", expect.anything());
});

test.each([
  ["/verify?token=1", "https://portal.example:8443/verify?token=1"],
  ["@stranger.example/verify", null],
  [".stranger.example/verify", null],
  ["1/verify", null],
])("the link %s leads to no other host", (path, address) =>
  expect(getActivationAddress("https://portal.example:8443", path)).toBe(address),
);

test.each([
  ["a maintenance page with the status", 200, "<html><h1>Przerwa techniczna</h1></html>"],
  ["a page that says the opposite, with the status", 200, "<html><h1>Konto nie zostało aktywowane</h1></html>"],
  ["nothing, with the status", 200, ""],
  ["a refusal with the status", 401, "<html><h1>Link wygasł</h1></html>"],
])("%s %i is no activation", async (_, status, body) => {
  app.backend.faults.add({ path: "/verify", status, body, contentType: "text/html" });
  await app.stores.authStore.registration.activateAccountWithLink("/verify?token=1");
  expect(app.stores.modalStore.alertModal?.description).toBe(translate("error.accountNotActivated"));
});

test("an activation carries no session, and a refused one ends none", async () => {
  const { authStore } = app.stores;
  await app.signIn();
  const { token } = authStore;
  app.backend.faults.add({ path: "/verify", status: 401 });
  await authStore.registration.activateAccountWithLink("/verify?token=1");
  expect(app.requestsTo("/verify")[0].headers.authorization).toBeUndefined();
  expect(authStore.token).toBe(token);
});

test("a link that couldn't be mailed isn't called sent", async () => {
  const { passwords, registration } = app.stores.authStore;
  app.backend.faults.add({ path: "/Accounts", status: 400, body: { message: "Nie ma takiego konta" } });
  expect([await registration.sendRegisterLinkAgain(7), await passwords.sendPasswordResetEmail()]).toEqual([
    false,
    false,
  ]);
});

test.each([
  ["an error status without an error in the body", { status: 400, body: { message: "Link wygasł" } }, "Link wygasł"],
  ["an error in the body alone", { status: 200, body: { message: "Nie", error: true } }, "Nie"],
  ["words in other text", { status: 500, body: 'Error: {"message":"Link wygasł"}' }, "Link wygasł"],
])("a password reset refused by %s keeps the form", async (_, fault, alert) => {
  app.backend.faults.add({ path: "/Password", ...fault });
  const onSuccess = jest.fn();
  const { email, password } = person;
  const newPassword = { email, password, password_confirmation: password };
  await app.stores.authStore.passwords.resetPassword(newPassword, onSuccess);
  expect(app.shownAlert()).toBe(alert);
  await app.pressAlertButton();
  expect(onSuccess).not.toHaveBeenCalled();
});

test.each([
  ["a lost answer", { cut: true }],
  ["an empty one", { status: 200 }],
])("after %s nobody says that the new password holds, or doesn't", async (_, fault) => {
  app.backend.faults.add({ path: "/Password", ...fault });
  const { email, password } = person;
  await app.stores.authStore.passwords.resetPassword({ email, password, password_confirmation: password });
  expect(app.stores.modalStore.alertModal?.description).toBe(translate("auth.passwordResetUnconfirmed"));
});

test("a new password whose answer got lost is found out, if not at once then at the next try", async () => {
  const { email } = demoAccounts.full;
  app.stores.authStore.setUser({ email });
  await app.stores.authStore.passwords.sendPasswordResetEmail();
  const resetToken = new URL(mailedPath(), app.backend.address).searchParams.get("resetToken") ?? "";
  const onSuccess = jest.fn();
  const reset = async () => {
    const password = "Spokojnie.2029";
    const newPassword = { email, password, password_confirmation: password, resetToken };
    await app.stores.authStore.passwords.resetPassword(newPassword, onSuccess);
    await app.pressAlertButton();
  };
  app.backend.faults.add({ path: "/Password", cut: true, afterwards: true, times: 1 });
  app.backend.faults.add({ path: "/auth/login", cut: true, times: 1 });
  await reset();
  expect(onSuccess).not.toHaveBeenCalled();
  await reset();
  expect(onSuccess).toHaveBeenCalled();
});
