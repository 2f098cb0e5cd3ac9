import type { Profile } from "../data/accounts.ts";
import { findPozFacility, findPozPersonnel } from "../data/catalogue/primaryCare.ts";
import type { Data } from "../data/createData.ts";
import { createPart, rolesFor } from "../data/declarations.ts";
import { type Checked, integer, listOf, oneOf, optional, record, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import {
  type ChangeAnswers,
  declarationPaper,
  type FormValues,
  fieldNamesOf,
  isSaidAlike,
  ROLE_BY_FILE,
} from "../papers/declarationPaper.ts";

export const fillDataShape = {
  fileName: text,
  fields: listOf(record({ name: text, value: optional(text) })),
};

/** A filled form, with what it says told once more as data. */
export const documentShape = {
  fillData: record(fillDataShape),
  personnelId: integer,
  declarationType: oneOf("Doctor", "Nurse", "Midwife"),
  whichChange: oneOf(1, 3),
  causeOfChange: optional(oneOf(1, 2)),
  reasonForChange: optional(oneOf(1, 2, 3, 4)),
  personnelWhichChange: oneOf(1, 3),
  causeOfChangePersonnel: optional(oneOf(1, 2)),
  reasonForChangePersonnel: optional(oneOf(1, 2, 3, 4)),
  changePersonnelDescription: text,
};

export const readForm = ({ fileName, fields }: Checked<typeof fillDataShape>) => {
  const role = ROLE_BY_FILE[fileName];
  if (!role) throw new Refusal(404, "Nie ma takiego formularza.");
  const values: FormValues = Object.fromEntries(fields.map(({ name, value }) => [name, value ?? ""]));
  const paper = declarationPaper(role, values);
  const known = fieldNamesOf(paper);
  const unknown = Object.keys(values).filter((name) => !known.includes(name));
  if (unknown.length > 0) throw new Refusal(400, `Formularz nie ma pól: ${unknown.join(", ")}`);
  return { role, values, paper };
};

/** The third choice of a year needs a cause, and the one that the law names a reason, which "other" has to explain. */
const isComplete = ({ which, cause, reason }: ChangeAnswers, explanation = "") => {
  if (which === 1) return !cause && !reason && !explanation;
  if (cause !== 1) return cause === 2 && !reason && !explanation;
  return reason !== undefined && (reason === 4) === explanation.trim().length > 1;
};

/** What the patient declares by a document, or the reason why it can't be declared. */
export const readDeclaredPart = (
  data: Data,
  patient: Profile,
  facilityId: number,
  { fillData, personnelId, declarationType, ...answers }: Checked<typeof documentShape>,
) => {
  if (patient.pozDek) throw new Refusal(409, "Ta osoba ma już złożoną deklarację POZ.");
  const { role, values } = readForm(fillData);
  const provider = { which: answers.whichChange, cause: answers.causeOfChange, reason: answers.reasonForChange };
  const person = {
    which: answers.personnelWhichChange,
    cause: answers.causeOfChangePersonnel,
    reason: answers.reasonForChangePersonnel,
  };
  const description = values.thirdOrMoreOtherReasonExplanation;
  const isTrue =
    role === declarationType &&
    values.pesel === patient.pesel &&
    isSaidAlike(role, values, provider, person) &&
    isComplete(provider, description) &&
    isComplete(person, answers.changePersonnelDescription);
  if (!isTrue)
    throw new Refusal(400, "Formularz jest wypełniony niepoprawnie. Popraw deklarację i wyślij ją jeszcze raz.");
  if (!rolesFor(patient).includes(role)) throw new Refusal(400, "Ta osoba nie wybiera położnej.");

  const facility = findPozFacility(facilityId);
  if (!facility) throw new Refusal(400, "Ta placówka nie przyjmuje deklaracji POZ. Edytuj deklarację i wybierz inną.");
  const chosen = findPozPersonnel(facilityId, role, patient.subAccount).find(({ id }) => id === personnelId);
  if (!chosen) {
    throw new Refusal(400, "Wybrana osoba nie przyjmuje już w tej placówce. Edytuj deklarację i wybierz kogoś innego.");
  }
  return createPart(data.nextId++, patient, facility, chosen, { ...answers, description: description ?? "" });
};
