import type { Personnel } from "../data/catalogue/personnel.ts";
import type { Block, Paper } from "./writePaper.ts";

export type Role = Personnel["role"];

/** What the fields of a form are filled with, by their names. */
export type FormValues = Record<string, string>;

/** What a patient says of one choice: how often it was changed this year, and why. */
export type ChangeAnswers = { which: 1 | 3; cause?: 1 | 2; reason?: 1 | 2 | 3 | 4 };

export const ROLE_BY_FILE: Record<string, Role> = {
  "doctor-declaration.pdf": "Doctor",
  "nurse-declaration.pdf": "Nurse",
  "midwife-declaration.pdf": "Midwife",
};

/** The chosen person in the cases that the sentences of the form need. */
const WHOM: Record<Role, [accusative: string, genitive: string]> = {
  Doctor: ["lekarza", "lekarza"],
  Nurse: ["pielęgniarkę", "pielęgniarki"],
  Midwife: ["położną", "położnej"],
};

type Box = { name: string; label: string; level: number; isTicked: (answers: ChangeAnswers) => boolean };

/** The boxes under a choice, each with the answer that ticks it. */
const BOXES: Box[] = [
  { name: "firstOrSecondChange", label: "po raz pierwszy lub drugi", level: 0, isTicked: ({ which }) => which === 1 },
  { name: "thirdOrMoreChange", label: "po raz trzeci lub kolejny", level: 0, isTicked: ({ which }) => which === 3 },
  {
    name: "thirdOrMoreReason",
    label: "w okolicznościach z art. 9 ust. 5 ustawy o podstawowej opiece zdrowotnej:",
    level: 1,
    isTicked: ({ cause }) => cause === 1,
  },
  {
    name: "thirdOrMoreAddressChanged",
    label: "zmiana miejsca zamieszkania",
    level: 2,
    isTicked: ({ reason }) => reason === 1,
  },
  {
    name: "thirdOrMoreProviderStopped",
    label: "wybrana placówka lub osoba przestała udzielać świadczeń",
    level: 2,
    isTicked: ({ reason }) => reason === 2,
  },
  {
    name: "thirdOrMoreIsNowAdult",
    label: "ukończenie 18 lat, gdy wybrany lekarz jest pediatrą",
    level: 2,
    isTicked: ({ reason }) => reason === 3,
  },
  {
    name: "thirdOrMoreOtherReason",
    label: "inne przyczyny po stronie świadczeniodawcy",
    level: 2,
    isTicked: ({ reason }) => reason === 4,
  },
  { name: "thirdOrMoreOther", label: "w innych okolicznościach", level: 1, isTicked: ({ cause }) => cause === 2 },
];

/** Only a paediatrician has to be left for coming of age. */
const boxesOf = (role: Role) => BOXES.filter(({ name }) => role === "Doctor" || name !== "thirdOrMoreIsNowAdult");

const onProvider = (name: string) => name;

/** The fields about the chosen person begin with the role. */
const onPersonOf = (role: Role) => (name: string) => role.toLowerCase() + name.charAt(0).toUpperCase() + name.slice(1);

const PATIENT = [
  ["Imię", "firstName"],
  ["Nazwisko", "lastName"],
  ["Data urodzenia", "birthDate"],
  ["Numer PESEL", "pesel"],
  ["Ulica", "street"],
  ["Numer domu i mieszkania", "houseNumber"],
  ["Kod pocztowy i miejscowość", "postalCodeAndPlace"],
  ["Numer telefonu", "phone"],
  ["Adres e-mail", "email"],
] as const;

const GUARDIAN = [
  ["Imię", "FirstName"],
  ["Nazwisko", "LastName"],
  ["Numer telefonu", "PhoneNumber"],
  ["Ulica", "Street"],
  ["Numer domu i mieszkania", "HouseNumber"],
  ["Kod pocztowy i miejscowość", "PostalCodeAndPlace"],
] as const;

/** The form by which a patient chooses the provider and a doctor, a nurse or a midwife. */
export const declarationPaper = (role: Role, values: FormValues): Paper => {
  const [whom, whose] = WHOM[role];
  const onPerson = onPersonOf(role);
  const blanks = (fields: readonly (readonly [label: string, name: string])[]): Block => ({
    blanks: fields.map(([label, name]) => ({ label, name, value: values[name] ?? "" })),
  });
  const guardian = (number: 1 | 2) => GUARDIAN.map(([label, name]) => [label, `guardian${number}${name}`] as const);
  const choice = (nameOf: (name: string) => string, chosen: string): Block[] => [
    {
      question: `W bieżącym roku kalendarzowym wybieram ${chosen}:`,
      boxes: boxesOf(role).map(({ name, label, level }) => ({
        name: nameOf(name),
        label,
        level,
        isTicked: values[nameOf(name)] === "true",
      })),
    },
    blanks([["Inne przyczyny, jakie", nameOf("thirdOrMoreOtherReasonExplanation")]]),
  ];
  return {
    title: `Deklaracja wyboru świadczeniodawcy oraz ${whose} podstawowej opieki zdrowotnej`,
    blocks: [
      { heading: "I. Pacjent" },
      blanks(PATIENT),
      { heading: "Przedstawiciel ustawowy" },
      blanks(guardian(1)),
      { heading: "Drugi przedstawiciel ustawowy" },
      blanks(guardian(2)),
      { heading: "II. Świadczeniodawca" },
      blanks([
        ["Nazwa", "companyName"],
        ["Adres siedziby", "companyAddress"],
      ]),
      ...choice(onProvider, "świadczeniodawcę"),
      { heading: `III. Wybieram ${whom} podstawowej opieki zdrowotnej` },
      blanks([["Imię i nazwisko", onPerson("firstNameLastName")]]),
      ...choice(onPerson, whom),
      { heading: "Podpis" },
      blanks([["Data", "date"]]),
      {
        text: "\n\n.................................................................\nPodpis pacjenta lub przedstawiciela ustawowego",
      },
    ],
  };
};

export const fieldNamesOf = ({ blocks }: Paper) =>
  blocks.flatMap((block) => {
    if ("blanks" in block) return block.blanks.map(({ name }) => name);
    return "boxes" in block ? block.boxes.map(({ name }) => name) : [];
  });

/** Whether the boxes of the form say the same as the answers that were sent along with it. */
export const isSaidAlike = (role: Role, values: FormValues, provider: ChangeAnswers, person: ChangeAnswers) =>
  boxesOf(role).every(
    ({ name, isTicked }) =>
      values[onProvider(name)] === String(isTicked(provider)) &&
      values[onPersonOf(role)(name)] === String(isTicked(person)),
  );
