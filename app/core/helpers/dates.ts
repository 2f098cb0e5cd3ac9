import type { TimeRange } from "app/core/entities/search";
import { FormatDateType } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { fromPolishClock, toPolishClock } from "app/core/helpers/polishTime";
import { translate } from "app/core/translate";

/** A moment, or the ISO 8601 text of one as the backends send it. Some records lack theirs. */
export type DateValue = Date | string | null | undefined;
type Duration = { years?: number; months?: number; days?: number; hours?: number; minutes?: number };

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const SUNDAY = 0;
const SATURDAY = 6;

/** As they stand behind a day's number; their first three letters are the usual abbreviations. */
const MONTHS = [
  "stycznia",
  "lutego",
  "marca",
  "kwietnia",
  "maja",
  "czerwca",
  "lipca",
  "sierpnia",
  "września",
  "października",
  "listopada",
  "grudnia",
];
const WEEKDAYS = ["niedziela", "poniedziałek", "wtorek", "środa", "czwartek", "piątek", "sobota"];

/** Some backends write the first day of the year 1 where they know no date. */
const ISO_DATE = /^([1-9]\d{3})-(\d\d)-(\d\d)(?:[T ](\d\d):(\d\d)(?::(\d\d)(\.\d+)?)?\s*(Z|[+-]\d\d:?(?:\d\d)?)?)?$/i;

const readOffset = (zone: string) => {
  const [hours, minutes] = [zone.slice(1, 3), zone.slice(-2)].map(Number);
  return (zone.startsWith("-") ? -1 : 1) * (hours * HOUR + (zone.length > 3 ? minutes * MINUTE : 0));
};

/** A text without a zone tells the Polish time. One that is no date gives an invalid date. */
export const parseISODate = (text: string) => {
  const parts = ISO_DATE.exec(text.trim());
  if (!parts) return new Date(Number.NaN);
  const [year, month, day, hour, minute, second] = parts.slice(1, 7).map((part) => Number(part ?? 0));
  const milliseconds = Math.floor(Number(parts[7] ?? 0) * 1000);
  const clock = new Date(Date.UTC(year, month - 1, day, hour, minute, second, milliseconds));
  const zone = parts[8];
  if (!zone) return fromPolishClock(clock);
  return zone.toUpperCase() === "Z" ? clock : new Date(clock.getTime() - readOffset(zone));
};

/** A missing date is invalid, as one is that can't be read. */
export const toDate = (value: DateValue) => (value instanceof Date ? value : parseISODate(String(value ?? "")));
const toClock = (value: DateValue) => toPolishClock(toDate(value));

const formatField = (symbols: string, clock: Date) => {
  const month = MONTHS[clock.getUTCMonth()];
  if (symbols === "MMMM") return month;
  // May is too short to be abbreviated.
  if (symbols === "MMM") return month.length > 4 ? month.slice(0, 3) : month;
  const letter = symbols[0];
  if (letter === "E" || letter === "e") return WEEKDAYS[clock.getUTCDay()];
  const numbers: Record<string, number> = {
    d: clock.getUTCDate(),
    M: clock.getUTCMonth() + 1,
    y: clock.getUTCFullYear(),
    H: clock.getUTCHours(),
    k: clock.getUTCHours() || 24,
    m: clock.getUTCMinutes(),
    s: clock.getUTCSeconds(),
  };
  return letter in numbers ? String(numbers[letter]).padStart(symbols.length, "0") : symbols;
};

/**
 * The date on the Polish clock in a pattern of Unicode date field symbols; text in single quotes
 * stands as it is. A missing or unreadable date gives an empty text.
 */
export const formatDate = (date: DateValue, pattern = "PP") => {
  const clock = toClock(date);
  if (Number.isNaN(clock.getTime())) return "";
  return pattern
    .replace("PP", "d MMM yyyy")
    .replace(/'([^']*)'|([A-Za-z])\2*/g, (symbols, quoted?: string) => quoted ?? formatField(symbols, clock));
};

export const formatDay = (date?: DateValue) => formatDate(date, FormatDateType.DATE_WITH_DOTS_FORMAT);

const isSameDay = (a: DateValue, b: DateValue) =>
  formatDate(a, FormatDateType.DATE_WITH_YEAR_MONTH_DAY) === formatDate(b, FormatDateType.DATE_WITH_YEAR_MONTH_DAY);
const isSameYear = (a: DateValue, b: DateValue) => formatDate(a, "yyyy") === formatDate(b, "yyyy");
const isSameMonth = (a: DateValue, b: DateValue) => formatDate(a, "yyyy-MM") === formatDate(b, "yyyy-MM");

