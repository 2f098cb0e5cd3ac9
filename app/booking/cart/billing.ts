import type { Territory, UserRecord } from "app/core/entities/account";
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

/** The backend expects all nine, also where there is nothing to tell: a village has no streets. */
const toInvoice = ({
  nip = "",
  name = "",
  street = "",
  propertyNumber = "",
  apartmentNumber = "",
  city = "",
  postal = "",
  firstName = "",
  lastName = "",
}: Partial<InvoiceData>): InvoiceData => ({
  nip,
  name,
  street,
  propertyNumber,
  apartmentNumber,
  city,
  postal,
  firstName,
  lastName,
});

export const toPersonInvoice = ({ firstName, lastName, territory }: UserRecord) => {
  const { street, city, code }: Partial<Territory> = territory ?? {};
  return toInvoice({
    firstName,
    lastName,
    street: street?.name,
    propertyNumber: street?.local1,
    apartmentNumber: street?.local2,
    city: city?.name,
    postal: code,
  });
};

export const toCompanyInvoice = ({ zipCode, ...company }: CompanyData) => toInvoice({ ...company, postal: zipCode });
