import { type Account, type Profile, publicFund } from "./accounts.ts";
import type { Facility } from "./catalogue/facilities.ts";
import type { Personnel } from "./catalogue/personnel.ts";
import { findPozFacility, findPozPersonnel } from "./catalogue/primaryCare.ts";
import type { Data } from "./createData.ts";
import { profilesOf } from "./findAccounts.ts";
import { daysAgo } from "./records/days.ts";

/** How often a choice was changed this year, and why: for the provider, then for the person. */
export type DeclaredAnswers = {
  whichChange: 1 | 3;
  causeOfChange?: 1 | 2;
  reasonForChange?: 1 | 2 | 3 | 4;
  description: string;
  personnelWhichChange: 1 | 3;
  causeOfChangePersonnel?: 1 | 2;
  reasonForChangePersonnel?: 1 | 2 | 3 | 4;
  changePersonnelDescription: string;
};

export type DeclaredPart = DeclaredAnswers & {
  id: number;
  declarationType: Personnel["role"];
  /** Inactive until the patient has signed. */
  status: "Active" | "InActive";
  subClinic: { id: number; name: string };
  facility: Pick<Facility, "id" | "name" | "address">;
  person: { firstname: string; lastname: string; id: number; subAccount: boolean };
  personnel: Pick<Personnel, "id" | "degree" | "firstName" | "lastName">;
  submissionDate: string;
};

const FIRST_OR_SECOND: DeclaredAnswers = {
  whichChange: 1,
  description: "",
  personnelWhichChange: 1,
  changePersonnelDescription: "",
};

/** By the tenth digit of the PESEL. */
const isMan = ({ pesel }: Pick<Profile, "pesel">) => Number(pesel[9]) % 2 === 1;

/** Men declare no midwife. */
export const rolesFor = (patient: Profile): Personnel["role"][] =>
  isMan(patient) ? ["Doctor", "Nurse"] : ["Doctor", "Nurse", "Midwife"];

export const createPart = (
  id: number,
  { id: patientId, firstName, lastName, subAccount }: Profile,
  facility: Facility,
  { id: personnelId, degree, role, ...person }: Personnel,
  answers: DeclaredAnswers,
  submissionDate = new Date().toISOString(),
): DeclaredPart => ({
  id,
  declarationType: role,
  status: "InActive",
  subClinic: { id: personnelId * 10, name: "Podstawowa opieka zdrowotna" },
  facility: { id: facility.id, name: facility.name, address: facility.address },
  person: { firstname: firstName, lastname: lastName, id: patientId, subAccount },
  personnel: { id: personnelId, degree, firstName: person.firstName, lastName: person.lastName },
  submissionDate,
  ...answers,
});

/** A new part takes the place of the one that waited for a signature. */
export const keepPart = (data: Data, part: DeclaredPart) => {
  data.declarations = data.declarations.filter(
    ({ person, declarationType }) => person.id !== part.person.id || declarationType !== part.declarationType,
  );
  data.declarations.push(part);
};

/** From the signature on the public fund pays for the patient's primary care. */
export const activateDeclaration = ({ declarations }: Data, patient: Profile) => {
  for (const part of declarations) if (part.person.id === patient.id) part.status = "Active";
  patient.pozDek = true;
  const isInsured = patient.contracts.some(({ type }) => type === publicFund.type);
  if (!isInsured) patient.contracts = [publicFund, ...patient.contracts];
};

const FIRST_ID = 880_000;

/** The family that has everything: signed for all but one child, whose declaration lies there unsigned. */
export const createDeclarations = (accounts: Account[]): DeclaredPart[] =>
  accounts.flatMap(profilesOf).flatMap((patient) => {
    const facility = findPozFacility(patient.favoriteFacilityId ?? 0);
    if (!facility) return [];
    return rolesFor(patient).flatMap((role, index) => {
      const [person] = findPozPersonnel(facility.id, role, patient.subAccount);
      if (!person) return [];
      const id = FIRST_ID + 10 * (patient.id % 1000) + index;
      const part = createPart(id, patient, facility, person, FIRST_OR_SECOND, daysAgo(patient.pozDek ? 400 : 20));
      return { ...part, status: patient.pozDek ? ("Active" as const) : ("InActive" as const) };
    });
  });
