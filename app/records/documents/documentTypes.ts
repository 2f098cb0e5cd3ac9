import { MyDocumentTypeValue } from "app/core/enums";

/** The tabs, in their order. */
export const documentTypes = [
  { label: "Medyczne", value: MyDocumentTypeValue.Medical },
  { label: "Prywatne", value: MyDocumentTypeValue.Private },
  { label: "Rozliczenia", value: MyDocumentTypeValue.Billing },
];
