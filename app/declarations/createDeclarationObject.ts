import type {
  Declaration,
  DeclarationFacility,
  DeclarationSection,
  PersonnelType,
} from "app/core/entities/declaration";
import { ChoiceFormType, getChangeAnswers } from "app/declarations/changeAnswers";
import {
  type DeclarationFillData,
  type DeclaredPerson,
  getDeclarationFieldsFileName,
} from "app/declarations/getDeclarationFieldsFileName";
import { getDeclarationSection } from "app/declarations/sections";

/** One role's part of a declaration on its way to the facility: the filled form, and what the form says as data. */
export type DeclarationDocument = {
  fillData: DeclarationFillData;
  personnelId: number | null;
} & Pick<
  DeclarationSection,
  | "declarationType"
  | "whichChange"
  | "causeOfChange"
  | "reasonForChange"
  | "personnelWhichChange"
  | "causeOfChangePersonnel"
  | "reasonForChangePersonnel"
  | "changePersonnelDescription"
>;

/** What is sent of a declaration. */
export type Papers = { userId: number; facility: DeclarationFacility; documents: DeclarationDocument[] };

export const createDeclarationObject = (
  declaration: Declaration,
  person: DeclaredPerson,
  type: PersonnelType,
): DeclarationDocument => {
  const section = getDeclarationSection(declaration, type);
  if (!section) throw new Error(`Nobody declared: ${type}`);
  const { whichChange, causeOfChange, reasonForChange } = getChangeAnswers(section, ChoiceFormType.PROVIDER);
  const onPerson = getChangeAnswers(section, ChoiceFormType.PERSONNEL);
  return {
    fillData: getDeclarationFieldsFileName(declaration, person, type),
    personnelId: section.personnel.id,
    declarationType: type,
    whichChange,
    causeOfChange,
    reasonForChange,
    personnelWhichChange: onPerson.whichChange,
    causeOfChangePersonnel: onPerson.causeOfChange,
    reasonForChangePersonnel: onPerson.reasonForChange,
    changePersonnelDescription: onPerson.description,
  };
};
