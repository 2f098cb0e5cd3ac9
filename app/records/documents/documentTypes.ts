import type { ValueOf } from "app/core/enums";

export const MyDocumentTypeValue = {
  Billing: "billing",
  Medical: "medical",
  Private: "private",
} as const;
export type MyDocumentTypeValue = ValueOf<typeof MyDocumentTypeValue>;

/** The tabs, in their order. */
export const documentTypes = [
  { label: "Medyczne", value: MyDocumentTypeValue.Medical },
  { label: "Prywatne", value: MyDocumentTypeValue.Private },
  { label: "Rozliczenia", value: MyDocumentTypeValue.Billing },
];
