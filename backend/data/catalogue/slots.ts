import { fromPolishClock, toPolishClock } from "../../../app/core/helpers/polishTime.ts";
import type { SubClinic } from "./subClinics.ts";

export type Slot = {
  subClinic: SubClinic;
  start: number;
  end: number;
  /** On the Polish clock: 0 = Sunday, and minutes since midnight. */
  weekDay: number;
  minute: number;
  /** Paid by the public fund; the others are for everybody else. */
  isPublic: boolean;
};

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const DAYS_AHEAD = 30;

/** The same numbers always give the same fraction, and neighbours have nothing in common. */
const scatter = (...numbers: number[]) => {
  let hash = 2166136261;
  for (const number of numbers) {
    hash = Math.imul(hash ^ number, 2654435761);
    hash ^= hash >>> 15;
  }
  return (Math.imul(hash, 2246822519) >>> 0) / 2 ** 32;
};

/** Shifts as people know them: morning, midday, afternoon; few on Saturdays, none on Sundays. */
const shiftOf = ({ id, doctor }: SubClinic, weekDay: number) => {
  if (weekDay === 0 || scatter(id, weekDay) > (weekDay === 6 ? 0.12 : 0.45)) return undefined;
  const from = [8, 8, 12, 14][Math.floor(scatter(doctor.id, weekDay, 1) * 4)] ?? 8;
  return { from: from * 60, to: (weekDay === 6 ? 13 : from + 6) * 60 };
};

const slotsOfDay = (subClinic: SubClinic, day: number): Slot[] => {
  const weekDay = new Date(day * DAY).getUTCDay();
  const shift = shiftOf(subClinic, weekDay);
  if (!shift) return [];
  // Clocks change at night: noon tells the day's own midnight.
  const midnight = fromPolishClock(new Date((day + 0.5) * DAY)).getTime() - DAY / 2;
  const length = 20;
  const slots: Slot[] = [];
  for (let minute = shift.from; minute + length <= shift.to; minute += length) {
    if (scatter(subClinic.id, day, minute) > 0.3) continue;
    const start = midnight + minute * MINUTE;
    const isPublic = subClinic.isPublic && scatter(subClinic.id, day, minute, 1) < 0.6;
    slots.push({ subClinic, start, end: start + length * MINUTE, weekDay, minute, isPublic });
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
    Array.from({ length: DAYS_AHEAD }, (_, index) => slotsOfDay(subClinic, today + index)).flat();
  known.set(subClinic, slots);
  return slots;
};
