import type { CurrentFilters, FilterBadge } from "app/core/entities/search";
import type { PageRange } from "app/core/PagedList";

/** What the catalogue is asked for: one page of what goes with the filters chosen so far. */
export type CatalogueSearch = PageRange & {
  /** Typed by the patient. */
  name?: string;
  filters: CurrentFilters;
  pozOnly: boolean;
  /** Guests have none. */
  userId?: number;
};

export const idsOf = (badges: FilterBadge[]) => badges.map(({ id }) => id);

/** The days and hours don't count here, and without a service there is nothing to look for. */
export const toCatalogueQuery = ({ name = "", filters, ...search }: CatalogueSearch) => {
  const [service] = filters.services;
  if (!service) throw new Error("bad-data");
  return {
    ...search,
    name,
    serviceId: service.id,
    funds: filters.payers.map(({ payerType }) => payerType),
    localizationId: idsOf(filters.location),
    facilityId: idsOf(filters.facilities),
    personnelId: idsOf(filters.personnel),
  };
};
