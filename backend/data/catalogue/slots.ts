import { fromPolishClock, toPolishClock } from "../../../app/core/helpers/polishTime.ts";
import { scatter } from "../random.ts";
import { facilities } from "./facilities.ts";
import type { Fund } from "./services.ts";
import type { SubClinic } from "./subClinics.ts";

export type Slot = {
  subClinic: SubClinic;
  start: number;
  end: number;
  /** On the Polish clock: 0 = Sunday, and minutes since midnight. */
  weekDay: number;
  minute: number;
  /** Who may pay: the public fund, or everybody else. */
  funds: Fund[];
};

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const DAYS_AHEAD = 30;
const HOLIDAYS = ["01-01", "01-06", "05-01", "05-03", "08-15", "11-01", "11-11", "12-24", "12-25", "12-26"];
const PUBLIC_FUND: Fund[] = ["Nfz"];

/** Minutes that a visit takes where it isn't the usual time. */
const LENGTHS: Record<string, number> = {
  Pielęgniarstwo: 10,
  Psychologia: 50,
  "Psychologia dziecięca": 50,
  Fizjoterapia: 40,
  Stomatologia: 40,
};
const USUAL_LENGTH = 20;
const LENGTH_ON_DUTY = 15;
const DUTY_DAYS_AHEAD = 3;

/** Its patients wait longer than slots are published ahead. */
const ALWAYS_FULL = "Leczenie bólu";

/** Hours of work that day. Doctors on duty come every day, others have their days, one centre a day. */
const shiftOf = ({ id, doctor }: SubClinic, date: Date): [from: number, to: number] | undefined => {
  if (doctor.isExternalDoctor) return [7, 24];
  const weekDay = date.getUTCDay();
  if (weekDay === 0 || HOLIDAYS.includes(date.toISOString().slice(5, 10))) return undefined;
  const isAway = scatter(doctor.id, weekDay) > (weekDay === 6 ? 0.15 : 0.65);
  const place = Math.floor(scatter(doctor.id, weekDay, 1) * doctor.facilityIds.length);
  if (isAway || place !== id % 10) return undefined;
  if (weekDay === 6) return [8, 13];
  if (doctor.role === "Nurse") return [7, 13];
  const from = [8, 8, 12, 14][Math.floor(scatter(doctor.id, weekDay, 2) * 4)] ?? 8;
  return [from, from + 6];
};

/** Which part of the hours is still free: less in the next days and at the best known places, at some doctors nothing. */
const freePart = ({ doctor, facility }: SubClinic, daysAhead: number) => {
  if (doctor.isExternalDoctor) return daysAhead < DUTY_DAYS_AHEAD ? 0.25 : 0;
  if (doctor.speciality[0] === ALWAYS_FULL || scatter(doctor.id, 3) < 0.08) return 0;
  const isWellKnown = facility === facilities[0] || doctor.degree.startsWith("prof.");
  return (isWellKnown ? 0.08 : 0.25) * Math.min(1, 0.25 + daysAhead / 12);
};

const slotsOfDay = (subClinic: SubClinic, day: number, daysAhead: number): Slot[] => {
  const { id, doctor, isPublic, privateFunds } = subClinic;
  const date = new Date(day * DAY);
  const shift = shiftOf(subClinic, date);
  const free = freePart(subClinic, daysAhead);
  if (!shift || free === 0) return [];
  // Clocks change at night: noon tells the day's own midnight.
  const midnight = fromPolishClock(new Date((day + 0.5) * DAY)).getTime() - DAY / 2;
  const length = doctor.isExternalDoctor ? LENGTH_ON_DUTY : (LENGTHS[doctor.speciality[0] ?? ""] ?? USUAL_LENGTH);
  const slots: Slot[] = [];
  for (let minute = shift[0] * 60; minute + length <= shift[1] * 60; minute += length) {
    if (scatter(id, day, minute) > free) continue;
    const start = midnight + minute * MINUTE;
    const funds = isPublic && scatter(id, day, minute, 1) < 0.6 ? PUBLIC_FUND : privateFunds;
    slots.push({ subClinic, start, end: start + length * MINUTE, weekDay: date.getUTCDay(), minute, funds });
  }
  return slots;
};

let firstDay = 0;
const known = new Map<SubClinic, Slot[]>();

/** What the doctor offers there from today on, earliest first. Made when first asked for, and anew each day. */
export const slotsOf = (subClinic: SubClinic): Slot[] => {
  const today = Math.floor(toPolishClock(new Date()).getTime() / DAY);
  if (today !== firstDay) known.clear();
  firstDay = today;
  const slots =
    known.get(subClinic) ??
    Array.from({ length: DAYS_AHEAD }, (_, index) => slotsOfDay(subClinic, today + index, index)).flat();
  known.set(subClinic, slots);
  return slots;
};
