const checkDigit = (digits: string, weights: number[]) =>
  weights.reduce((sum, weight, index) => sum + weight * Number(digits[index]), 0);

export const isPeselValid = (pesel: string) =>
  /^\d{11}$/.test(pesel) && checkDigit(pesel, [1, 3, 7, 9, 1, 3, 7, 9, 1, 3, 1]) % 10 === 0;

/** The valid PESEL of a person born that day; `serial` 0 to 9999, its last digit odd for men. */
export const makePesel = (birthDate: Date, serial: number) => {
  const year = birthDate.getUTCFullYear();
  const month = birthDate.getUTCMonth() + 1 + (year >= 2000 ? 20 : 0);
  const digits =
    [year % 100, month, birthDate.getUTCDate()].map((part) => String(part).padStart(2, "0")).join("") +
    String(serial).padStart(4, "0");
  return digits + ((10 - (checkDigit(digits, [1, 3, 7, 9, 1, 3, 7, 9, 1, 3]) % 10)) % 10);
};

export const birthDateOfPesel = (pesel: string) => {
  const month = Number(pesel.slice(2, 4));
  const century = [1900, 2000, 2100, 2200, 1800][Math.floor(month / 20)] ?? 1900;
  return new Date(Date.UTC(century + Number(pesel.slice(0, 2)), (month % 20) - 1, Number(pesel.slice(4, 6))));
};
