import { parseISODate, subTimeToDate } from "app/core/helpers/dates";

const ADULT_AGE = 18;
const WEIGHTS = [1, 3, 7, 9, 1, 3, 7, 9, 1, 3];
/** Added to the month of everyone born from 2000 on. */
const CENTURY_STEP = 20;

const getMonth = (pesel: string) => Number(pesel.slice(2, 4)) % CENTURY_STEP;

const hasRightCheckDigit = (pesel: string) => {
  const sum = WEIGHTS.reduce((total, weight, index) => total + weight * Number(pesel[index]), 0);
  return Number(pesel[10]) === (10 - (sum % 10)) % 10;
};

export const validatePesel = (pesel: string) => {
  if (!/^\d{11}$/.test(pesel)) return false;
  const month = getMonth(pesel);
  const day = Number(pesel.slice(4, 6));
  return month >= 1 && month <= 12 && day >= 1 && day <= 31 && hasRightCheckDigit(pesel);
};

export const getDateFromPesel = (pesel: string) => {
  const century = Number(pesel[2]) >= 2 ? "20" : "19";
  const month = String(getMonth(pesel)).padStart(2, "0");
  return parseISODate(`${century}${pesel.slice(0, 2)}-${month}-${pesel.slice(4, 6)}`);
};

export const validatePeselIsAdult = (pesel: string) =>
  getDateFromPesel(pesel) <= subTimeToDate(new Date(), { years: ADULT_AGE });

export const validatePeselIsAfterToday = (pesel: string) => getDateFromPesel(pesel) > new Date();

export const checkIsPeselMale = (pesel: string) => Number(pesel.at(-2)) % 2 === 1;
