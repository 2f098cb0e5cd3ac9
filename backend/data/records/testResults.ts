import type { Profile } from "../accounts.ts";
import type { Booking } from "../bookings.ts";
import { facilities } from "../catalogue/facilities.ts";
import { personnel, titledName } from "../catalogue/personnel.ts";
import { demoSampleNumbers } from "../demoAccounts.ts";
import { patientsOnFile } from "../patientFiles.ts";
import { scatter } from "../random.ts";
import { daysAgo, MINUTE, newestFirst } from "./days.ts";
import { type Examination, examinations } from "./examinations.ts";
import { type LaboratoryTest, laboratoryTests, measureAll, type Parameter } from "./laboratoryTests.ts";

export type Patient = Pick<Profile, "id" | "subAccount" | "pesel">;

export type TestResult = {
  id: number;
  user: { id: number };
  name: string;
  status: "Ordered" | "Done" | "Canceled" | "None";
  date: string;
  performingUnit: { id: number; name: string };
  performingPersonnel: string;
  comment: string;
  parameters?: Parameter[];
  availableForDownload: boolean[];
};

/** With what the system knows besides what it tells the app. */
export type FiledResult = TestResult & {
  category: "LAB" | "USG_RTG" | "OTHER";
  /** On the slip that patients get at the collection point. */
  sampleNo: string;
  /** When the laboratory will have finished with a test that is still "Ordered". */
  readyAt: number;
  examination?: Examination;
  /** The description was never scanned. */
  isOnPaper: boolean;
};

const FIRST_ID = 810_000;
const SAMPLES_BEFORE = 40_112_000;

const centresNearHome = facilities.filter(({ address }) => address.city === "Warszawa");

const pickFrom = <T>(list: T[], seed: number) => list[Math.floor(scatter(seed) * list.length)] as T;

const familyDoctorOf = ({ id, subAccount }: Patient) =>
  pickFrom(
    personnel.filter(({ speciality }) => speciality.includes(subAccount ? "Pediatria" : "Medycyna rodzinna")),
    id,
  );

const commentOn = (parameters: Parameter[]) => {
  const odd = parameters.filter(({ norm }) => norm !== "None").map(({ name }) => name);
  return odd.length === 0
    ? "Wszystkie wyniki są w normie. Następne badanie za rok."
    : `Poza normą: ${odd.join(", ")}. Odchylenie jest niewielkie i nie wymaga pilnej wizyty. Powtórz badanie za 3 miesiące, wtedy omówimy wyniki.`;
};

type Entry = { patient: Patient; name: string; date: string; change?: Partial<FiledResult> };

const file = ({ patient, name, date, change }: Entry, index: number): FiledResult => {
  const id = FIRST_ID + index;
  const { id: unitId, name: unitName } = pickFrom(centresNearHome, id);
  const examination = examinations.find((candidate) => candidate.name === name);
  const parameters = examination ? undefined : measureAll(name as LaboratoryTest, patient, id);
  const comment = parameters ? (scatter(id, 1) < 0.6 ? commentOn(parameters) : "") : (examination?.conclusion ?? "");
  return {
    id,
    user: { id: patient.id },
    name,
    status: "Done",
    date,
    performingUnit: { id: unitId, name: unitName },
    performingPersonnel: comment && titledName(familyDoctorOf(patient)),
    comment,
    parameters,
    availableForDownload: [true],
    category: examination?.category ?? "LAB",
    sampleNo: String(SAMPLES_BEFORE + index * 37),
    readyAt: 0,
    examination,
    isOnPaper: false,
    ...change,
  };
};

/** Examinations at visits that took place. */
const atVisits = (patients: Patient[], bookings: Booking[]): Entry[] =>
  bookings.flatMap(({ archivalType, person, services: [service], startTime, facility, personnel: doctor }) => {
    const patient = patients.find(({ id }) => id === person.id);
    const examination = examinations.find(({ serviceId }) => serviceId === service?.id);
    if (archivalType !== "Realized" || !patient || !examination) return [];
    const performingUnit = { id: facility.id, name: facility.name };
    return {
      patient,
      name: examination.name,
      date: startTime,
      change: { performingUnit, performingPersonnel: titledName(doctor) },
    };
  });

/** Blood and urine, one test after another. */
const samples = (patient: Patient, count: number, firstDay: number, everyDays: number): Entry[] =>
  Array.from({ length: count }, (_, index) => ({
    patient,
    name: laboratoryTests[(index * 3) % laboratoryTests.length] as string,
    date: daysAgo(firstDay + index * everyDays, 7, index % 4),
  }));

/** The results of the demo accounts, newest first. */
export const createTestResults = (patients: Patient[], bookings: Booking[]): FiledResult[] => {
  const [anna, zofia, jan, piotr] = [10401, 10402, 10403, 10410].map((id) => patients.find((one) => one.id === id));
  if (!anna || !zofia || !jan || !piotr) throw new Error("The demo family is incomplete");
  const examined = (patient: Patient, name: string, days: number, change?: Partial<FiledResult>): Entry => ({
    patient,
    name,
    date: daysAgo(days, 12),
    change,
  });
  const entries: Entry[] = [
    ...atVisits(patients, bookings),
    examined(anna, "Próby wątrobowe", 1, {
      sampleNo: demoSampleNumbers.unfinished,
      status: "Ordered",
      readyAt: Date.now() + 45 * MINUTE,
    }),
    ...samples(anna, 34, 3, 26),
    examined(anna, "Cytologia", 60, { sampleNo: demoSampleNumbers.ready }),
    examined(anna, "EKG", 95),
    examined(anna, "RTG klatki piersiowej", 230),
    examined(anna, "Spirometria", 260, { status: "Canceled" }),
    examined(anna, "USG piersi", 410),
    examined(anna, "Audiometria", 520, { isOnPaper: true }),
    examined(anna, "RTG stawu kolanowego", 640, { status: "None" }),
    ...samples(zofia, 7, 20, 61),
    examined(zofia, "USG jamy brzusznej dziecka", 92),
    examined(zofia, "EKG", 300),
    ...samples(jan, 4, 36, 110),
    examined(jan, "Audiometria", 150),
    ...samples(piotr, 3, 91, 200),
    ...patientsOnFile.map((patient) =>
      examined({ ...patient, subAccount: false }, "Lipidogram", 6, { sampleNo: demoSampleNumbers.withoutAccount }),
    ),
  ];
  return entries.map(file).sort(newestFirst);
};

const unfinished = { parameters: undefined, comment: "", performingPersonnel: "", availableForDownload: [] };

/** The result as the patient sees it now: nothing but its name before the laboratory has finished. */
export const showResult = (filed: FiledResult): TestResult => {
  const { category, sampleNo, readyAt, examination, isOnPaper, ...result } = filed;
  const status = result.status === "Ordered" && readyAt <= Date.now() ? "Done" : result.status;
  return status === "Done" ? { ...result, status } : { ...result, status, ...unfinished };
};
