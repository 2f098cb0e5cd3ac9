import {
  addTimeToDate,
  areDatesInSameMinute,
  calculateDifferenceInDays,
  calculateDifferenceInHours,
  calculateDifferenceInMonths,
  convertTimeRange,
  dateRange,
  formatDate,
  formatDateLabel,
  getDates,
  getPreviousWorkingDay,
  isDateAfter,
  isDateBefore,
  parseISODate,
} from "app/core/helpers/dates";

const startNow = (now: string) => jest.useFakeTimers({ now: new Date(now) });
const dateAndTime = (date: Date) => formatDate(date, "yyyy-MM-dd HH:mm");

afterEach(() => jest.useRealTimers());

test.each([
  ["before the clocks go forward", "2027-03-28T00:59:59Z", "2027-03-28 01:59"],
  ["once they have", "2027-03-28T01:00:00Z", "2027-03-28 03:00"],
  ["between the last Sunday and the end of March", "2027-03-30T08:00:00Z", "2027-03-30 10:00"],
  ["before they go back", "2026-10-25T00:59:00Z", "2026-10-25 02:59"],
  ["once they have gone back", "2026-10-25T01:00:00Z", "2026-10-25 02:00"],
  ["around New Year", "2026-12-31T23:30:00Z", "2027-01-01 00:30"],
  ["with another zone's offset", "2027-07-15T23:00:00.1234567-05:00", "2027-07-16 06:00"],
  ["without a zone, which is Polish time", "2027-07-15T08:00:00", "2027-07-15 08:00"],
  ["a day alone", "2027-03-28", "2027-03-28 00:00"],
])("tells the Polish time %s", (_, text, expected) => expect(formatDate(text, "yyyy-MM-dd HH:mm")).toBe(expected));

test.each([
  [undefined, "5 wrz 2027"],
  ["dd MMMM yyyy, H:mm", "05 września 2027, 0:07"],
  ["dd.MM.yyyy '('eeee')'", "05.09.2027 (niedziela)"],
  ["dd/MM kk:mm", "05/09 24:07"],
])("writes the pattern %s", (pattern, expected) => expect(formatDate("2027-09-05T00:07:00", pattern)).toBe(expected));

test("writes May as it stands behind a day", () => expect(formatDate("2027-05-03")).toBe("3 maja 2027"));

test.each([undefined, null, "", "soon", "0001-01-01T00:00:00", "0001-01-01T00:00:00Z"])(
  "leaves out a date that is %p",
  (date) => expect(formatDate(date)).toBe(""),
);

test.each([
  ["2027-03-05", undefined, "5 marca"],
  ["2027-03-05", "2027-03-05T18:00:00", "5 marca"],
  ["2027-03-05", "2027-03-12", "5 - 12 marca"],
  ["2027-02-26", "2027-03-12", "26 lutego - 12 marca"],
  ["2026-03-05", "2026-03-12", "5 - 12 marca 2026"],
  ["2026-12-30", "2027-01-02", "30 grudnia 2026 - 2 stycznia 2027"],
  [undefined, undefined, ""],
])("writes the range from %s to %s", (start, end, expected) => {
  startNow("2027-01-01T12:00:00Z");
  expect(dateRange(start, end)).toBe(expected);
});

test("names today and tomorrow as the Polish calendar has them", () => {
  startNow("2027-01-01T23:30:00Z");
  expect(["2027-01-01", "2027-01-02T08:00:00", "2027-01-03", "2027-01-04"].map(formatDateLabel)).toEqual([
    "01.01.2027",
    "dzisiaj",
    "jutro",
    "04.01.2027",
  ]);
});

test.each([
  ["a day over the change of clocks keeps the hour", "2027-03-27T08:00:00", { days: 1 }, "2027-03-28 08:00"],
  ["a month ends earlier", "2027-01-31T08:00:00", { months: 1 }, "2027-02-28 08:00"],
  ["a leap day a year later", "2028-02-29T08:00:00", { years: 1 }, "2029-02-28 08:00"],
  ["hours pass through the change of clocks", "2027-03-28T01:30:00", { hours: 1 }, "2027-03-28 03:30"],
])("adds time: %s", (_, date, duration, expected) => expect(dateAndTime(addTimeToDate(date, duration))).toBe(expected));

test("minutes added in the hour that comes twice never lead back", () =>
  expect(addTimeToDate("2026-10-25T01:10:00Z", { minutes: 5 })).toEqual(new Date("2026-10-25T01:15:00Z")));

test.each([
  ["Monday", "2027-01-04", "2027-01-01"],
  ["Sunday", "2027-01-03", "2027-01-01"],
  ["Tuesday", "2027-01-05", "2027-01-04"],
])("finds the working day before a %s", (_, date, expected) =>
  expect(formatDate(getPreviousWorkingDay(date), "yyyy-MM-dd")).toBe(expected),
);

test("sends the hours of a search as UTC times of today", () => {
  startNow("2027-03-05T12:00:00Z");
  expect(convertTimeRange({ start: "8:00", end: "23:59" })).toEqual({
    start: "2027-03-05T08:00:00.000Z",
    end: "2027-03-05T23:59:00.000Z",
  });
});

test("counts whole days, hours and months towards zero", () => {
  const days = (dateLeft: string, dateRight: string) => calculateDifferenceInDays({ dateLeft, dateRight });
  expect(days("2027-03-29T08:00:00", "2027-03-27T08:00:00")).toBe(2);
  expect(days("2027-03-29T07:59:00", "2027-03-27T08:00:00")).toBe(1);
  expect(days("2027-03-27T08:00:00", "2027-03-27T09:00:00")).toBe(0);
  expect(calculateDifferenceInHours("2027-01-01T08:00:00", "2027-01-01T13:59:00")).toBe(-5);
  expect(calculateDifferenceInMonths("2027-03-14", "2027-01-15")).toBe(1);
  expect(calculateDifferenceInMonths("2027-01-15", "2027-03-15")).toBe(-2);
});

test("compares moments", () => {
  const date = "2027-01-01T08:00:10Z";
  expect([isDateAfter(date, date), isDateBefore(date, date), isDateAfter("", date)]).toEqual([false, false, false]);
  expect(areDatesInSameMinute(date, "2027-01-01T09:00:59")).toBe(true);
  expect(areDatesInSameMinute(date, "2027-01-01T09:01:00")).toBe(false);
});

test("lists the days of a range with both ends", () => {
  expect(getDates("2027-03-27", "2027-03-29").map(dateAndTime)).toEqual([
    "2027-03-27 00:00",
    "2027-03-28 00:00",
    "2027-03-29 00:00",
  ]);
  expect(getDates("2027-03-27", "2027-03-27")).toEqual([parseISODate("2027-03-27")]);
  expect(getDates("2027-03-27", "2027-03-26")).toEqual([]);
  expect(getDates("", "2027-03-26")).toEqual([]);
});
