import {
  type Declaration,
  type DeclarationFacility,
  type DeclarationSection,
  type DeclarationStatus,
  DeclarationStatusApi,
  PersonnelType,
  WhichChangeType,
} from "app/core/entities/declaration";
import { ChoiceFormType, getChangeAnswers, getOpenQuestion } from "app/declarations/changeAnswers";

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

/**
 * One that was given up while it was being changed, or of which only a part has reached the backend, can lack somebody
 * or an answer, or name somebody who works elsewhere.
 */
export const isFilled = (declaration: Declaration) =>
  getDeclaredRoles(declaration).every((type) => {
    const section = getDeclarationSection(declaration, type);
    if (!section?.personnel.id) return false;
    const isElsewhere = section.facility.id !== 0 && section.facility.id !== declaration.facility?.id;
    return (
      !isElsewhere && Object.values(ChoiceFormType).every((form) => !getOpenQuestion(getChangeAnswers(section, form)))
    );
  });
