import type { Facility, Personnel } from "app/core/entities/search";
import type { ValueOf } from "app/core/enums";

export const PersonnelType = { DOCTOR: "Doctor", MIDWIFE: "Midwife", NURSE: "Nurse" } as const;
export type PersonnelType = ValueOf<typeof PersonnelType>;

export const DeclarationStatusApi = { ACTIVE: "Active", IN_ACTIVE: "InActive" } as const;
export type DeclarationStatusApi = ValueOf<typeof DeclarationStatusApi>;

export const DeclarationStatus = {
  ACTIVE: "active",
  IN_ACTIVE: "inActive",
  NONE: "none",
  SENT_UNSIGNED: "sentUnsigned",
} as const;
export type DeclarationStatus = ValueOf<typeof DeclarationStatus>;

/** The law counts the first two changes of a year alike, so there is no 2. */
export const WhichChangeType = { FIRST_OR_SECOND: 1, THIRD_OR_MORE: 3 } as const;
export type WhichChangeType = ValueOf<typeof WhichChangeType>;

export const CauseOfChangeType = { FIRST: 1, SECOND: 2 } as const;
export type CauseOfChangeType = ValueOf<typeof CauseOfChangeType>;

export const ReasonForChangeType = {
  ADDRESS_CHANGED: 1,
  PROVIDER_STOPPED: 2,
  IS_NOW_ADULT: 3,
  OTHER_REASON: 4,
} as const;
export type ReasonForChangeType = ValueOf<typeof ReasonForChangeType>;

export type DeclarationFacility = Pick<Facility, "id" | "name" | "address">;

/** Somebody who works in primary care; `title` is what patients read. */
export type PozPersonnel = Pick<Personnel, "id" | "degree" | "firstName" | "lastName" | "title">;

/** The part of a declaration that concerns the doctor, the nurse or the midwife, as the backend keeps it. */
export type DeclarationSection = {
  id: number;
  subClinic: { id: number; name: string };
  facility: DeclarationFacility;
  /** The patient. */
  person: { firstname: string; lastname: string; id: string | number; subAccount: boolean };
  status: DeclarationStatusApi;
  declarationType: PersonnelType;
  /** Whom the patient has chosen. */
  personnel: Record<"degree" | "firstName" | "lastName", string | null> & { id: number | null };
  submissionDate: string;

  // On the change of the provider
  whichChange: WhichChangeType;
  causeOfChange: CauseOfChangeType | null;
  reasonForChange?: ReasonForChangeType | null;
  description: string;

  // On the change of the person
  personnelWhichChange: WhichChangeType;
  causeOfChangePersonnel: CauseOfChangeType | null;
  reasonForChangePersonnel?: ReasonForChangeType | null;
  changePersonnelDescription: string;
};

export type Declaration = {
  userId: number;
  status: DeclarationStatus;
  /** Men declare no midwife. */
  isMale: boolean;
  facility?: DeclarationFacility;
  sectionDoctor?: DeclarationSection;
  sectionNurse?: DeclarationSection;
  sectionMidwife?: DeclarationSection;
};

/** A declaration that waits at a facility for the patient's signature. The device keeps it. */
export type DeclarationStatusItem = Required<Pick<Declaration, "status" | "userId" | "facility">>;

/** A signing at the national login node, for one account: `uri` is its page. */
export type DeclarationSigningSession = { requestWideId: string; uri: string; userId: number };
