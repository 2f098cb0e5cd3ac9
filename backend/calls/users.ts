import { type Account, createProfile, type Profile, type Territory } from "../data/accounts.ts";
import { consentTypes } from "../data/consents.ts";
import { findByEmail, findByPesel, findByPhone, profilesOf } from "../data/findAccounts.ts";
import { isPeselValid } from "../data/identityNumbers.ts";
import { isPasswordSafe, UNSAFE_PASSWORD } from "../data/passwordRules.ts";
import { nothing } from "../http/answers.ts";
import {
  anyRecord,
  type Check,
  filledText,
  flag,
  integer,
  integerText,
  listOf,
  oneOf,
  optional,
  phoneNumber,
  record,
  text,
} from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall } from "../http/route.ts";
import { isAdult } from "./registration.ts";

const NOBODY_AUTHORISED = { id: 3, name: "BRAK UPOWAŻNIENIA DO DOSTĘPU DO DOKUMENTACJI MEDYCZNEJ" };

const placeId: Check<string | number> = (value) => (typeof value === "number" ? integer(value) : text(value));
const place = record({ id: placeId, name: text });
const territory = record({
  voivodeship: place,
  county: place,
  municipality: place,
  city: place,
  street: record({ id: optional(placeId), name: text, local1: text, local2: text }),
  code: text,
});
const consentChoices = listOf(record({ id: integer, agree: flag }));

/** What nobody has noted of a patient isn't there. */
const withoutGaps = (given: object) => Object.fromEntries(Object.entries(given).filter(([, value]) => value !== ""));

const toTerritory = ({ street, code, ...places }: Territory) => ({
  ...Object.fromEntries(Object.entries(places).filter(([, place]) => place?.name)),
  ...withoutGaps({ code, street: street.local1 && street }),
});

const toUserRecord = (profile: Profile, children: Profile[] = []): Record<string, unknown> => ({
  ...withoutGaps(profile),
  territory: toTerritory(profile.territory),
  consentTypes: consentTypes.map((consent) => ({
    ...consent,
    // Left out for a consent that isn't given.
    agree: profile.consentTypes.some(({ id, agree }) => id === consent.id && agree) || undefined,
  })),
  linkedAccounts: children.map((child) => toUserRecord(child)),
});

/** The user's own profile or a child's; nobody else's can be reached. */
const ownProfile = (user: Account, id: number) => {
  const profile = profilesOf(user).find((candidate) => candidate.id === id);
  if (!profile) throw new Refusal(403, "To nie jest Twoje konto.");
  return profile;
};

export const userCalls = [
  patientCall("GET", "/Users", ({ user, query }) => {
    const profile = ownProfile(user, query({ id: integerText }).id);
    const children = profile === user.profile ? user.children : [];
    return { results: [toUserRecord(profile, children)], total: 1 };
  }),

  patientCall("PUT", "/Users", ({ backend, user, body }) => {
    const { id, ...changes } = body({
      id: integer,
      email: optional(filledText),
      phone: optional(phoneNumber),
      territory: optional(territory),
      consentTypes: optional(consentChoices),
      favoriteFacilityId: optional(integer),
    });
    const profile = ownProfile(user, id);
    const isTaken = (holder: Account | undefined) => holder !== undefined && holder !== user;
    if (changes.email && isTaken(findByEmail(backend.data, changes.email))) {
      throw new Refusal(409, "Ten adres e-mail jest już zajęty.");
    }
    if (changes.phone && isTaken(findByPhone(backend.data, changes.phone))) {
      throw new Refusal(409, "Ten numer telefonu jest już przypisany do innego konta.");
    }
    if (changes.consentTypes?.some((choice) => !consentTypes.some((consent) => consent.id === choice.id))) {
      throw new Refusal(400, { errors: { consentTypes: ["Nie ma takiej zgody."] } });
    }
    if (changes.consentTypes) profile.confirmApprovalsAgain = false;
    Object.assign(profile, Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined)));
    return nothing();
  }),

  patientCall("POST", "/Users", ({ backend, user, body }) => {
    const child = body({
      email: text,
      firstName: filledText,
      lastName: filledText,
      pesel: text,
      document: record({ type: text }),
      territory,
      consentTypes: consentChoices,
      subAccount: flag,
    });
    if (!isPeselValid(child.pesel)) throw new Refusal(400, "Numer PESEL jest nieprawidłowy.");
    if (isAdult(child.pesel)) throw new Refusal(400, "Konto dziecka jest dla osób, które nie mają jeszcze 18 lat.");
    if (findByPesel(backend.data, child.pesel)) {
      throw new Refusal(409, "Numer PESEL lub numer dokumentu są zajęte przez innego użytkownika");
    }
    const { phone, level, contracts } = user.profile;
    const profile = createProfile({ ...child, id: backend.data.nextId++, phone, level, contracts, subAccount: true });
    user.children.push(profile);
    return { id: profile.id };
  }),

  patientCall("DELETE", "/Users", ({ backend: { data }, user, query }) => {
    const profile = ownProfile(user, query({ id: integerText }).id);
    if (profile === user.profile) data.accounts = data.accounts.filter((account) => account !== user);
    else user.children = user.children.filter((child) => child !== profile);
    return nothing();
  }),

  patientCall("OPTIONS", "/Users", ({ user, query }) => {
    const given = query({ id: integerText, OldPassword: text, NewPassword: text });
    // Not 401: the app would take that for the end of the session.
    if (ownProfile(user, given.id) !== user.profile || given.OldPassword !== user.password) {
      throw new Refusal(400, "Obecne hasło jest nieprawidłowe.");
    }
    if (!isPasswordSafe(given.NewPassword)) throw new Refusal(400, UNSAFE_PASSWORD);
    user.password = given.NewPassword;
    return nothing();
  }),

  patientCall("POST", "/Users/Consents/LackOfAuthorizationForMedicalRecords", ({ user: { profile }, body }) => {
    const { checked } = body({ checked: flag });
    const others = profile.medicalApprovals.filter(({ id }) => id !== NOBODY_AUTHORISED.id);
    profile.medicalApprovals = [...others, { ...NOBODY_AUTHORISED, agree: checked }];
    return { success: true };
  }),

  patientCall("GET", "/UsersStorage", ({ user, query }) => {
    ownProfile(user, query({ id: integerText }).id);
    if (!user.storage) throw new Refusal(404, "Nic tu jeszcze nie zapisano.");
    return { jsonData: user.storage };
  }),

  patientCall("POST", "/UsersStorage", ({ user, body }) => {
    const { id, jsonData } = body({ id: integer, jsonData: anyRecord });
    ownProfile(user, id);
    user.storage = jsonData;
    return nothing();
  }),

  patientCall("POST", "/UserAppRating", ({ user: { profile }, body }) => {
    const { platform, hasRatedApp } = body({ platform: oneOf("android", "ios"), hasRatedApp: flag });
    profile.appRatingInfo = profile.appRatingInfo.map((info) =>
      info.platform === platform
        ? {
            platform,
            hasRatedApp,
            hasEverRatedApp: info.hasEverRatedApp || hasRatedApp,
            lastSeenRateModal: new Date().toISOString(),
          }
        : info,
    );
    return nothing();
  }),

  patientCall("POST", "/Submissions", ({ body }) => {
    if (body({ message: text }).message.trim().length < 10) throw new Refusal(400, "Napisz co najmniej 10 znaków.");
    return nothing();
  }),
];
