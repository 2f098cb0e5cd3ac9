import { Refusal } from "./Refusal.ts";
import { Upload } from "./Upload.ts";

/** Reads one value of a request; throws the expectation in words when the value is odd. */
export type Check<T> = (value: unknown) => T;
export type Shape = Record<string, Check<unknown>>;
export type Checked<S extends Shape> = { [K in keyof S]: ReturnType<S[K]> };

class Unexpected extends Error {
  /** Names of the fields that lead to the odd value, outermost first. */
  path: string[] = [];
}

const expect = <T>(isRight: boolean, value: T, expectation: string): T => {
  if (!isRight) throw new Unexpected(expectation);
  return value;
};

export const text: Check<string> = (value) => expect(typeof value === "string", value as string, "tekst");

export const filledText: Check<string> = (value) =>
  expect(typeof value === "string" && value.trim() !== "", value as string, "niepusty tekst");

export const matching =
  (pattern: RegExp, expectation: string): Check<string> =>
  (value) =>
    expect(typeof value === "string" && pattern.test(value), value as string, expectation);

export const phoneNumber = matching(/^\d{9}$/, "9 cyfr");

export const flag: Check<boolean> = (value) =>
  expect(value === true || value === false, value as boolean, "true albo false");

export const integer: Check<number> = (value) =>
  expect(Number.isSafeInteger(value), value as number, "liczba całkowita");

export const number: Check<number> = (value) => expect(Number.isFinite(value), value as number, "liczba");

export const upload: Check<Upload> = (value) => expect(value instanceof Upload, value as Upload, "plik");

export const dateTime: Check<Date> = (value) => {
  const time = new Date(typeof value === "string" ? value : Number.NaN);
  return expect(!Number.isNaN(time.getTime()), time, "data i godzina");
};

export const anyRecord: Check<Record<string, unknown>> = (value) =>
  expect(isRecord(value), value as Record<string, unknown>, "obiekt");

/** Numbers and flags of a query travel as text. */
export const integerText: Check<number> = (value) =>
  expect(typeof value === "string" && /^-?\d+$/.test(value), Number(value), "liczba całkowita");

export const flagText: Check<boolean> = (value) =>
  expect(value === "true" || value === "false", value === "true", "true albo false");

export const oneOf =
  <const T extends string | number>(...choices: T[]): Check<T> =>
  (value) =>
    expect(choices.includes(value as T), value as T, `jedno z: ${choices.join(", ")}`);

export const optional =
  <T>(check: Check<T>): Check<T | undefined> =>
  (value) =>
    value === undefined || value === null ? undefined : check(value);

/** The same fields, each of which may be missing. */
export const partial = <S extends Shape>(shape: S) =>
  Object.fromEntries(Object.entries(shape).map(([name, check]) => [name, optional(check)])) as {
    [K in keyof S]: Check<ReturnType<S[K]> | undefined>;
  };

export const listOf =
  <T>(check: Check<T>): Check<T[]> =>
  (value) =>
    expect(Array.isArray(value), value as unknown[], "lista").map((item, index) => checkAt(String(index), check, item));

/** Takes the fields of the shape and refuses any other. */
export const record =
  <S extends Shape>(shape: S): Check<Checked<S>> =>
  (value) => {
    const given = anyRecord(value);
    for (const name of Object.keys(given)) if (!Object.hasOwn(shape, name)) checkAt(name, unknownField, given[name]);
    return Object.fromEntries(
      Object.entries(shape).map(([name, check]) => [name, checkAt(name, check, given[name])]),
    ) as Checked<S>;
  };

const unknownField: Check<never> = () => {
  throw new Unexpected("nieznane pole");
};

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

const checkAt = <T>(name: string, check: Check<T>, value: unknown): T => {
  try {
    return check(value);
  } catch (problem) {
    if (problem instanceof Unexpected) problem.path.unshift(name);
    throw problem;
  }
};

/** Reads a query or a body by its shape, or refuses the request with the reason. */
export const checkRequest = <S extends Shape>(given: unknown, shape: S): Checked<S> => {
  try {
    return record(shape)(given);
  } catch (problem) {
    if (!(problem instanceof Unexpected)) throw problem;
    throw new Refusal(
      400,
      `Nieprawidłowe żądanie: ${[problem.path.join("."), problem.message].filter(Boolean).join(", ")}`,
    );
  }
};
