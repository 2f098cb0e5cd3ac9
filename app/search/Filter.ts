import { BaseStore } from "app/core/BaseStore";
import type { CurrentFilters, FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";

const noFilters = () =>
  Object.fromEntries(Object.values(Filters).map((kind) => [kind, [] as FilterBadge[]])) as CurrentFilters;

export class Filter extends BaseStore {
  /** What can be chosen, by kind. */
  filters = noFilters();

  setFilters(kind: Filters, badges: FilterBadge[]) {
    this.filters = { ...this.filters, [kind]: badges };
  }
}
