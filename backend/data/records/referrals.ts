import type { Contract } from "../accounts.ts";
import type { Booking } from "../bookings.ts";
import { findService } from "../catalogue/services.ts";
import { scatter } from "../random.ts";
import { DAY, daysAgo, later, newestFirst } from "./days.ts";

/** A national e-referral. */
export type ExternalReferral = {
  id: number;
  user: { id: number };
  accessCode: string;
  date: string;
  visitDateFrom?: string;
  visitDateTo?: string;
  /** The diagnosis; some doctors leave it out. */
  icd10?: { name: string };
  name: string;
  branchName?: string;
  availableForDownload: boolean[];
  bookingId?: number;
};

/** One that is carried out in the own centres. */
export type InternalReferral = {
  id: number;
  person: { id: number };
  date: string;
  expDate?: string;
  services: { name: string }[];
  contract: Pick<Contract, "id" | "name">;
  bookingId?: number;
  /** Nothing when the infoline has to find a date. */
  bookingServiceId: number | null;
  /** The visit that was booked with it. */
  usedFor?: number;
};

const FIRST_ID = 840_000;
const FIRST_INTERNAL_ID = 850_000;

const CASES: { name: string; branchName?: string; icd10?: string }[] = [
  {
    name: "Skierowanie do poradni endokrynologicznej",
    branchName: "Poradnia endokrynologiczna",
    icd10: "E03.9 Niedoczynność tarczycy, nieokreślona",
  },
  {
    name: "Skierowanie na rehabilitację",
    branchName: "Ośrodek rehabilitacji dziennej",
    icd10: "M54.5 Ból okolicy lędźwiowej",
  },
  {
    name: "Skierowanie do poradni kardiologicznej",
    branchName: "Poradnia kardiologiczna",
    icd10: "I10 Nadciśnienie tętnicze",
  },
  { name: "Skierowanie na kolonoskopię", branchName: "Pracownia endoskopii" },
  {
    name: "Skierowanie do poradni neurologicznej",
    branchName: "Poradnia neurologiczna",
    icd10: "G43.9 Migrena, nieokreślona",
  },
  {
    name: "Skierowanie do poradni ortopedycznej",
    branchName: "Poradnia chirurgii urazowo-ortopedycznej",
    icd10: "M23.8 Inne uszkodzenia wewnętrzne kolana",
  },
  { name: "Skierowanie na leczenie uzdrowiskowe", icd10: "M47.8 Inne zmiany zwyrodnieniowe kręgosłupa" },
];

const external = (index: number, personId: number, date: string, bookingId?: number): ExternalReferral => {
  const id = FIRST_ID + index;
  const { icd10, ...about } = CASES[index % CASES.length] ?? { name: "Skierowanie" };
  const isOld = Date.parse(date) < Date.now() - 700 * DAY;
  return {
    ...about,
    id,
    user: { id: personId },
    accessCode: isOld ? "" : String(1000 + Math.floor(scatter(id, 6) * 9000)),
    date,
    ...(icd10 && { icd10: { name: icd10 } }),
    ...(index % 3 !== 2 && { visitDateFrom: later(date, 14), visitDateTo: later(date, 120) }),
    availableForDownload: isOld ? [] : [true],
    ...(bookingId && { bookingId }),
  };
};

/** Visits after which family doctors and internists refer their patients. */
const refers = ({ archivalType, services: [service] }: Booking) =>
  archivalType === "Realized" &&
  ["Choroby wewnętrzne", "Medycyna rodzinna", "Pediatria"].includes(findService(service?.id ?? 0)?.speciality ?? "");

export const createExternalReferrals = (bookings: Booking[]): ExternalReferral[] =>
  [
    ...bookings.filter(refers).map(({ id, person, startTime }, index) => external(index, person.id, startTime, id)),
    ...Array.from({ length: 10 }, (_, index) => external(100 + index, 10401, daysAgo(40 + index * 83, 14))),
  ].sort(newestFirst);

/** Referrals to be booked: for whom, at which of the last visits to a family doctor, to what. */
const OPEN: [personId: number, visit: number, serviceIds: number[]][] = [
  [10401, 0, [1827]],
  [10401, 0, [5905]],
  [10401, 1, [1046]],
  [10401, 1, [509]],
  [10401, 2, [1179, 1181]],
  [10402, 0, [1803]],
  [10403, 0, [1090]],
  [10480, 0, [1803]],
];

const DAYS_BETWEEN = 18;

/** Referrals still to be booked, and those that led to a visit with a specialist. */
export const createInternalReferrals = (bookings: Booking[]): InternalReferral[] => {
  /** With the contract that has paid for the visit. */
  const referral = (
    { person, contract: { id, name } }: Booking,
    date: string,
    serviceIds: number[],
  ): Omit<InternalReferral, "id"> => {
    const services = serviceIds.flatMap((id) => findService(id) ?? []);
    return {
      person,
      date,
      expDate: later(date, 365),
      services: services.map(({ name }) => ({ name })),
      contract: { id, name },
      bookingServiceId: services.find(({ isActive }) => isActive)?.id ?? null,
    };
  };
  const issuing = bookings.filter(refers);
  const open = OPEN.flatMap(([personId, index, serviceIds]) => {
    const visit = issuing.filter(({ person }) => person.id === personId)[index];
    return visit ? { ...referral(visit, visit.startTime, serviceIds), bookingId: visit.id } : [];
  });
  const used = bookings
    .filter((booking) => booking.archivalType === "Realized" && !refers(booking) && booking.contract.type === "Abo")
    .map((booking) => {
      const [service] = booking.services;
      const date = later(booking.startTime, -DAYS_BETWEEN);
      return { ...referral(booking, date, service ? [service.id] : []), usedFor: booking.id };
    });
  return [...open, ...used].map((one, index) => ({ ...one, id: FIRST_INTERNAL_ID + index })).sort(newestFirst);
};
