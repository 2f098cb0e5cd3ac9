import { fullAddressText, getFacilityAddress, isUserAddressComplete } from "app/core/helpers/addresses";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";
import {
  checkIfStringIsHTML,
  formatPhoneNumber,
  getRecommendationTimeText,
  labelWithCounting,
} from "app/core/helpers/texts";

/** The test flavour writes addresses shorter. */
jest.mock("app/core/constants", () => ({ ...jest.requireActual("app/core/constants"), IS_TEST_APP: false }));

test.each([
  ["600-100-200", "600 100 200"],
  ["+48 600 100 200", "600 100 200"],
  ["0048600100200", "600 100 200"],
  ["486 001 002 00", "600 100 200"],
  ["480 100 20", "480 100 20"],
  ["", ""],
])("groups the phone number %p", (text, expected) => expect(formatPhoneNumber(text)).toBe(expected));

test.each([
  ["2027-01-01", "mniej niż miesiąc"],
  ["2026-12-01", "miesiąc"],
  ["2026-09-01", "4 miesiące"],
  ["2026-08-01", "5 miesięcy"],
  ["2026-01-01", "12 miesięcy"],
  ["2025-04-01", "21 miesięcy"],
  ["2025-03-01", "22 miesiące"],
  ["2017-09-01", "112 miesięcy"],
  ["2027-03-01", "kilka miesięcy"],
  ["", "kilka miesięcy"],
])("tells how long ago %p was", (lastVisit, expected) =>
  expect(getRecommendationTimeText(lastVisit, "2027-01-01T12:00:00")).toBe(expected),
);

test.each([
  [undefined, undefined, undefined, ""],
  ["lek.", undefined, "NOWAK", "Brak danych"],
  ["lek.", "ANNA MARIA", "NOWAK-ŻÓŁĆ DE", "lek. Nowak-Żółć De Anna Maria"],
  [undefined, "jan", "Kowalski ", "Kowalski Jan"],
])("names the doctor %p %p %p", (degree, firstName, lastName, expected) =>
  expect(formatFullPersonnelName(degree, firstName, lastName)).toBe(expected),
);

const address = { city: "Łódź", street: "Piotrkowska", local1: "12", local2: "3", postal: "90-001" };

test.each([
  ["with the name", { name: "Oddział", address }, false, "Oddział, Łódź ul.Piotrkowska 12/3"],
  ["alone", { name: "Oddział", address: { ...address, local2: "" } }, true, "Łódź ul.Piotrkowska 12"],
  ["without a postal code", { name: "Oddział", address: { ...address, postal: "" } }, true, "Oddział, Adres nieznany"],
])("writes a facility's address %s", (_, facility, addressOnly, expected) =>
  expect(fullAddressText(facility, addressOnly)).toBe(expected),
);

test.each([
  ["whole", address, "Piotrkowska 12/3, 90-001 Łódź"],
  ["in a place without streets", { ...address, street: "", local2: "" }, "12, 90-001 Łódź"],
])("writes an address as on an envelope: %s", (_, place, expected) => expect(getFacilityAddress(place)).toBe(expected));

test("an address is complete without a street's name, but not without a house number", () => {
  const place = { id: 1, name: "Wólka" };
  const places = { voivodeship: place, county: place, municipality: place, city: place, code: "05-001" };
  const isComplete = (local1: string) =>
    isUserAddressComplete({ territory: { ...places, street: { name: "", local1, local2: "" } } });
  expect([isComplete("7"), isComplete(""), isUserAddressComplete({})]).toEqual([true, false, false]);
});

test("counts what was chosen", () => {
  expect(labelWithCounting("Oddział", false, 2)).toBe("Oddział (2)");
  expect(labelWithCounting("Oddział", false, 0)).toBe("Oddział ");
  expect(labelWithCounting("Oddział", true, 2)).toBe("Oddział ");
});

test("tells HTML from a text with a lone sign", () =>
  expect(["wynik < 5", "a <b>b</b>", "<>"].map(checkIfStringIsHTML)).toEqual([false, true, false]));
