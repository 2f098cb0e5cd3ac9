import { deployment } from "../../../app/core/config/deployment.ts";
import type { Content } from "../../papers/toFile.ts";
import type { Invoice } from "../payments.ts";
import { writtenDate } from "./days.ts";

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

export type NewDocument = Omit<PatientDocument, "id">;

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
