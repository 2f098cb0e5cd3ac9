/*
 * Builds the rule sets that forms give to their fields, out of react-hook-form's built-in rules
 * and named checks. The form tries required and the lengths first, then the checks in their
 * declared order, and by default stops at the first that fails. Messages of checks are translated
 * when a check fails, those of built-in rules as soon as the set is built, apart from two getters
 * that wait until they are read.
 */
import { MAX_TEXT_LENGTH } from "app/core/constants";
import {
  hasNoSpacesRegex,
  lastNameRegex,
  lowercaseCharRegex,
  numericCharRegex,
  onlyLettersRegex,
  onlyNumbersRegex,
  postalCodeRegexPL,
  simpleEmailRegex,
  specialCharRegex,
  uppercaseCharRegex,
  whiteSpaceRegex,
} from "app/core/helpers/patterns";
import { validatePesel, validatePeselIsAdult, validatePeselIsAfterToday } from "app/core/helpers/pesel";
import { type TxKey, translate } from "app/core/translate";

/**
 * Inclusive: 12 characters pass and 11 do not.
 */
const MIN_PASSWORD_LENGTH = 12;

/** True, or the message of what is wrong. */
type Check = (value: string) => true | string;

/** A form field's `rules`. Sets are merged by spreading them into one; forms tell the checks apart by their names. */
export type ValidationRules = {
  /**
   * With true the field is marked as faulty but the error carries no text.
   */
  required?: string | true;
  /**
   * The form skips both length rules for an empty value, so they do not make a field required.
   */
  minLength?: { value: number; message: string };
  maxLength?: { value: number; message: string };
  /**
   * Spreading one set over another replaces this whole record. To keep the earlier checks, spread
   * the inner `validate` as well, as the PESEL sets do.
   */
  validate?: Record<string, Check>;
};

/** Some texts come later than this file. */
const check =
  (passes: (value: string) => boolean, messageTx: TxKey): Check =>
  (value) =>
    passes(value) || translate(messageTx);

/**
 * Used for judging only; the value in the form keeps its spaces.
 */
const withoutSpaces = (text: string) => text.replace(whiteSpaceRegex, "");

/** Names are judged without the blanks around them, but blanks alone are no name. */
const isNameOf = (pattern: RegExp) => (value: string) => value.trim() !== "" && pattern.test(value.trim());

/**
 * The minimum goes into the rule and into its message, so the two cannot drift apart.
 */
export const getMinTextLengthValidationRules = (minimum = 2) => ({
  minLength: { value: minimum, message: translate("error.textIsToShort_short", { value: minimum }) },
});

const getMaxTextLengthValidationRules = (maximum = MAX_TEXT_LENGTH) => ({
  maxLength: { value: maximum, message: translate("error.textIsToLong_short") },
});

/** Marks the field without a message. */
export const requiredRuleBasic = { required: true } satisfies ValidationRules;

const requiredRuleWithMessage = { required: translate("error.fieldIsRequired") } satisfies ValidationRules;

/**
 * The date is only looked at once the number itself is valid. A birth date after today gets the
 * same message as a malformed number.
 */
export const peselValidationRules = {
  required: translate("error.peselIsRequired"),
  validate: {
    isCorrectPesel: check((value) => validatePesel(value) && !validatePeselIsAfterToday(value), "error.wrongPesel"),
  },
} satisfies ValidationRules;

/** For a child's account. */
export const peselAndAdultValidationRules = {
  ...peselValidationRules,
  validate: {
    ...peselValidationRules.validate,
    isAdult: check((value) => !validatePeselIsAdult(value), "error.notAdultPesel"),
  },
} satisfies ValidationRules;

/**
 * The check has the same name as in the set for children but the opposite meaning, so of two
 * merged sets the later one wins. It runs after isCorrectPesel, and so on a valid number.
 */
export const peselAndRequireAdultValidationRules = {
  ...peselValidationRules,
  validate: { ...peselValidationRules.validate, isAdult: check(validatePeselIsAdult, "error.adultPesel") },
} satisfies ValidationRules;

export const emailValidationRules = {
  required: translate("error.emailIsRequired"),
  validate: { isEmail: check((value) => simpleEmailRegex.test(value), "error.email") },
} satisfies ValidationRules;

