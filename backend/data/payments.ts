import { type Checked, optional, text } from "../http/checks.ts";

export const invoiceShape = {
  nip: text,
  name: text,
  street: text,
  propertyNumber: text,
  apartmentNumber: optional(text),
  city: text,
  postal: text,
  firstName: text,
  lastName: text,
};

export type Invoice = Checked<typeof invoiceShape>;

/** What the payment operator knows of one visit in a cart. */
export type Payment = {
  bookingId: number;
  /** Where the web version that opened the operator's page is served; empty for a phone. */
  appAddress: string;
  /** When the operator will have seen the money; nothing before the patient has paid. */
  confirmedAt?: number;
};
