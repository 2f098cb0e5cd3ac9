import { consoleDev } from "app/core/helpers/consoleDev";

/** The order of members counts. */
export const areEqual = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/** Nothing for a text that is no JSON. */
export const parseJson = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};

/** Some servers wrap their error record in other text. */
export const parseJsonOutOfError = (text: unknown): Record<string, unknown> | null => {
  const record = typeof text === "string" && /\{.*\}/.exec(text)?.[0];
  if (!record) return null;
  try {
    return JSON.parse(record);
  } catch (error) {
    consoleDev("parseJsonOutOfError", error);
    return null;
  }
};
