import { deployment } from "app/core/config/deployment";
import type { UserRecord } from "app/core/entities/account";
import {
  CauseOfChangeType,
  type Declaration,
  PersonnelType,
  ReasonForChangeType,
  WhichChangeType,
} from "app/core/entities/declaration";
import { FormatDateType } from "app/core/enums";
import { localAddressText } from "app/core/helpers/addresses";
import { backendNow } from "app/core/helpers/backendTime";
import { formatDate } from "app/core/helpers/dates";
import { fullName } from "app/core/helpers/fullName";
import { type ChangeAnswers, ChoiceFormType, getChangeAnswers } from "app/declarations/changeAnswers";
import { getDeclarationSection } from "app/declarations/sections";

/** What a form of the proxy backend is filled with. Its boxes are ticked by the text "true". */
export type DeclarationFillData = { fileName: string; fields: { name: string; value?: string | null }[] };

/** The account that the declaration is for, and for a child the parent who declares. */
export type DeclaredPerson = { account: UserRecord; guardian?: UserRecord };

type FieldValues = Record<string, string | boolean | null | undefined>;

const FILE_NAMES: Record<PersonnelType, string> = {
  [PersonnelType.DOCTOR]: "doctor-declaration.pdf",
  [PersonnelType.NURSE]: "nurse-declaration.pdf",
  [PersonnelType.MIDWIFE]: "midwife-declaration.pdf",
};

/** The form has a box for each digit. */
const PHONE_BOXES = 11;

/** The filled form of one role: the name of its file and its fields. */
export const getDeclarationFieldsFileName = (
  declaration: Declaration,
  person: DeclaredPerson,
  type: PersonnelType,
): DeclarationFillData => ({
  fileName: FILE_NAMES[type],
  fields: Object.entries({ ...getPersonFields(person), ...getRoleFields(declaration, type) }).map(([name, value]) => ({
    name,
    value: typeof value === "boolean" ? String(value) : value,
  })),
});

const getPersonFields = ({ account, guardian }: DeclaredPerson): FieldValues => {
  const { street } = account.territory ?? {};
  const guardianStreet = guardian?.territory?.street;
  return {
    firstName: account.firstName,
    lastName: account.lastName,
    birthDate: formatDate(account.birthDate, FormatDateType.DATE_WITH_DASHES_FORMAT),
    pesel: account.pesel,
    street: street?.name ?? "",
    houseNumber: localAddressText(street?.local1 ?? "", street?.local2),
    postalCodeAndPlace: getTown(account),
    phone: getPhone(account),
    email: account.email ?? "",
    guardian1FirstName: guardian?.firstName ?? "",
    guardian1LastName: guardian?.lastName ?? "",
    guardian1PhoneNumber: getPhone(guardian),
    guardian1Street: guardianStreet?.name ?? "",
    guardian1HouseNumber: guardian
      ? `${guardianStreet?.local1 ?? ""} ${guardianStreet?.local2 ? `/${guardianStreet.local2}` : ""}`
      : "",
    guardian1PostalCodeAndPlace: guardian ? getTown(guardian) : "",
    guardian2FirstName: "",
    guardian2LastName: "",
    guardian2PhoneNumber: "",
    guardian2Street: "",
    guardian2HouseNumber: "",
    guardian2PostalCodeAndPlace: "",
    companyName: deployment.companyName,
    companyAddress: deployment.companyAddress,
    date: formatDate(backendNow(), FormatDateType.DATE_WITH_DASHES_FORMAT),
  };
};

const getPhone = (user?: UserRecord) => (user?.phone ?? "").padEnd(PHONE_BOXES);

const getTown = ({ territory }: UserRecord) => [territory?.code, territory?.city?.name].filter(Boolean).join(", ");

const getRoleFields = (declaration: Declaration, type: PersonnelType): FieldValues => {
  const section = getDeclarationSection(declaration, type);
  if (!section) return {};
  const role = type.toLowerCase();
  const answersOnPerson = getAnswerFields(getChangeAnswers(section, ChoiceFormType.PERSONNEL), type);
  return {
    ...getAnswerFields(getChangeAnswers(section, ChoiceFormType.PROVIDER), type),
    [`${role}FirstNameLastName`]: fullName(section.personnel),
    ...Object.fromEntries(
      Object.entries(answersOnPerson).map(([name, value]) => [
        `${role}${name[0].toUpperCase()}${name.slice(1)}`,
        value,
      ]),
    ),
  };
};

const getAnswerFields = (
  { whichChange, causeOfChange, reasonForChange, description }: ChangeAnswers,
  type: PersonnelType,
): FieldValues => ({
  firstOrSecondChange: whichChange === WhichChangeType.FIRST_OR_SECOND,
  thirdOrMoreChange: whichChange === WhichChangeType.THIRD_OR_MORE,
  thirdOrMoreReason: causeOfChange === CauseOfChangeType.FIRST,
  thirdOrMoreAddressChanged: reasonForChange === ReasonForChangeType.ADDRESS_CHANGED,
  thirdOrMoreProviderStopped: reasonForChange === ReasonForChangeType.PROVIDER_STOPPED,
  // Only a paediatrician has to be left for coming of age.
  ...(type === PersonnelType.DOCTOR && {
    thirdOrMoreIsNowAdult: reasonForChange === ReasonForChangeType.IS_NOW_ADULT,
  }),
  thirdOrMoreOtherReason: reasonForChange === ReasonForChangeType.OTHER_REASON,
  thirdOrMoreOtherReasonExplanation: description,
  thirdOrMoreOther: causeOfChange === CauseOfChangeType.SECOND,
});
