const WEIGHTS = [6, 5, 7, 2, 3, 4, 5, 6, 7];

const checkDigit = (digits: string) =>
  WEIGHTS.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0) % 11;

/** Company tax numbers end in a check digit; one that would be 10 is never given out. */
export const isNipValid = (nip: string) => /^\d{10}$/.test(nip) && checkDigit(nip) === Number(nip[9]);

export type Company = {
  nip: string;
  name: string;
  /** Villages have none. */
  street?: string;
  propertyNumber: string;
  apartmentNumber?: string;
  city: string;
  zipCode: string;
};

const company = (
  digits: string,
  name: string,
  street: string | undefined,
  propertyNumber: string,
  apartmentNumber: string | undefined,
  zipCode: string,
  city: string,
): Company => ({ nip: digits + checkDigit(digits), name, street, propertyNumber, apartmentNumber, city, zipCode });

/** The register of companies. No tax office has the number 999, so none of these exists. */
export const companies = [
  company("999000101", "Piekarnia Pod Kasztanem Maria Wróbel", "Kwiatowa", "7", undefined, "02-539", "Warszawa"),
  company("999000102", "Tartak Leśne Wzgórze sp. z o.o.", "Leśna", "41", undefined, "05-500", "Piaseczno"),
  company(
    "999000103",
    "Biuro Projektów i Nadzoru Budowlanego „Trzy Mosty” spółka z ograniczoną odpowiedzialnością",
    "Długa",
    "18",
    "6",
    "31-147",
    "Kraków",
  ),
  company("999000104", "Przewozy Bursztyn s.c.", undefined, "3A", undefined, "80-209", "Chwaszczyno"),
];

export const findCompany = (nip: string) => companies.find((candidate) => candidate.nip === nip);
