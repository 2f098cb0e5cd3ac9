import type { Booking } from "./bookings.ts";
import { findService } from "./catalogue/services.ts";

type Question = { name: string; text: string; choices?: string[] };
type Survey = { title: string; introduction: string; buttonName: string; questions: Question[] };

export const surveys = {
  interview: {
    title: "Wywiad przed wizytą",
    introduction:
      "Odpowiedz na kilka pytań. Lekarz przeczyta odpowiedzi przed wizytą i będzie mieć dla Ciebie więcej czasu.",
    buttonName: "Wypełnij wywiad",
    questions: [
      { name: "reason", text: "Z czym przychodzisz do lekarza?" },
      { name: "since", text: "Od kiedy to trwa?", choices: ["Od kilku dni", "Od kilku tygodni", "Dłużej"] },
      { name: "medicines", text: "Jakie leki bierzesz na stałe?" },
      { name: "allergy", text: "Czy masz uczulenie na jakiś lek?", choices: ["Nie", "Tak", "Nie wiem"] },
    ],
  },
  rating: {
    title: "Jak minęła wizyta?",
    introduction: "Twoja opinia pomaga nam lepiej dbać o pacjentów. To tylko trzy pytania.",
    buttonName: "Oceń wizytę",
    questions: [
      {
        name: "rating",
        text: "Jak oceniasz wizytę?",
        choices: ["Bardzo dobrze", "Dobrze", "Przeciętnie", "Źle"],
      },
      {
        name: "clarity",
        text: "Czy lekarz jasno wyjaśnił, co robić dalej?",
        choices: ["Tak", "Częściowo", "Nie"],
      },
      { name: "remark", text: "Co możemy zrobić lepiej?" },
    ],
  },
} satisfies Record<string, Survey>;

export type SurveyKind = keyof typeof surveys;

/** Doctors who ask for answers before the visit. */
const ASKING = ["Dermatologia", "Kardiologia", "Alergologia", "Neurologia", "Endokrynologia"];
const MINUTES_BEFORE = 3 * 24 * 60;
const RATED_FOR = 30 * 24 * 3600 * 1000;

export const isInterviewDue = (booking: Booking) =>
  surveyAbout(booking)?.kind === "interview" && Date.parse(booking.startTime) - MINUTES_BEFORE * 60_000 < Date.now();

/** What the patient is asked about a visit, if anything. */
export const surveyAbout = ({ bookingStatus, archivalType, endTime, services: [service] }: Booking) => {
  const speciality = findService(service?.id ?? 0)?.speciality ?? "";
  if (bookingStatus === "Planned" && ASKING.includes(speciality)) {
    return { kind: "interview", showMinutesBeforeStartTime: MINUTES_BEFORE } as const;
  }
  const isRecent = archivalType === "Realized" && Date.parse(endTime) + RATED_FOR > Date.now();
  return isRecent ? ({ kind: "rating" } as const) : undefined;
};
