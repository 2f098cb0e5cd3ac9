import type { Filters } from "app/core/enums";
import type { Filter } from "app/search/Filter";

/** Lets any value of some kinds do again, and lists anew what there is to choose from. */
export const acceptAny = (filterStore: Filter, kinds: Filters[], scheduleCountOnly = true) => {
  const [last, ...others] = kinds;
  for (const kind of others) filterStore.clearOneFilter(kind);
  return filterStore.selectMultipleFilters([], last, { scheduleCountOnly }, () =>
    Promise.all([
      filterStore.getLocations({ oldSelectedAndNotMatchingDisabledAndNew: true }),
      filterStore.getFacilities(),
      filterStore.getPersonnel(),
    ]),
  );
};
