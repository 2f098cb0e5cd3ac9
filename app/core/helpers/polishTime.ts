/**
 * Visits take place in Poland, so every date is read and shown on the Polish clock, whatever zone
 * the device is in. The phones' own time-zone support differs too much to be relied on; the rule
 * below is the one that the whole European Union changes its clocks by.
 */
const HOUR = 3_600_000;
const WINTER = HOUR;
const SUMMER = 2 * HOUR;
const MARCH = 2;
const OCTOBER = 9;

/** 01:00 UTC on the last Sunday of the month. */
const clockChange = (year: number, month: number) => {
  const lastDay = new Date(Date.UTC(year, month + 1, 0, 1));
  return lastDay.setUTCDate(lastDay.getUTCDate() - lastDay.getUTCDay());
};

const offsetAt = (time: number) => {
  const year = new Date(time).getUTCFullYear();
  return time >= clockChange(year, MARCH) && time < clockChange(year, OCTOBER) ? SUMMER : WINTER;
};

/** A date whose UTC fields read as the Polish clock does at that moment. */
export const toPolishClock = (moment: Date) => new Date(moment.getTime() + offsetAt(moment.getTime()));

/** The moment at which the Polish clock reads as the UTC fields of `clock`. */
export const fromPolishClock = (clock: Date) => {
  const inSummer = clock.getTime() - SUMMER;
  return new Date(offsetAt(inSummer) === SUMMER ? inSummer : clock.getTime() - WINTER);
};
