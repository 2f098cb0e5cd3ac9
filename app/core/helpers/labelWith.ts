import { type TxKey, translate } from "app/core/translate";

/** Tells screen readers what a button does, and for which entry of a list. What an entry lacks is left out. */
export const labelWith = (tx: TxKey, ...details: (string | undefined)[]) =>
  [translate(tx), details.filter(Boolean).join(", ")].filter(Boolean).join(": ");
