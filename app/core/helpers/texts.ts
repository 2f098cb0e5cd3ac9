import { calculateDifferenceInMonths, type DateValue } from "app/core/helpers/dates";
import { translate } from "app/core/translate";

export const titleCase = (text = "") => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();

/** For what backends send in capitals. Any other text stands as it is. */
export const withoutCapitals = (text: string) => (text === text.toUpperCase() ? titleCase(text) : text);

export const labelWithCounting = (label: string, isCountHidden: boolean, count: number) =>
  `${label} ${!isCountHidden && count > 0 ? `(${count})` : ""}`;

/** Phones fill in their number with the country's prefix. */
const COUNTRY_PREFIX = /^(00)?48(?=\d{9}$)/;

export const formatPhoneNumber = (text: string) =>
  text.replace(/\D/g, "").replace(COUNTRY_PREFIX, "").replace(/.{3}/g, "$& ").trimEnd();

/** For a number that has to stay on one line. */
export const withoutBreaks = (text: string) => text.replaceAll(" ", "\u00a0");

/** Somebody's phone number where it is read; backends write its digits alone. */
export const showPhoneNumber = (phone = "") => withoutBreaks(formatPhoneNumber(phone));

export const checkIfStringIsHTML = (text: string) => /<[^>]+>/.test(text);

/** 2 to 4 of a thing, also 22 to 24 and so on, but not 12 to 14. */
const isFew = (count: number) => [2, 3, 4].includes(count % 10) && ![12, 13, 14].includes(count % 100);

/** Which of a text's three forms stands behind a number. */
export const countForm = (count: number) => {
  if (count === 1) return "one";
  return isFew(count) ? "few" : "other";
};

/** How long ago the last visit was. */
export const getRecommendationTimeText = (lastVisit: DateValue, now: DateValue) => {
  const months = calculateDifferenceInMonths(now, lastVisit);
  if (months === 0) return translate("recommendation.time.lessThanMonth");
  if (months === 1) return translate("recommendation.time.oneMonth");
  if (!(months > 0)) return translate("recommendation.time.long");
  return `${months} ${translate(isFew(months) ? "recommendation.time.upTo4Months" : "recommendation.time.moreThan4Months")}`;
};
