import type { Booking, CompanyData } from "app/core/entities/booking";
import { MMKVLoad, MMKVRemove, MMKVSave } from "app/core/helpers/deviceStorage";
import { valuesOf } from "app/core/helpers/lists";

const KEY = "companyOfCart";

type Kept = { company: CompanyData; bookingIds: number[] };

/**
 * The web version is gone while the patient pays. Whoever comes back without having paid would otherwise get the next
 * invoice in their own name.
 */
export const keepCompanyOfCart = (cart: Booking[], company?: CompanyData) => {
  if (company) MMKVSave(KEY, { company, bookingIds: [...valuesOf(cart, "id")] } satisfies Kept);
  else MMKVRemove(KEY);
};

export const findCompanyOfCart = (cart: Booking[]) => {
  const kept = MMKVLoad<Kept>(KEY, "object");
  return kept && cart.some(({ id }) => kept.bookingIds.includes(id)) ? kept.company : undefined;
};
