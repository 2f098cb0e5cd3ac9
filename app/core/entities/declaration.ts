import type { Facility, Personnel } from "app/core/entities/search";
import type {
  CauseOfChangeType,
  DeclarationStatus,
  DeclarationStatusApi,
  PersonnelType,
  ReasonForChangeType,
  WhichChangeType,
} from "app/core/enums";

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

/** A signing at the national login node: `uri` is its page. */
export type DeclarationSigningSession = { requestWideId: string; uri: string };
