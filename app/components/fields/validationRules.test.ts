/*
 * Tries the rule sets as a user meets them: the first table sends a value through a real
 * react-hook-form control and compares the one message that comes back. The new password is judged
 * differently, by calling its checks directly, because there the full list of failing checks
 * matters and not just the first. Expected messages are the Polish texts, so a changed translation
 * breaks these tests too.
 */
import { createFormControl } from "react-hook-form";
import {
  companyBillingValidationRules,
  emailValidationRules,
  firstNameValidationRules,
  getMinTextLengthValidationRules,
  lastNameValidationRules,
  local1ValidationRules,
  newPasswordValidationRules,
  peselAndAdultValidationRules,
  peselAndRequireAdultValidationRules,
  peselValidationRules,
  phoneValidationRules,
  postalValidationRules,
  requiredRuleBasic,
  type ValidationRules,
} from "app/components/fields/validationRules";
import { makePesel } from "backend/data/identityNumbers";

/** What a form says of the field: the first broken rule's message, "" for one without, nothing for a good value. */
const judge = async (rules: ValidationRules, value: string) => {
  // The form control works without a component, so no rendering is needed.
  const form = createFormControl({ defaultValues: { field: value } });
  form.register("field", rules);
  // Validation is asynchronous, and the field has no error to read until it has finished.
  await form.trigger("field");
  const { error } = form.getFieldState("field");
  // A good value has no error object and gives undefined, while a rule without a message gives "",
  // so the two stay distinguishable.
  return error && (error.message ?? "");
};

/**
 * This number and the next lie on either side of adulthood, so the set that requires an adult is
 * seen both refusing and accepting.
 */
const child = makePesel(new Date("2019-01-07"), 1);
const adult = "44051401359";

// The order of rules decides several rows. Eight digits break the phone's own length check, but
// with a minimum of 9 spread in, the built-in rule speaks first. "+48600700" has nine characters,
// so only the digit check can refuse it.
test.each<[string, ValidationRules, string, string | undefined]>([
  ["an empty field that must only be filled", requiredRuleBasic, "", ""],
  ["the shortest e-mail", emailValidationRules, "a@b.c", undefined],
  ["an e-mail without a dot after its at sign", emailValidationRules, "jan.nowak@poczta", "Niepoprawny format e-mail"],
  ["a name that counts its blanks", firstNameValidationRules, " Anna ", undefined],
  ["a name of blanks", firstNameValidationRules, "   ", "Nieprawidłowy format"],
  ["a name of one letter", firstNameValidationRules, "A", "Min. wymagana długość: 2"],
  ["a double first name", firstNameValidationRules, "Anna-Maria", "Nieprawidłowy format"],
  ["a double last name", lastNameValidationRules, "Żółć-Źdźbło Łęcka", undefined],
  ["a name that is too long", lastNameValidationRules, "a".repeat(51), "Maks. 50 znaków"],
  ["a house number of blanks", local1ValidationRules, "  ", "Pole jest wymagane"],
  ["a phone number in groups", phoneValidationRules, "600 700 800", undefined],
  ["a phone number that is short", phoneValidationRules, "60070080", "Nieprawidłowy numer telefonu"],
  ["a phone number that is long", phoneValidationRules, "6007008001", "Nieprawidłowy numer telefonu"],
  ["a phone number with a sign", phoneValidationRules, "+48600700", "Nieprawidłowy format"],
  [
    "a short phone number with a minimum",
    { ...phoneValidationRules, ...getMinTextLengthValidationRules(9) },
    "60070080",
    "Min. wymagana długość: 9",
  ],
  ["a postal code without its dash", postalValidationRules, "00950", "Nieprawidłowy format"],
  ["a tax number of 9 digits", companyBillingValidationRules, "123456789", "NIP musi składać się z 10 cyfr"],
  ["a tax number with dashes", companyBillingValidationRules, "123-45-67-890", "NIP musi składać się z 10 cyfr"],
  ["a child's PESEL", peselValidationRules, child, undefined],
  ["a PESEL of tomorrow", peselValidationRules, makePesel(new Date("2027-03-27"), 1), "PESEL jest nieprawidłowy"],
  ["an adult's PESEL for a child", peselAndAdultValidationRules, adult, "Wprowadzono PESEL osoby dorosłej"],
  ["a child's PESEL for an adult", peselAndRequireAdultValidationRules, child, "Wprowadzono PESEL osoby małoletniej"],
  ["an adult's PESEL for an adult", peselAndRequireAdultValidationRules, adult, undefined],
])("judges %s", async (_, rules, value, expected) => expect(await judge(rules, value)).toBe(expected));

// Names are expected in the order in which the checks are declared. "Haslo1!aaaa" has 11
// characters, one too few. The third row shows that a blank in the middle passes and that "ą" does
// not count as a lowercase letter.
test.each([
  ["a", "minLength uppercaseOrLowercaseCharRegex hasNumericChar hasSpecialChar"],
  ["Dlugiehaslo1!", ""],
  ["DLUGIE HASLO1!ą", "uppercaseOrLowercaseCharRegex"],
  ["Dlugiehaslo1! ", "hasSpaces"],
  ["Haslo1!aaaa", "minLength"],
  ["Dlugiehaslo1-", "hasSpecialChar"],
])("names what the new password %j lacks", (password, expected) => {
  // A failed check answers with a message, which is truthy as well, so the result has to be
  // compared with true itself.
  const failing = Object.entries(newPasswordValidationRules.validate).filter(([, passes]) => passes(password) !== true);
  expect(failing.map(([name]) => name).join(" ")).toBe(expected);
});

test("a new password may hold any of the 14 special characters", () => {
  const { hasSpecialChar } = newPasswordValidationRules.validate;
  expect([..."!@#$%^&*.,?;:'"].filter((character) => hasSpecialChar(character) === true)).toHaveLength(14);
});
