import type { CurrentFilters } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import type { PageRange } from "app/core/PagedList";
import { queryOf } from "app/search/slotRequests";

/** What the catalogue is asked for: one page of what goes with the filters chosen so far. */
export type CatalogueSearch = PageRange & {
  /** Typed by the patient. */
  name?: string;
  filters: CurrentFilters;
  pozOnly: boolean;
  /** Guests have none. */
  userId?: number;
};

const { DATE: _date, TIME: _time, ...COUNTED } = Filters;

/** The days and hours don't count here, and without a service there is nothing to look for. */
export const toCatalogueQuery = ({ name = "", filters, ...search }: CatalogueSearch) => {
  if (filters.services.length === 0) throw new Error("bad-data");
  const { contractIds: _, ...query } = queryOf(filters, Object.values(COUNTED));
  return { ...search, ...query, name };
};
