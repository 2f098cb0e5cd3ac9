import type { Content } from "../../papers/toFile.ts";
import type { Account, Profile } from "../accounts.ts";
import { type Booking, totalOf } from "../bookings.ts";
import { profilesOf } from "../findAccounts.ts";
import type { Invoice } from "../payments.ts";
import { daysAgo } from "./days.ts";
import {
  type Answer,
  invoice,
  type NewDocument,
  type PatientDocument,
  skinReport,
  surveyDocument,
} from "./documents.ts";

const FIRST_ID = 860_000;

const drawnMole = (seed: number): Content => ({ title: "Zdjęcie zmiany", subject: "mole", seed });

const QUESTIONNAIRES: [name: string, answers: Answer[]][] = [
  [
    "Wywiad przed wizytą u kardiologa",
    [
      { question: "Z czym przychodzisz do lekarza?", answer: "Kołatanie serca, głównie wieczorem." },
      { question: "Od kiedy to trwa?", answer: "Od kilku tygodni" },
      { question: "Jakie leki bierzesz na stałe?", answer: "Lewotyroksyna, ramipryl" },
      { question: "Czy masz uczulenie na jakiś lek?", answer: "Nie" },
    ],
  ],
  [
    "Ankieta przed szczepieniem przeciw grypie",
    [
      { question: "Czy masz dziś gorączkę lub infekcję?", answer: "Nie" },
      { question: "Czy po szczepieniu zdarzyła się silna reakcja?", answer: "Nie" },
      { question: "Czy jesteś w ciąży?", answer: "Nie" },
    ],
  ],
  [
    "Ankieta o stylu życia",
    [
      { question: "Ile razy w tygodniu ćwiczysz?", answer: "2 razy po 45 minut" },
      { question: "Czy palisz papierosy?", answer: "Nie" },
      { question: "Ile godzin śpisz?", answer: "Około 7" },
    ],
  ],
];

const questionnaire = (personId: number, days: number, index: number) => {
  const [name, answers] = QUESTIONNAIRES[index % QUESTIONNAIRES.length] as (typeof QUESTIONNAIRES)[number];
  return surveyDocument("medical", personId, name, daysAgo(days, 19, index % 4), answers);
};

const rating = (personId: number, days: number) =>
  surveyDocument("private", personId, "Opinia o wizycie", daysAgo(days, 20), [
    { question: "Jak oceniasz wizytę?", answer: "Bardzo dobrze" },
    { question: "Czy lekarz jasno wyjaśnił, co robić dalej?", answer: "Tak" },
    { question: "Co możemy zrobić lepiej?", answer: "" },
  ]);

const upload = (
  personId: number,
  days: number,
  name: string,
  text: string,
  sharedWithDoctor: boolean,
): NewDocument => ({
  source: "patientUploaded",
  user: { id: personId },
  name: `${name}.pdf`,
  date: daysAgo(days, 21),
  deleteAvailable: true,
  sharedWithDoctor,
  contents: [{ title: name, blocks: [{ text }] }],
});

const MONTHLY_FEE = 149;

const buyerAt = ({ firstName, lastName, territory }: Profile): Invoice => ({
  nip: "",
  name: "",
  firstName,
  lastName,
  street: territory.street.name,
  propertyNumber: territory.street.local1,
  apartmentNumber: territory.street.local2,
  postal: territory.code,
  city: territory.city.name,
});

/** Documents of the demo family, enough of each kind to fill several pages. */
export const createDocuments = (accounts: Account[], bookings: Booking[]): PatientDocument[] => {
  const buyerFor = (personId: number) => {
    const payer = accounts.find((account) => profilesOf(account).some(({ id }) => id === personId))?.profile;
    return payer?.territory.code ? buyerAt(payer) : undefined;
  };
  const paidVisits = bookings.filter(
    (booking) =>
      booking.archivalType === "Realized" && totalOf(booking) > 0 && booking.choosenPaymentMethod === "Online",
  );
  const documents: NewDocument[] = [
    ...Array.from({ length: 14 }, (_, index) => questionnaire(10401, 15 + index * 52, index)),
    questionnaire(10402, 24, 1),
    questionnaire(10403, 120, 1),
    ...[50, 140, 300, 420].map((days) => rating(10401, days)),
    ...[33, 210].map((days, index) => skinReport(10401, daysAgo(days, 17), drawnMole(index), index)),
    skinReport(10402, daysAgo(75, 16), drawnMole(2), 0),
    upload(
      10401,
      64,
      "Wypis ze szpitala",
      "Pobyt na oddziale chirurgii. Usunięcie pęcherzyka żółciowego metodą laparoskopową, przebieg bez powikłań. Kontrola za 10 dni, dieta lekkostrawna przez miesiąc.",
      true,
    ),
    upload(
      10401,
      380,
      "Rezonans kolana – opis",
      "Łąkotka przyśrodkowa z niewielkim uszkodzeniem rogu tylnego. Więzadła krzyżowe zachowane. Niewielki wysięk.",
      false,
    ),
    upload(
      10402,
      130,
      "Karta szczepień",
      "Szczepienia obowiązkowe wykonane zgodnie z kalendarzem. Następne: przypominające w 14. roku życia.",
      true,
    ),
    ...paidVisits.map((booking, index) =>
      invoice({
        personId: booking.person.id,
        date: booking.bookingTime,
        what: booking.services[0]?.name ?? "",
        sum: totalOf(booking),
        serial: 300 + index,
        buyer: buyerFor(booking.person.id),
      }),
    ),
    ...Array.from({ length: 26 }, (_, index) =>
      invoice({
        personId: 10401,
        date: daysAgo(8 + index * 30.4, 6),
        what: "Abonament Rodzinny Komfort, opłata miesięczna",
        sum: MONTHLY_FEE,
        serial: 1200 + index * 7,
        buyer: buyerFor(10401),
      }),
    ),
  ];
  const ofPatientWithGaps = upload(10480, 90, "Wynik USG", "Obraz prawidłowy.", false);
  return [
    ...documents.map((document, index) => ({ ...document, id: FIRST_ID + index })),
    { ...ofPatientWithGaps, id: FIRST_ID + 900 },
  ];
};
