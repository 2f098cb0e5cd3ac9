import { randomUUID } from "node:crypto";
import { deployment } from "../../app/core/config/deployment.ts";
import { findByEmail, findById } from "../data/findAccounts.ts";
import { isPasswordSafe, UNSAFE_PASSWORD } from "../data/passwordRules.ts";
import { patientsOnFile } from "../data/patientFiles.ts";
import { html, json, nothing, redirect } from "../http/answers.ts";
import { integerText, optional, phoneNumber, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { openCall } from "../http/route.ts";
import { page } from "../pages/page.ts";
import { mailActivation, objections, register, registrationData } from "./registration.ts";
import { endSessions } from "./session.ts";

const RESET_LIFETIME = 60 * 60 * 1000;

/** Creation, activation and forgotten passwords: all that happens before anybody is signed in. */
export const accountCalls = [
  openCall("POST", "/Accounts/Phone", ({ backend, body }) => {
    const message = objections.phone(backend, body({ phone: phoneNumber }).phone);
    return message ? json(409, { message }) : {};
  }),

  openCall("POST", "/Accounts/Pesel", ({ backend, body }) => {
    const message = objections.pesel(backend, body({ pesel: text }).pesel);
    return message ? json(409, { message }) : {};
  }),

  openCall("POST", "/Accounts/Email", ({ backend, body }) => {
    const message = objections.email(backend, body({ email: text }).email);
    return message ? json(409, { message }) : {};
  }),

  openCall("POST", "/Accounts", ({ backend, body, origin }) => {
    const given = body(registrationData);
    if (patientsOnFile.some(({ pesel }) => pesel === given.pesel)) {
      // The only conflict that the person can settle: by proving who they are.
      throw new Refusal(409, "Masz już u nas kartotekę. Potwierdź tożsamość, aby połączyć ją z nowym kontem.");
    }
    return { results: { id: register(backend, given, origin).profile.id } };
  }),

  openCall("PATCH", "/Accounts", ({ backend, query, origin }) => {
    const account = findById(backend.data, query({ id: integerText }).id);
    if (!account || account.isActive) throw new Refusal(404, "Nie ma konta, które czeka na aktywację.");
    mailActivation(backend, account, origin);
    return nothing();
  }),

  openCall("GET", "/verify", ({ backend, query, origin }) => {
    const activation = backend.data.activations.get(query({ token: text }).token);
    const account = activation && findById(backend.data, activation.accountId);
    if (!account) {
      return html(
        page("Konto nie zostało aktywowane", "<p>Link jest nieprawidłowy. Poproś o nowy w aplikacji.</p>"),
        404,
      );
    }
    account.isActive = true;
    const signIn = `<p><a class="button" href="${activation.appAddress}/">Zaloguj się</a></p>`;
    return html(
      page(
        deployment.activatedAccountNotices[0],
        `<p>Możesz się już zalogować.</p>${activation.appAddress && !origin ? signIn : ""}`,
      ),
    );
  }),

  openCall("OPTIONS", "/Accounts", ({ backend, query, origin }) => {
    const { data, address, mailbox } = backend;
    const account = findByEmail(data, query({ email: text }).email);
    if (!account) throw new Refusal(404, "Nie znaleźliśmy konta z tym adresem e-mail.");
    const resetToken = randomUUID();
    // Somebody who never activated the account does so with the same link.
    const verifyToken = account.isActive ? "" : randomUUID();
    data.passwordResets.set(resetToken, {
      accountId: account.profile.id,
      verifyToken,
      appAddress: origin,
      expiresAt: Date.now() + RESET_LIFETIME,
    });
    const link = `${address}/changePassword?resetToken=${resetToken}${verifyToken && `&verifyToken=${verifyToken}`}`;
    mailbox.send({
      channel: "email",
      kind: "passwordReset",
      to: account.profile.email,
      subject: "Ustaw nowe hasło",
      text: `Dzień dobry!\nAby ustawić nowe hasło, otwórz w ciągu godziny ten link:\n${link}`,
    });
    return nothing();
  }),

  /** The mailed link opened in a browser; on a phone the app takes it before it gets here. */
  openCall("GET", "/changePassword", ({ backend, query }) => {
    const { resetToken, verifyToken } = query({ resetToken: text, verifyToken: optional(text) });
    const appAddress = backend.data.passwordResets.get(resetToken)?.appAddress;
    if (!appAddress) return html(page("Ustaw nowe hasło", "<p>Otwórz ten link na telefonie z aplikacją ZEL.</p>"));
    const tokens = new URLSearchParams({ resetToken, ...(verifyToken && { verifyToken }) });
    return redirect(`${appAddress}/changePassword?${tokens}`);
  }),

  openCall("POST", "/Password", ({ backend, body }) => {
    const { data } = backend;
    const given = body({
      email: text,
      password: text,
      password_confirmation: text,
      resetToken: text,
      verifyToken: optional(text),
    });
    const refuse = (message: string) => new Refusal(400, { message, error: true });
    const reset = data.passwordResets.get(given.resetToken);
    const account = findByEmail(data, given.email);
    if (!reset || reset.expiresAt < Date.now()) throw refuse("Link wygasł. Poproś o nowy na ekranie logowania.");
    if (account?.profile.id !== reset.accountId) throw refuse("Podaj adres e-mail, na który przyszedł ten link.");
    if (given.password !== given.password_confirmation) throw refuse("Hasła nie są takie same.");
    if (!isPasswordSafe(given.password)) throw refuse(UNSAFE_PASSWORD);
    data.passwordResets.delete(given.resetToken);
    account.password = given.password;
    if (reset.verifyToken && reset.verifyToken === given.verifyToken) account.isActive = true;
    endSessions(account);
    return { message: "Hasło zostało zmienione. Możesz się zalogować." };
  }),
];
