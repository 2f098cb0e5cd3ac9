import type { Booking, CompanyData } from "app/core/entities/booking";
import { valuesOf } from "app/core/helpers/lists";
import { MMKVStorage } from "app/platform/storage";

const KEY = "companyOfCart";

type Kept = { company: CompanyData; bookingIds: number[] };

/**
 * The web version is gone while the patient pays. Whoever comes back without having paid would otherwise get the next
 * invoice in their own name.
 */
export const keepCompanyOfCart = (cart: Booking[], company?: CompanyData) => {
  if (!company) return MMKVStorage.delete(KEY);
  const kept: Kept = { company, bookingIds: [...valuesOf(cart, "id")] };
  return MMKVStorage.set(KEY, JSON.stringify(kept));
};

export const findCompanyOfCart = (cart: Booking[]) => {
  const text = MMKVStorage.getString(KEY);
  if (!text) return undefined;
  const { company, bookingIds }: Kept = JSON.parse(text);
  return cart.some(({ id }) => bookingIds.includes(id)) ? company : undefined;
};
