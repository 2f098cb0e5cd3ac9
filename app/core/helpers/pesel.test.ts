import { formatDate } from "app/core/helpers/dates";
import {
  checkIsPeselMale,
  getDateFromPesel,
  validatePesel,
  validatePeselIsAdult,
  validatePeselIsAfterToday,
} from "app/core/helpers/pesel";

const WEIGHTS = [1, 3, 7, 9, 1, 3, 7, 9, 1, 3];
/** Ten digits and the right check digit behind them. */
const complete = (digits: string) =>
  digits + ((10 - (WEIGHTS.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0) % 10)) % 10);

afterEach(() => jest.useRealTimers());

test.each([
  ["a well-known sample", "44051401359", true],
  ["a wrong check digit", "44051401358", false],
  ["December from 2000 on", complete("0932011234"), true],
  ["month 0", complete("4400140135"), false],
  ["month 13", complete("4413140135"), false],
  ["month 33", complete("0933011234"), false],
  ["day 0", complete("4405000135"), false],
  ["day 32", complete("4405320135"), false],
  ["31 February", complete("4402310135"), true],
  ["ten digits", "4405140135", false],
  ["a letter", "4405140135a", false],
])("checks the number: %s", (_, pesel, expected) => expect(validatePesel(pesel)).toBe(expected));

test.each([
  ["44051401359", "1944-05-14"],
  [complete("0932011234"), "2009-12-01"],
])("reads the birth date of %s", (pesel, expected) =>
  expect(formatDate(getDateFromPesel(pesel), "yyyy-MM-dd")).toBe(expected),
);

test.each([
  ["the evening before the 18th birthday", "2027-11-30T22:59:59Z", false],
  ["from midnight of the birthday", "2027-11-30T23:00:00Z", true],
])("comes of age: %s", (_, now, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(validatePeselIsAdult(complete("0932011234"))).toBe(expected);
});

test("knows births that are yet to come", () => {
  jest.useFakeTimers({ now: new Date("2027-01-01T12:00:00Z") });
  expect(validatePeselIsAfterToday(complete("2721021234"))).toBe(true);
  expect(validatePeselIsAfterToday(complete("2721011234"))).toBe(false);
});

test("tells men from women", () => expect(["44051401359", "44051401465"].map(checkIsPeselMale)).toEqual([true, false]));
