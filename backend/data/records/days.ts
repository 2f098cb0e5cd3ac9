import { fromPolishClock, toPolishClock } from "../../../app/core/helpers/polishTime.ts";

export const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;
export const YEAR = 365 * DAY;

/** That many days ago, at a full quarter of an hour of the Polish clock. */
export const daysAgo = (days: number, hour = 10, quarter = 0) => {
  const day = toPolishClock(new Date(Date.now() - days * DAY));
  return fromPolishClock(new Date(day.setUTCHours(hour, quarter * 15, 0, 0))).toISOString();
};

export const later = (date: string, days: number) => new Date(Date.parse(date) + days * DAY).toISOString();

/** As people write it: 03.05.2027. */
export const writtenDate = (date: string) =>
  toPolishClock(new Date(date)).toISOString().slice(0, 10).split("-").reverse().join(".");

export const newestFirst = (one: { date: string }, other: { date: string }) => other.date.localeCompare(one.date);
