import { randomUUID } from "node:crypto";
import type { Backend } from "../Backend.ts";
import { type Account, createAccount, createProfile } from "../data/accounts.ts";
import { consentTypes } from "../data/consents.ts";
import { findByEmail, findByPesel, findByPhone } from "../data/findAccounts.ts";
import { birthDateOfPesel, isPeselValid } from "../data/identityNumbers.ts";
import { isPasswordSafe, UNSAFE_PASSWORD } from "../data/passwordRules.ts";
import { patientsOnFile } from "../data/patientFiles.ts";
import { type Checked, filledText, flag, integer, listOf, phoneNumber, record, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";

export const registrationData = {
  firstName: filledText,
  lastName: filledText,
  email: filledText,
  phone: phoneNumber,
  pesel: text,
  password: text,
  consentTypes: listOf(record({ id: integer, agree: flag })),
};

export type RegistrationData = Checked<typeof registrationData>;

export const isAdult = (pesel: string) => {
  const birthday = birthDateOfPesel(pesel);
  birthday.setUTCFullYear(birthday.getUTCFullYear() + 18);
  return birthday.getTime() <= Date.now();
};

/** Each answers what speaks against the value, or nothing. */
export const objections = {
  pesel: ({ data }: Backend, pesel: string) => {
    if (!isPeselValid(pesel)) return "Numer PESEL jest nieprawidłowy.";
    return findByPesel(data, pesel) && "Ten numer PESEL ma już konto w Strefie Pacjenta. Zaloguj się.";
  },
  phone: ({ data }: Backend, phone: string) =>
    findByPhone(data, phone) && "Ten numer telefonu jest już przypisany do innego konta.",
  email: ({ data }: Backend, email: string) => {
    if (!/^\S+@\S+\.\S+$/.test(email.trim())) return "Niepoprawny format e-mail.";
    return findByEmail(data, email) && "Ten adres e-mail jest już zajęty. Zaloguj się lub podaj inny.";
  },
};

/** Creates the account and mails its activation link, or refuses with the reason. */
export const register = (backend: Backend, given: RegistrationData, appAddress: string): Account => {
  const { data } = backend;
  const objection =
    objections.pesel(backend, given.pesel) ??
    objections.phone(backend, given.phone) ??
    objections.email(backend, given.email) ??
    (isAdult(given.pesel) ? undefined : "Konto może założyć tylko osoba pełnoletnia.") ??
    (isPasswordSafe(given.password) ? undefined : UNSAFE_PASSWORD);
  if (objection) throw new Refusal(400, objection);

  const { password, ...person } = given;
  const account = createAccount(
    createProfile({
      ...person,
      id: patientsOnFile.find(({ pesel }) => pesel === person.pesel)?.id ?? data.nextId++,
      email: given.email.trim(),
      consentTypes: consentTypes.map(({ id }) => ({
        id,
        agree: given.consentTypes.some((consent) => consent.id === id && consent.agree),
      })),
    }),
    password,
    false,
  );
  data.accounts.push(account);
  mailActivation(backend, account, appAddress);
  return account;
};

export const mailActivation = ({ address, data, mailbox }: Backend, { profile }: Account, appAddress: string) => {
  const token = randomUUID();
  data.activations.set(token, { accountId: profile.id, appAddress });
  mailbox.send({
    channel: "email",
    kind: "activation",
    to: profile.email,
    subject: "Aktywuj konto w Strefie Pacjenta ZEL",
    text: `Dzień dobry, ${profile.firstName}!\nAby aktywować konto, otwórz ten link:\n${address}/verify?token=${token}`,
  });
};
