import type { Booking } from "../bookings.ts";
import { titledName } from "../catalogue/personnel.ts";
import { findService } from "../catalogue/services.ts";
import { scatter } from "../random.ts";
import { daysAgo, MINUTE, YEAR } from "./days.ts";
import { type Drug, drugs, findDrug } from "./drugs.ts";

/** A drug and how many packages of it. */
export type Packages = { drug: Drug; lag: number };

export type Prescription = {
  id: number;
  user: { id: number };
  accessCode: string;
  date: string;
  packages: Packages[];
  doctor?: string;
  bookingId?: number;
  /** Older ones were printed only. */
  hasFile: boolean;
};

export type DrugOrder = {
  id: number;
  user: { id: number };
  status: "Ordered" | "Ready" | "Rejected" | "Canceled";
  accessCode?: string;
  orderDate: string;
  packages: Packages[];
  userComment?: string;
  personnelComment?: string;
  /** When a doctor will look at it. */
  readyAt: number;
};

const FIRST_ID = 820_000;
const FIRST_ORDER_ID = 830_000;
const PRINTED_BEFORE = 2 * YEAR;
const MOST_PACKAGES = 6;

const accessCodeOf = (id: number) => String(1000 + Math.floor(scatter(id, 4) * 9000));

const hasFile = (date: string) => Date.parse(date) > Date.now() - PRINTED_BEFORE;

const packagesOf = (drugIds: number[], lag: number): Packages[] =>
  drugIds.flatMap((id) => {
    const drug = findDrug(id);
    return drug ? { drug, lag } : [];
  });

/** What doctors prescribed at visits. */
const prescribeAtVisits = (bookings: Booking[]): Omit<Prescription, "id" | "accessCode">[] =>
  bookings.flatMap(({ id, archivalType, person, services: [service], startTime, personnel }) => {
    const speciality = findService(service?.id ?? 0)?.speciality;
    const usual = drugs.filter((drug) => drug.speciality === speciality);
    const chosen = usual.filter((drug, index) => index === 0 || scatter(id, drug.id) < 0.7);
    if (archivalType !== "Realized" || chosen.length === 0) return [];
    return {
      user: { id: person.id },
      date: startTime,
      packages: chosen.map((drug) => ({
        drug,
        lag: drug.isRepeated ? 1 + Math.floor(scatter(id, drug.id, 2) * 4) : 1,
      })),
      doctor: titledName(personnel),
      bookingId: id,
      hasFile: hasFile(startTime),
    };
  });

const REGULAR_DRUGS = [[51010, 51020], [51040], [51030, 51080, 51050]];

const PAST_ENDS: Record<number, Partial<DrugOrder>> = {
  3: {
    status: "Rejected",
    userComment: "Poproszę zapas na dłuższy wyjazd.",
    personnelComment: "Przed kolejną receptą potrzebna jest kontrola ciśnienia. Umów wizytę u kardiologa.",
  },
  6: { status: "Canceled", userComment: "Mam jeszcze jedno opakowanie." },
  11: { status: "Canceled" },
};

export const createDrugOrders = (): DrugOrder[] => {
  const ofAnna = Array.from(
    { length: 17 },
    (_, index): Omit<DrugOrder, "id"> => ({
      user: { id: 10401 },
      status: "Ready",
      orderDate: daysAgo(15 + index * 44, 18, index % 4),
      packages: packagesOf(REGULAR_DRUGS[index % REGULAR_DRUGS.length] ?? [], 2 + (index % 2)),
      readyAt: 0,
      ...PAST_ENDS[index],
    }),
  );
  const others: Omit<DrugOrder, "id">[] = [
    {
      user: { id: 10401 },
      status: "Ordered",
      orderDate: new Date(Date.now() - 20 * MINUTE).toISOString(),
      packages: packagesOf([51060, 51070], 3),
      userComment: "Zaczyna się sezon pylenia.",
      readyAt: Date.now() + 40 * MINUTE,
    },
    {
      user: { id: 10403 },
      status: "Ready",
      orderDate: daysAgo(70, 20),
      packages: packagesOf([51130], 1),
      personnelComment: "Proszę o kontrolę u pediatry, jeśli inhalator jest potrzebny częściej niż 2 razy w tygodniu.",
      readyAt: 0,
    },
  ];
  return [...ofAnna, ...others].map((order, index) => ({
    ...order,
    id: FIRST_ORDER_ID + index,
    ...(order.status === "Ready" && { accessCode: accessCodeOf(FIRST_ORDER_ID + index) }),
  }));
};

/** The prescription that a doctor has written for an order. */
export const prescriptionFor = ({ user, packages, orderDate, accessCode = "" }: DrugOrder) => ({
  user,
  packages,
  accessCode,
  date: orderDate,
  hasFile: hasFile(orderDate),
});

export const createPrescriptions = (bookings: Booking[], orders: DrugOrder[]): Prescription[] =>
  [...prescribeAtVisits(bookings), ...orders.filter(({ status }) => status === "Ready").map(prescriptionFor)].map(
    (prescription, index) => ({ accessCode: accessCodeOf(FIRST_ID + index), ...prescription, id: FIRST_ID + index }),
  );

/** What the person takes all the time and got within the last year, as prescribed last. */
export const repeatableFor = (prescriptions: Prescription[], personIds: number[]): Packages[] => {
  const recent = new Map<number, Packages>();
  const ofPersons = prescriptions
    .filter(({ user, date }) => personIds.includes(user.id) && Date.parse(date) > Date.now() - YEAR)
    .sort((one, other) => one.date.localeCompare(other.date));
  for (const taken of ofPersons.flatMap(({ packages }) => packages)) {
    if (taken.drug.isRepeated) recent.set(taken.drug.id, taken);
  }
  return [...recent.values()].sort((one, other) => one.drug.name.localeCompare(other.drug.name, "pl"));
};

/** What the doctor answers to an order: a prescription, unless it asks for more than half a year. */
export const decide = (order: DrugOrder): Partial<DrugOrder> =>
  order.packages.some(({ lag }) => lag > MOST_PACKAGES)
    ? { status: "Rejected", personnelComment: "Przepisuję leki najwyżej na pół roku. Zamów mniej opakowań." }
    : { status: "Ready", accessCode: accessCodeOf(order.id) };
