import {
  type Declaration,
  type DeclarationFacility,
  type DeclarationSection,
  type DeclarationStatus,
  DeclarationStatusApi,
  PersonnelType,
  WhichChangeType,
} from "app/core/entities/declaration";

const { DOCTOR, NURSE, MIDWIFE } = PersonnelType;

export const getDefaultSectionData = (declarationType: PersonnelType): DeclarationSection => ({
  id: 0,
  subClinic: { id: 0, name: "" },
  facility: { id: 0, name: "", address: { street: "", city: "", local1: "", local2: "", postal: "" } },
  person: { firstname: "", lastname: "", id: "", subAccount: false },
  status: DeclarationStatusApi.IN_ACTIVE,
  declarationType,
  personnel: { id: null, degree: null, firstName: null, lastName: null },
  submissionDate: "",
  whichChange: WhichChangeType.FIRST_OR_SECOND,
  causeOfChange: null,
  reasonForChange: null,
  description: "",
  personnelWhichChange: WhichChangeType.FIRST_OR_SECOND,
  causeOfChangePersonnel: null,
  reasonForChangePersonnel: null,
  changePersonnelDescription: "",
});

export const createEmptyDeclaration = (
  userId: number,
  status: DeclarationStatus,
  facility?: DeclarationFacility,
): Declaration => ({
  userId,
  status,
  isMale: false,
  facility,
  sectionDoctor: getDefaultSectionData(DOCTOR),
  sectionNurse: getDefaultSectionData(NURSE),
  sectionMidwife: getDefaultSectionData(MIDWIFE),
});

/** Whom this declaration names, in the order in which the app asks for them. */
export const getDeclaredRoles = ({ isMale }: Pick<Declaration, "isMale">): PersonnelType[] =>
  isMale ? [DOCTOR, NURSE] : [DOCTOR, NURSE, MIDWIFE];

export const getDeclarationSection = (declaration: Declaration, type: PersonnelType) => declaration[`section${type}`];

/** One that the backend has kept for long, or that was begun elsewhere, can lack somebody. */
export const isSomebodyMissing = (declaration: Declaration) =>
  getDeclaredRoles(declaration).some((type) => !getDeclarationSection(declaration, type)?.personnel.id);
