import { actionBound, makeObservable, observable } from "mobx";
import { BaseStore } from "app/core/BaseStore";
import type { CurrentFilters, FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import type { RootStore } from "app/RootStore";

const noFilters = () =>
  Object.fromEntries(Object.values(Filters).map((kind) => [kind, [] as FilterBadge[]])) as CurrentFilters;

export class Filter extends BaseStore {
  /** What can be chosen, by kind. */
  filters = noFilters();

  constructor(rootStore: RootStore) {
    super(rootStore);
    makeObservable(this, { filters: observable, setFilters: actionBound });
    this.setInitialState();
  }

  setFilters(kind: Filters, badges: FilterBadge[]) {
    this.filters[kind] = badges;
  }
}
