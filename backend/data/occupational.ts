import { type Company, companies } from "./companies.ts";
import { daysAgo } from "./records/days.ts";

/** An employer's referral, as an employee has typed it in. */
export type OccupationalReferral = {
  id: number;
  personId: number;
  issueDate: string;
  referringCompany: string;
  workPosition: string;
  exposuresIds: number[];
  /** The examination that was booked with it. */
  usedFor?: number;
};

type Section = { title: string; data: { id: number; name?: string }[] };

const AUDIOMETRY = 1210;
const SPIROMETRY = 1044;
const ECG = 1040;
const FIELD_OF_VISION = 1049;

/** What work can do to one's health, each with the services that it calls for besides the doctor's. */
const FACTORS: Record<string, [name: string, ...serviceIds: number[]][]> = {
  "CZYNNIKI FIZYCZNE": [
    ["Hałas powyżej 80 dB", AUDIOMETRY],
    ["Drgania miejscowe (narzędzia ręczne)", AUDIOMETRY],
    ["Mikroklimat gorący", ECG],
    ["Mikroklimat zimny", ECG],
    ["Promieniowanie UV", FIELD_OF_VISION],
  ],
  PYŁY: [
    ["Pył drewna twardego", SPIROMETRY],
    ["Pył mąki i zbóż", SPIROMETRY],
    ["Pył zawierający krzemionkę krystaliczną", SPIROMETRY],
  ],
  "CZYNNIKI CHEMICZNE": [
    ["Farby, lakiery i rozpuszczalniki", SPIROMETRY],
    ["Spaliny silników Diesla", SPIROMETRY],
    ["Środki czyszczące i dezynfekcyjne"],
  ],
  "CZYNNIKI BIOLOGICZNE": [
    ["Kontakt z żywnością"],
    ["Kontakt z krwią (WZW typu B i C, HIV)"],
    ["Kleszcze (borelioza)"],
  ],
  "CZYNNIKI UCIĄŻLIWE I INNE": [
    ["Praca przy monitorze ekranowym co najmniej 4 godziny dziennie", FIELD_OF_VISION],
    ["Praca na wysokości powyżej 3 m", AUDIOMETRY, FIELD_OF_VISION, ECG],
    ["Kierowanie samochodem służbowym (kat. B)", FIELD_OF_VISION],
    ["Praca zmianowa i nocna", ECG],
    ["Ręczne dźwiganie ciężarów"],
    ["Stały kontakt z klientem i duży wysiłek głosowy"],
  ],
};

const servicesByFactor = new Map<number, number[]>();

const toFactor = (id: number, [name, ...serviceIds]: [string, ...number[]]) => {
  servicesByFactor.set(id, serviceIds);
  return { id, name };
};

/** The dictionary of harmful factors. */
export const exposures: Section[] = Object.entries(FACTORS).map(([title, factors], section) => ({
  title,
  data: [
    ...factors.map((factor, index) => toFactor(100 * (section + 1) + index, factor)),
    // Not all that stands in the dictionary has a name.
    { id: 100 * (section + 1) + factors.length },
  ],
}));

export const isExposure = (id: number) => servicesByFactor.has(id);

/** The services besides the doctor's that these factors call for, each once. */
export const servicesFor = (exposuresIds: number[]) => [
  ...new Set(exposuresIds.flatMap((id) => servicesByFactor.get(id) ?? [])),
];

/** The last one of the register sends its employees elsewhere. */
export const isEmployer = (company: Company) => company !== companies.at(-1);

export const createOccupationalReferrals = (): OccupationalReferral[] => [
  {
    id: 870_001,
    personId: 10401,
    issueDate: daysAgo(6).slice(0, 10),
    referringCompany: companies[0]?.name ?? "",
    workPosition: "Cukierniczka",
    exposuresIds: [201, 400],
  },
];
