import { useEffect, useState } from "react";
import { bookingsApi } from "app/api/bookingsApi";
import { BillingType, toCompanyInvoice, toPersonInvoice } from "app/booking/cart/billing";
import { findCompanyOfCart, keepCompanyOfCart } from "app/booking/cart/companyOfCart";
import type { CompanyData, InvoiceData } from "app/core/entities/booking";
import { useAppForm } from "app/core/helpers/useAppForm";
import { LatestCall } from "app/core/LatestCall";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/** What stands on the invoice: the patient's own data, or those of a company that the register knows. */
export const useInvoice = () => {
  const { authStore, bookingStore, modalStore } = useStores().stores;
  const { bookingsCart } = bookingStore;
  const [company, setCompany] = useState<CompanyData | undefined>(() => findCompanyOfCart(bookingsCart));
  const [billing, setBilling] = useState<BillingType>(
    company ? BillingType.CompanyBilling : BillingType.IndividualBilling,
  );
  const [search] = useState(() => new LatestCall());
  const { control, handleSubmit, reset, setError, subscribe } = useAppForm({
    defaultValues: { nip: company?.nip ?? "" },
  });
  // What comes for a number that stands there no more is no answer.
  useEffect(() => subscribe({ formState: { values: true }, callback: search.reset }), [subscribe, search]);

  const clearCompany = () => {
    reset({ nip: "" });
    setCompany(undefined);
  };
  const chooseBilling = (chosen: BillingType) => {
    clearCompany();
    setBilling(chosen);
  };
  const findCompany = handleSubmit(({ nip }) => {
    search.run(
      () => bookingsApi.fetchCompanyDataByNIP(nip),
      (answer) => (answer.error ? modalStore.handleErrorMessage(answer.errorMessage) : setCompany(answer.data)),
    );
  });

  const { isProfileKnown, user } = authStore;
  const person = isProfileKnown && user ? toPersonInvoice(user) : undefined;
  const isCompany = billing === BillingType.CompanyBilling;
  const invoice = isCompany ? company && toCompanyInvoice(company) : person;

  /** Gives a handler that starts a payment once the invoice is complete, and one payment at a time. */
  const withInvoice = (pay: (invoice: InvoiceData) => unknown) =>
    handleSubmit(() => {
      if (invoice) {
        keepCompanyOfCart(bookingsCart, company);
        return pay(invoice);
      }
      setError("nip", { message: translate("schedule.billing.loadGusData") }, { shouldFocus: true });
    });

  return {
    billing,
    chooseBilling,
    invoice,
    control,
    findCompany,
    isSearching: search.isLoading,
    clearCompany,
    withInvoice,
  };
};

export type Invoice = ReturnType<typeof useInvoice>;
