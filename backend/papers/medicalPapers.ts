/*
 * Turns test results, prescriptions and referrals into papers: a title and a list of blocks,
 * without any drawing. Each function puts the patient's facts among those of the document and
 * leaves out the parts for which there is no data. The order of the blocks is the order on the
 * page, as writePaper goes through them from top to bottom.
 */
import type { Profile } from "../data/accounts.ts";
import { writtenDate } from "../data/records/days.ts";
import type { Prescription } from "../data/records/prescriptions.ts";
import type { ExternalReferral } from "../data/records/referrals.ts";
import type { TestResult } from "../data/records/testResults.ts";
import type { Block, Paper } from "./writePaper.ts";

type Patient = Pick<Profile, "firstName" | "lastName" | "pesel">;
type Fact = [label: string, value: string];

const patientFacts = ({ firstName, lastName, pesel }: Patient): Fact[] => [
  ["Pacjent", `${firstName} ${lastName}`],
  ["PESEL", pesel],
];

/**
 * Added straight after value and unit, hence the leading comma: 7 with the unit "g" and "High"
 * gives "7 g, powyżej normy".
 */
const NORM_MARKS = { High: ", powyżej normy", Low: ", poniżej normy", None: "" };

/**
 * The widths are shares of the line and add up to 1. Trimming drops the space that an empty unit
 * would leave behind. Heading and text come and go together, so an empty description leaves no
 * lone heading.
 */
export const resultPaper = (result: TestResult, description: string, patient: Patient): Paper => ({
  title: `${result.name} ${writtenDate(result.date)}`,
  blocks: [
    {
      facts: [
        ...patientFacts(patient),
        ["Data badania", writtenDate(result.date)],
        ["Miejsce badania", result.performingUnit.name],
      ],
    },
    ...(result.parameters
      ? [
          {
            table: [
              ["Badanie", "Wynik", "Norma"],
              ...result.parameters.map(({ name, value, unit, reference, norm }) => [
                name,
                `${value} ${unit}`.trim() + NORM_MARKS[norm],
                `${reference} ${unit}`.trim(),
              ]),
            ],
            widths: [0.4, 0.35, 0.25],
          },
        ]
      : []),
    ...(description ? [{ heading: "Opis badania" }, { text: description }] : []),
    ...(result.comment
      ? [{ heading: "Komentarz lekarza" }, { text: result.comment }, { text: result.performingPersonnel }]
      : []),
  ],
});

/**
 * Every package adds two blocks, a heading and its facts, and flatMap keeps each pair together.
 * "satisfies Fact[]" makes the optional rows pairs of label and value; without it they would widen
 * to string[][], which facts does not accept.
 */
export const prescriptionPaper = ({ accessCode, date, packages, doctor }: Prescription, patient: Patient): Paper => ({
  title: `E-recepta ${writtenDate(date)}`,
  blocks: [
    { text: "Kod dostępu. Podaj go w aptece razem z numerem PESEL." },
    { code: accessCode },
    {
      facts: [
        ...patientFacts(patient),
        ["Data wystawienia", writtenDate(date)],
        ...(doctor ? ([["Lekarz", doctor]] satisfies Fact[]) : []),
      ],
    },
    ...packages.flatMap(({ drug, lag }): Block[] => [
      { heading: `${drug.name}, ${drug.form}, ${drug.dose}` },
      {
        facts: [
          ["Ilość", `${lag} op. po ${drug.pack}`],
          ["Dawkowanie", drug.dosage],
          ...(drug.payment ? ([["Odpłatność", drug.payment]] satisfies Fact[]) : []),
        ],
      },
    ]),
  ],
});

/**
 * Diagnosis and destination are rows of their own that vanish when absent, so no label stands
 * without a value.
 */
export const referralPaper = (referral: ExternalReferral, patient: Patient): Paper => ({
  title: `E-skierowanie ${writtenDate(referral.date)}`,
  blocks: [
    { text: "Kod dostępu. Podaj go przy zapisie razem z numerem PESEL." },
    { code: referral.accessCode },
    { heading: referral.name },
    {
      facts: [
        ...patientFacts(patient),
        ["Data wystawienia", writtenDate(referral.date)],
        ...(referral.icd10 ? ([["Rozpoznanie", referral.icd10.name]] satisfies Fact[]) : []),
        ...(referral.branchName ? ([["Dokąd", referral.branchName]] satisfies Fact[]) : []),
      ],
    },
  ],
});
