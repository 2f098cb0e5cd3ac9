import { deployment } from "../../../app/core/config/deployment.ts";
import type { Content } from "../../papers/toFile.ts";
import { type Booking, totalOf } from "../bookings.ts";
import type { Invoice } from "../payments.ts";
import { daysAgo, writtenDate } from "./days.ts";

export type PatientDocument = {
  id: number;
  /** The list it stands in. */
  source: "surveyAnswers" | "dermaAnalysis" | "patientUploaded" | "invoice";
  type?: "medical" | "private" | "billing";
  user: { id: number };
  name: string;
  date: string;
  deleteAvailable: boolean;
  sharedWithDoctor?: boolean;
  buttons?: { id: number; name: string; link: string }[];
  contents: Content[];
};

type NewDocument = Omit<PatientDocument, "id">;

const FIRST_ID = 860_000;

export type Answer = { question: string; answer: string };

export const surveyDocument = (
  type: "medical" | "private",
  personId: number,
  name: string,
  date: string,
  answers: Answer[],
): NewDocument => ({
  source: "surveyAnswers",
  type,
  user: { id: personId },
  name,
  date,
  // What doctors have worked with belongs to the medical documentation.
  deleteAvailable: type === "private",
  contents: [
    {
      title: name,
      blocks: [
        { facts: [["Data wypełnienia", writtenDate(date)]] },
        ...answers.flatMap(({ question, answer }) => [{ heading: question }, { text: answer || "Bez odpowiedzi" }]),
      ],
    },
  ],
});

const inZlotys = (sum: number) => `${sum.toFixed(2).replace(".", ",")} zł`;

const buyerFacts = ({ nip, name, firstName, lastName, ...address }: Invoice): [string, string][] => {
  const { street, propertyNumber, apartmentNumber, postal, city } = address;
  const house = [propertyNumber, apartmentNumber].filter(Boolean).join("/");
  return [
    ["Nabywca", name || `${firstName} ${lastName}`],
    ["Adres", `${street} ${house}, ${postal} ${city}`],
    ...(nip ? [["NIP", nip] as [string, string]] : []),
  ];
};

type Sale = { personId: number; date: string; what: string; sum: number; serial: number; buyer?: Invoice };

export const invoice = ({ personId, date, what, sum, serial, buyer }: Sale): NewDocument => {
  const number = `${serial}/${writtenDate(date).slice(3).replace(".", "/")}`;
  return {
    source: "invoice",
    type: "billing",
    user: { id: personId },
    name: `Faktura ${number}`,
    date,
    deleteAvailable: false,
    contents: [
      {
        title: `Faktura ${number}`,
        blocks: [
          {
            facts: [
              ["Data wystawienia", writtenDate(date)],
              ["Sposób zapłaty", "płatność internetowa, zapłacono"],
              ...(buyer ? buyerFacts(buyer) : []),
            ],
          },
          {
            table: [
              ["Usługa", "Ilość", "VAT", "Kwota"],
              [what, "1", "zw.", inZlotys(sum)],
            ],
            widths: [0.55, 0.12, 0.13, 0.2],
          },
          { heading: `Razem: ${inZlotys(sum)}` },
        ],
      },
    ],
  };
};

const RISKS = [
  ["niskie", "Zmiana wygląda na łagodną. Obserwuj ją i powtórz zdjęcie za 6 miesięcy."],
  ["średnie", "Zmiana ma nierówne brzegi. Pokaż ją dermatologowi w ciągu kilku tygodni."],
] as const;

/** The report on a photo of the skin, with a way to a dermatologist. */
export const skinReport = (personId: number, date: string, photo: Content, serial: number): NewDocument => {
  const [risk, advice] = RISKS[serial % RISKS.length] ?? RISKS[0];
  return {
    source: "dermaAnalysis",
    user: { id: personId },
    name: `Analiza zmiany skórnej ${deployment.skinAnalysis.name}`,
    date,
    deleteAvailable: true,
    buttons: [
      {
        id: 1,
        name: "Umów wizytę u dermatologa",
        link: `https://${deployment.portalHost}/FiltersSearch?serviceId=509`,
      },
    ],
    contents: [
      {
        title: "Wynik analizy zdjęcia skóry",
        blocks: [
          {
            facts: [
              ["Data analizy", writtenDate(date)],
              ["Ryzyko", risk],
            ],
          },
          { text: advice },
          { text: "Analiza nie zastępuje badania lekarskiego i nie jest częścią dokumentacji medycznej." },
        ],
      },
      photo,
    ],
  };
};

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

/** Documents of the demo accounts, enough of each kind to fill several pages. */
export const createDocuments = (bookings: Booking[]): PatientDocument[] => {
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
      }),
    ),
    ...Array.from({ length: 26 }, (_, index) =>
      invoice({
        personId: 10401,
        date: daysAgo(8 + index * 30.4, 6),
        what: "Abonament Rodzinny Komfort, opłata miesięczna",
        sum: MONTHLY_FEE,
        serial: 1200 + index * 7,
      }),
    ),
  ];
  return documents.map((document, index) => ({ ...document, id: FIRST_ID + index }));
};
