import { isComputedProp } from "mobx";
import { Filters } from "app/core/enums";
import { rootStore } from "app/rootStoreInstance";

test("x", () => {
  const { filterStore } = rootStore.stores;
  expect(isComputedProp(filterStore, "filtersDate")).toBe(true);
  filterStore.selectFilter({ id: 2 }, Filters.DATE);
  expect(filterStore.selectedFiltersDate.map(({ title }) => title)).toEqual(["Wtorki"]);
  expect(filterStore.isAnyDate).toBe(false);
  filterStore.clearFilters();
  expect(filterStore.isAnyDate).toBe(true);
});
