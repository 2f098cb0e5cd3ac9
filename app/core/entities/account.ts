import type { Contract } from "app/core/entities/search";
import type { AccountType, Level, ValueOf } from "app/core/enums";

export const AuthorizedPersonDocumentType = { IdCard: "idCard", Other: "other", Passport: "passport" } as const;
export type AuthorizedPersonDocumentType = ValueOf<typeof AuthorizedPersonDocumentType>;

/** One entry of the account switcher: the user, a child, or one of the two pseudo-accounts. */
export type AccountOption = {
  id: number;
  value: number;
  firstName: string;
  lastName: string;
  accountType: AccountType;
  label: string;
  color?: string;
  pozDek: boolean;
  pesel: string;
  coordinatedCareServiceId: number | null;
};

/** An entry of the address dictionary. */
export type NamedPlace = { id: number | string; name: string };

/** A street typed by hand has no `id`. */
type Street = { id?: number | string; name: string; local1: string; local2: string };

export type Territory = {
  voivodeship: NamedPlace;
  county: NamedPlace;
  municipality: NamedPlace;
  city: NamedPlace;
  street: Street;
  /** The postal code. */
  code: string;
};

export type PostalCodeRegion = {
  voivodeship: NamedPlace;
  counties: NamedPlace[];
  municipalities: NamedPlace[];
  cities: NamedPlace[];
  code: string;
};

export type ConsentType = {
  id: number;
  type: "MASTER" | "CHANNEL" | (string & {});
  label: string;
  prepend_text?: string;
  append_text?: string;
  /** Absent in the list offered at registration. */
  agree?: boolean;
};

/** While a registration is being collected the record holds only these of a consent. */
export type ConsentAnswer = Pick<ConsentType, "id"> & { agree: boolean };

type MedicalApproval = { id: number; agree: boolean; name: string };

export type AppRatingInfo = {
  platform: "android" | "ios";
  hasRatedApp: boolean;
  hasEverRatedApp: boolean;
  lastSeenRateModal?: string;
};

/**
 * A patient. Any member can be missing: before the profile is loaded only the e-mail and the id are known, and a
 * registration fills the record step by step.
 */
export type Person = {
  id?: number;
  email?: string;
  firstName?: string;
  lastName?: string;
  pesel?: string;
  birthDate?: string;
  /** Digits without the country prefix. */
  phone?: string;
  /** Only while a registration is being collected. */
  password?: string;
  consentTypes?: (ConsentType | ConsentAnswer)[];
  document?: { type: string };
  status?: string;
  /** True for a child's account. */
  subAccount?: boolean;
  pozPersonnel?: unknown[];
  /** The children; absent until the profile has been read. */
  linkedAccounts?: UserRecord[];
  /** The terms have changed since the user accepted them. */
  confirmApprovalsAgain?: boolean;
  medicalApprovals?: MedicalApproval[];
  appRatingInfo?: AppRatingInfo[];
  territory?: Territory;
  favoriteFacilityId?: number;
};

/**
 * What an account may do, and who pays for it. While the profile is missing, "not known" would pass for "no", so nobody
 * reads it from the session's `user`: `isFull` and `rightsOf` ask what holds until then.
 */
export type Rights = {
  level?: Level;
  /** The account has a primary-care declaration with the provider. */
  pozDek?: boolean;
  contracts?: Contract[];
  coordinatedCareServiceId?: number;
  nightMedicalAssistance?: boolean;
  nightTwMedicalAssistance?: boolean;
  orthopedicMedicalAssistance?: boolean;
  teleMedicalAssistance?: boolean;
  mindMedicalAssistance?: boolean;
  fitRytmMedicalAssistance?: boolean;
};

/** An account as its profile has it. */
export type UserRecord = Person & Rights;

/** A child's account that is being added. */
export type SubAccountDraft = {
  email: string;
  firstName: string;
  lastName: string;
  pesel: string;
  document: { type: string };
  territory: Territory;
  consentTypes: ConsentAnswer[];
  subAccount: true;
};

/** Somebody who may see the patient's medical records. Known by a PESEL number or, lacking one, by a document. */
export type AuthorizedPerson = {
  id: number | string;
  firstName: string;
  lastName: string;
  phone: string;
  pesel?: string;
  document?: { id: string; type: AuthorizedPersonDocumentType };
};