/**
 * Only emptiness is judged here; the demands on a new password do not apply.
 */
export const currentPasswordValidationRules = {
  required: translate("error.passwordIsRequired"),
} satisfies ValidationRules;

/**
 * Length is a named check here and not the built-in rule, so it can be reported beside the others.
 * hasSpaces, despite its name, passes when the pattern for no spaces matches.
 */
export const newPasswordValidationRules = {
  required: translate("error.passwordIsRequired"),
  validate: {
    minLength: check((value) => value.length >= MIN_PASSWORD_LENGTH, "error.passwordMustBeAtLeast"),
    uppercaseOrLowercaseCharRegex: check(
      (value) => uppercaseCharRegex.test(value) && lowercaseCharRegex.test(value),
      "error.upperOrLowercase",
    ),
    hasNumericChar: check((value) => numericCharRegex.test(value), "error.numeric"),
    hasSpecialChar: check((value) => specialCharRegex.test(value), "error.special"),
    hasSpaces: check((value) => hasNoSpacesRegex.test(value), "error.noSpaces"),
  },
} satisfies ValidationRules;

/**
 * Lengths count the blanks around a name, while the pattern sees it trimmed.
 */
export const firstNameValidationRules = {
  required: translate("error.nameIsRequired"),
  ...getMinTextLengthValidationRules(),
  ...getMaxTextLengthValidationRules(),
  validate: { onlyLetters: check(isNameOf(onlyLettersRegex), "error.wrongFormat") },
} satisfies ValidationRules;

/**
 * Differs from the first name in its pattern, which also takes double names with a dash or a
 * space.
 */
export const lastNameValidationRules = {
  required: translate("error.lastNameIsRequired"),
  ...getMinTextLengthValidationRules(),
  ...getMaxTextLengthValidationRules(),
  validate: { onlyLettersOrDashOrSpace: check(isNameOf(lastNameRegex), "error.wrongFormat") },
} satisfies ValidationRules;

/** The number of a house or of a document. */
export const local1ValidationRules = {
  ...requiredRuleWithMessage,
  ...getMaxTextLengthValidationRules(),
  validate: { isFilled: check((value) => value.trim() !== "", "error.fieldIsRequired") },
} satisfies ValidationRules;

/** Flat number, which a house may lack. */
export const local2ValidationRules = getMaxTextLengthValidationRules() satisfies ValidationRules;

/**
 * The dash is part of the format: "00950" is refused.
 */
export const postalValidationRules = {
  ...requiredRuleWithMessage,
  validate: { postalCode: check((value) => postalCodeRegexPL.test(value), "error.wrongFormat") },
} satisfies ValidationRules;

/**
 * "600 700 800" is judged as nine digits.
 */
export const phoneValidationRules = {
  required: translate("error.phoneIsRequired"),
  validate: {
    onlyNumbers: check((value) => onlyNumbersRegex.test(withoutSpaces(value)), "error.wrongFormat"),
    length: check((value) => withoutSpaces(value).length === 9, "error.numberIsWrong_short"),
  },
} satisfies ValidationRules;

/**
 * Spaces are not removed first, unlike in a phone number.
 */
export const checkTestResultsValidationRules = {
  required: translate("error.testCodeIsRequired"),
  validate: { onlyNumbers: check((value) => onlyNumbersRegex.test(value), "error.wrongFormat") },
} satisfies ValidationRules;

export const appFeedbackValidationRules = {
  ...requiredRuleWithMessage,
  // This text comes later than the file.
  get minLength() {
    // Spreading this set into another reads the getter at once and fixes the text at that moment.
    return { value: 10, message: translate("appRating.feedbackLength") };
  },
} satisfies ValidationRules;

/** The company's tax number on an invoice. */
export const companyBillingValidationRules = {
  ...requiredRuleWithMessage,
  // This text comes later than the file.
  get minLength() {
    // Nine digits fail here. "123-45-67-890" is long enough with its 13 characters and is stopped
    // by the digit check, with the same message.
    return { value: 10, message: translate("schedule.billing.nipValidation") };
  },
  validate: { onlyNumbers: check((value) => onlyNumbersRegex.test(value), "schedule.billing.nipValidation") },
} satisfies ValidationRules;