/** The days from start to end in as few words as they need. */
export const dateRange = (start?: DateValue, end?: DateValue) => {
  if (!start) return "";
  const withYearIfNeeded = (date: DateValue) =>
    formatDate(date, isSameYear(date, backendNow()) ? "d MMMM" : "d MMMM yyyy");
  if (!end || isSameDay(start, end)) return withYearIfNeeded(start);
  if (!isSameYear(start, end)) return `${formatDate(start, "d MMMM yyyy")} - ${formatDate(end, "d MMMM yyyy")}`;
  return `${formatDate(start, isSameMonth(start, end) ? "d" : "d MMMM")} - ${withYearIfNeeded(end)}`;
};

export const formatDateLabel = (date: DateValue) => {
  const now = backendNow();
  if (isSameDay(date, now)) return translate("schedule.today");
  if (isSameDay(date, addDaysToDate(now, 1))) return translate("schedule.tomorrow");
  return formatDay(date);
};

/** Moves a date by whole months and days of the calendar, at the same time of day. */
const moveOnCalendar = (date: DateValue, months: number, days: number) => {
  const clock = toClock(date);
  const day = clock.getUTCDate();
  clock.setUTCMonth(clock.getUTCMonth() + months, 1);
  const lastDay = new Date(Date.UTC(clock.getUTCFullYear(), clock.getUTCMonth() + 1, 0)).getUTCDate();
  clock.setUTCDate(Math.min(day, lastDay) + days);
  return fromPolishClock(clock);
};

export const addTimeToDate = (
  date: DateValue,
  { years = 0, months = 0, days = 0, hours = 0, minutes = 0 }: Duration,
) => {
  const start = years || months || days ? moveOnCalendar(date, years * 12 + months, days) : toDate(date);
  return new Date(start.getTime() + hours * HOUR + minutes * MINUTE);
};

export const subTimeToDate = (date: DateValue, duration: Duration) =>
  addTimeToDate(date, Object.fromEntries(Object.entries(duration).map(([unit, amount]) => [unit, -(amount ?? 0)])));

export const addMinutesToDate = (date: DateValue, minutes: number) => addTimeToDate(date, { minutes });
export const addDaysToDate = (date: DateValue, days: number) => addTimeToDate(date, { days });

export const getPreviousWorkingDay = (date: DateValue): Date => {
  const dayBefore = addDaysToDate(date, -1);
  return [SATURDAY, SUNDAY].includes(toClock(dayBefore).getUTCDay()) ? getPreviousWorkingDay(dayBefore) : dayBefore;
};

/** The backend reads the hours of a search from the UTC time of today's date. */
export const convertTimeRange = ({ start, end }: TimeRange): TimeRange => {
  const today = formatDate(new Date(), FormatDateType.DATE_WITH_YEAR_MONTH_DAY);
  const toText = (time: string) => {
    const [hour, minute] = time.split(":").map((part) => part.padStart(2, "0"));
    return `${today}T${hour}:${minute}:00.000Z`;
  };
  return { start: toText(start), end: toText(end) };
};

/** Whole days from the right date to the left one, or to now. */
export const calculateDifferenceInDays = ({
  dateLeft = backendNow(),
  dateRight,
}: {
  dateLeft?: DateValue;
  dateRight: DateValue;
}) => truncate((toClock(dateLeft).getTime() - toClock(dateRight).getTime()) / DAY);

/** Whole hours from the second date to the first. */
export const calculateDifferenceInHours = (date: DateValue, from: DateValue) =>
  truncate((toDate(date).getTime() - toDate(from).getTime()) / HOUR);

/** Whole calendar months from the second date to the first. */
export const calculateDifferenceInMonths = (date: DateValue, from: DateValue): number => {
  if (isDateBefore(date, from)) return truncate(-calculateDifferenceInMonths(from, date));
  const [later, earlier] = [toClock(date), toClock(from)];
  const months = (later.getUTCFullYear() - earlier.getUTCFullYear()) * 12 + later.getUTCMonth() - earlier.getUTCMonth();
  return isDateAfter(addTimeToDate(from, { months }), date) ? months - 1 : months;
};

/** Cuts towards zero, and never gives the negative zero. */
const truncate = (value: number) => Math.trunc(value) + 0;

export const isDateAfter = (date: DateValue, other: DateValue) => toDate(date).getTime() > toDate(other).getTime();
export const isDateBefore = (date: DateValue, other: DateValue) => toDate(date).getTime() < toDate(other).getTime();

export const areDatesInSameMinute = (date: DateValue, other: DateValue) =>
  Math.floor(toDate(date).getTime() / MINUTE) === Math.floor(toDate(other).getTime() / MINUTE);

/** The moments from start to end, a calendar day apart. */
export const getDates = (start: DateValue, end: DateValue) => {
  const dates: Date[] = [];
  const last = toDate(end);
  for (let date = toDate(start); date <= last; date = addDaysToDate(date, 1)) dates.push(date);
  return dates;
};
