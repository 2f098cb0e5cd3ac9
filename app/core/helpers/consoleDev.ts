import { withoutSecrets } from "app/core/helpers/withoutSecrets";

/** What goes wrong by itself in life, such as a lost connection, comes as another error or as none. */
const FAULTS = ["TypeError", "ReferenceError", "RangeError"];

const toText = (value: unknown) =>
  withoutSecrets(value instanceof Error ? (value.stack ?? value.message) : (JSON.stringify(value) ?? ""));

/**
 * Tells developers what the app goes on without, in the console of a development build: a fault in the code as an error,
 * all else only where the console shows details. Patients' builds write nothing.
 */
export const consoleDev = (label: string, ...values: unknown[]): void => {
  if (!__DEV__) return;
  const isFault = values.some((value) => value instanceof Error && FAULTS.includes(value.name));
  const write = isFault ? console.error : console.debug;
  write(label, ...values.map(toText));
};
