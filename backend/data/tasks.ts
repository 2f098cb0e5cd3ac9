import { deployment } from "../../app/core/config/deployment.ts";

type Task = {
  type: "CustomLink" | "Kelvoro" | "MyDocuments" | "Survey";
  title: string;
  content: string;
  secondaryContent?: string;
  picture: string;
  buttonTitle: string;
  priority: number;
};

/** What the centre asks of its patients. */
export const tasks = {
  interview: {
    type: "Survey",
    title: "Przygotuj się do wizyty",
    content: "Odpowiedz na kilka pytań, a lekarz od razu zajmie się tym, co najważniejsze.",
    picture: "interview",
    buttonTitle: "Wypełnij wywiad",
    priority: 9,
  },
  documents: {
    type: "MyDocuments",
    title: "Dodaj wyniki z innych placówek",
    content: "Wypisy i opisy badań pomogą lekarzowi przygotować się do wizyty.",
    picture: "documents",
    buttonTitle: "Dodaj dokument",
    priority: 7,
  },
  coordinatedCare: {
    type: "CustomLink",
    title: "Poznaj swój plan opieki",
    content: "W opiece koordynowanej lekarz rodzinny układa z Tobą plan badań na cały rok.",
    picture: "check-up",
    buttonTitle: "Dowiedz się więcej",
    priority: 6,
  },
  moles: {
    type: "Kelvoro",
    title: "Sprawdź znamię bez wychodzenia z domu",
    content: `Zrób zdjęcie, a ${deployment.skinAnalysis.name} podpowie, czy warto pokazać je dermatologowi.`,
    secondaryContent: "Analiza nie zastępuje wizyty u lekarza.",
    picture: "moles",
    buttonTitle: "Zrób zdjęcie",
    priority: 5,
  },
} satisfies Record<string, Task>;

export type TaskName = keyof typeof tasks;
