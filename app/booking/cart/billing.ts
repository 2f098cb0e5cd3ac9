import type { UserRecord } from "app/core/entities/account";
import type { CompanyData, InvoiceData } from "app/core/entities/booking";
import type { TxKey } from "app/core/translate";

/** Whom the invoice is for. */
export const BillingType = { IndividualBilling: "individualBilling", CompanyBilling: "companyBilling" } as const;
export type BillingType = (typeof BillingType)[keyof typeof BillingType];

type BillingRow = { name: keyof InvoiceData; labelTx: TxKey };

const ADDRESS_FORM: BillingRow[] = [
  { name: "street", labelTx: "schedule.billing.street" },
  { name: "propertyNumber", labelTx: "schedule.billing.propertyNumber" },
  { name: "apartmentNumber", labelTx: "schedule.billing.apartmentNumber" },
  { name: "city", labelTx: "schedule.billing.city" },
  { name: "postal", labelTx: "schedule.billing.postal" },
];

export const INDIVIDUAL_BILLING_FORM: BillingRow[] = [
  { name: "firstName", labelTx: "schedule.billing.firstName" },
  { name: "lastName", labelTx: "schedule.billing.lastName" },
  ...ADDRESS_FORM,
];

export const COMPANY_BILLING_FORM: BillingRow[] = [
  { name: "name", labelTx: "schedule.billing.companyName" },
  ...ADDRESS_FORM,
];

const BILLING_FORM_EMPTY_DEFAULT_VALUES: InvoiceData = {
  nip: "",
  name: "",
  street: "",
  propertyNumber: "",
  apartmentNumber: "",
  city: "",
  postal: "",
  firstName: "",
  lastName: "",
};

export const toPersonInvoice = ({ firstName = "", lastName = "", territory }: UserRecord): InvoiceData => ({
  ...BILLING_FORM_EMPTY_DEFAULT_VALUES,
  firstName,
  lastName,
  street: territory?.street.name ?? "",
  propertyNumber: territory?.street.local1 ?? "",
  apartmentNumber: territory?.street.local2 ?? "",
  city: territory?.city.name ?? "",
  postal: territory?.code ?? "",
});

export const toCompanyInvoice = ({ zipCode, ...company }: CompanyData): InvoiceData => ({
  ...BILLING_FORM_EMPTY_DEFAULT_VALUES,
  ...company,
  postal: zipCode,
});
