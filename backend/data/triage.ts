import { findService } from "./catalogue/services.ts";

type Icon = "call" | "wideo" | "referral" | "prescription" | "vaccine" | "medicalCase" | "medicalChart";

type Navigation = { screen: string; params: Record<string, unknown> };

/** One statement to choose from, and what follows: more statements, a screen, or advice in words. */
type Statement = {
  text: string;
  comment?: string;
  icon: Icon;
  isSuggested?: boolean;
  children?: Statement[];
  goTo?: Navigation;
  /** Help that needs no visit. */
  advice?: string;
  /** Leads on only for patients whose family doctor has planned this care. */
  isForCoordinatedCare?: boolean;
};

/** The search with the service chosen. */
const book = (serviceId: number): Navigation => ({ screen: "FiltersSearch", params: { serviceId } });

/** The list of services with this one alone, which no longer asks questions. */
const approve = (serviceId: number): Navigation => ({
  screen: "FiltersSearchServices",
  params: { triageApprovedServiceIds: [serviceId], name: findService(serviceId)?.name, utm_source: "triage" },
});

const EMERGENCY =
  "To może być stan zagrożenia życia. Zadzwoń pod numer 112 albo jedź na najbliższy szpitalny oddział ratunkowy.";

const familyDoctorCall = approve(5857);
const surgeon = approve(1024);
const stitches = approve(1058);
const dietitian = approve(7190);

const wound: Statement = {
  text: "Mam świeżą ranę",
  comment: "Skaleczenie, otarcie, ugryzienie",
  icon: "medicalCase",
  children: [
    {
      text: "Mocno krwawi, jest głęboka albo coś w niej tkwi",
      icon: "medicalCase",
      advice: EMERGENCY,
    },
    {
      text: "Brzegi rany się rozchodzą",
      comment: "Rany szyje się najlepiej w ciągu 6 godzin",
      icon: "medicalCase",
      isSuggested: true,
      goTo: stitches,
    },
    {
      text: "Jest płytka i przestała krwawić",
      icon: "medicalChart",
      advice:
        "Nie potrzebujesz wizyty. Przemyj ranę czystą wodą, zdezynfekuj i załóż jałowy opatrunek. Zgłoś się do nas, jeśli pojawi się ropa, obrzęk albo gorączka.",
    },
  ],
};

const trees: Record<number, Statement[]> = {
  // Family doctor by phone
  5857: [
    {
      text: "Kończą mi się leki, które biorę na stałe",
      comment: "Zamówisz receptę bez rozmowy z lekarzem",
      icon: "prescription",
      isSuggested: true,
      goTo: { screen: "Prescription", params: {} },
    },
    {
      text: "Źle się czuję",
      icon: "medicalCase",
      children: [
        { text: "Mam gorączkę, kaszel, katar albo ból gardła", icon: "call", goTo: familyDoctorCall },
        {
          text: "Boli mnie brzuch, ucho albo mam wysypkę",
          comment: "Lekarz powinien Cię zbadać w placówce",
          icon: "medicalCase",
          goTo: book(5137),
        },
        {
          text: "Mam duszność, silny ból w klatce piersiowej albo nagłe osłabienie",
          icon: "medicalCase",
          advice: EMERGENCY,
        },
      ],
    },
    {
      text: "Potrzebuję skierowania",
      icon: "referral",
      children: [
        { text: "Do specjalisty", icon: "referral", goTo: familyDoctorCall },
        {
          text: "Na badania krwi lub moczu",
          comment: "Jeśli płacisz sam, skierowanie nie jest potrzebne",
          icon: "medicalChart",
          goTo: familyDoctorCall,
        },
      ],
    },
    { text: "Chcę omówić wyniki badań", icon: "medicalChart", goTo: familyDoctorCall },
    {
      text: "Chcę się zaszczepić",
      icon: "vaccine",
      goTo: { screen: "FiltersSearchServices", params: { name: "Szczepienie", utm_source: "triage" } },
    },
    { text: "Wolę rozmowę wideo", icon: "wideo", goTo: book(6886) },
  ],

  // Surgeon
  1024: [
    { text: "Mam skierowanie do chirurga", icon: "referral", isSuggested: true, goTo: surgeon },
    wound,
    {
      text: "Niepokoi mnie zmiana na skórze",
      icon: "medicalCase",
      children: [
        {
          text: "Znamię zmieniło kształt lub kolor, swędzi albo krwawi",
          comment: "Najpierw obejrzy je dermatolog",
          icon: "medicalCase",
          goTo: book(509),
        },
        { text: "Czuję guzek pod skórą", icon: "medicalCase", goTo: surgeon },
      ],
    },
    { text: "To kontrola po zabiegu", comment: "Także zdjęcie szwów", icon: "medicalChart", goTo: surgeon },
    { text: "Nie wiem, do kogo się zgłosić", icon: "call", goTo: book(5856) },
  ],

  // Stitches
  1058: wound.children ?? [],

  // Dietitian in coordinated care
  7190: [
    {
      text: "Lekarz rodzinny zaplanował mi tę konsultację",
      comment: "Sprawdzimy Twój plan opieki koordynowanej",
      icon: "referral",
      isSuggested: true,
      isForCoordinatedCare: true,
      goTo: dietitian,
    },
    {
      text: "Nie mam planu opieki koordynowanej",
      comment: "Umówisz się prywatnie, bez skierowania",
      icon: "medicalChart",
      goTo: book(1018),
    },
  ],
};

const statements = new Map<number, Statement>();

/** Gives each statement its number, which tells it from all others. */
const toNodes = (list: Statement[], firstId: number): object[] =>
  list.map((statement, index) => {
    const id = firstId + index;
    statements.set(id, statement);
    const { text, comment, icon, isSuggested, children, goTo, advice, isForCoordinatedCare } = statement;
    return {
      id,
      description: text,
      comment,
      iconName: icon,
      featured: isSuggested ?? false,
      children: children && toNodes(children, id * 10),
      ...(advice || isForCoordinatedCare ? { checkUrl: `/Triage/Checks/${id}` } : { navigation: goTo }),
    };
  });

const nodes = new Map(Object.entries(trees).map(([id, tree]) => [Number(id), toNodes(tree, Number(id) * 10)]));

export const triageOf = (serviceId: number) => nodes.get(serviceId);
export const findStatement = (id: number) => statements.get(id);
