import { Filters, Loadings } from "app/core/enums";
import type { Filter } from "app/search/Filter";
import type { MergeMode } from "app/search/filters/mergeAnswer";

const SELECT_MATCHING = { newAndMatchingSelectedOthersDisabled: true };
const DISABLE_OTHERS = { oldSelectedAndNotMatchingDisabledAndNew: true };

/** Near me takes the place of the towns. */
const getLocations = async (lists: Filter, mode?: MergeMode) => {
  if (!lists.isNearbyFilter) await lists.getLocations(mode);
};

const afterLocation = async (lists: Filter) => {
  await lists.getFacilities();
  await lists.getPersonnel();
};

const afterFacility = async (lists: Filter) => {
  if (lists.isAnyOf(Filters.FACILITIES)) {
    await lists.getPersonnel();
    await getLocations(lists);
  } else {
    await getLocations(lists, SELECT_MATCHING);
    await lists.getPersonnel({ ignoreLocationFilter: true });
    await lists.getFacilities();
  }
};

/** Where the doctor works isn't chosen too: the next doctor may work elsewhere. */
const afterPersonnel = async (lists: Filter) => {
  await getLocations(lists, DISABLE_OTHERS);
  await lists.getFacilities(
    lists.isAnyOf(Filters.PERSONNEL) && lists.isAnyOf(Filters.FACILITIES) ? {} : DISABLE_OTHERS,
  );
};

/** What a press on the search screen changes in the lists of the other kinds. */
export const afterPressing = async (lists: Filter, kind: Filters) => {
  if (kind === Filters.SERVICES) lists.clearFilters({ withoutService: true });
  if (kind === Filters.LOCATION) await afterLocation(lists);
  if (kind === Filters.FACILITIES) await afterFacility(lists);
  if (kind === Filters.PERSONNEL) await afterPersonnel(lists);
};

/** What a whole list of a kind, from a picker or the popup, changes in the lists of the others. */
export const afterApplying = async (lists: Filter, kind: Filters) => {
  switch (kind) {
    case Filters.SERVICES:
      lists.clearFilters({ withoutService: true });
      await lists.getAllLists(Loadings.FILTERS_LIST);
      break;
    case Filters.PAYERS:
      await lists.setFiltersPayers(true);
      break;
    case Filters.LOCATION:
      lists.enableFilter(Filters.LOCATION);
      await afterLocation(lists);
      break;
    case Filters.FACILITIES:
      lists.clearOneFilter(Filters.PERSONNEL);
      if (lists.isAnyOf(Filters.FACILITIES)) lists.enableFilter(Filters.LOCATION);
      else await lists.getLocations(SELECT_MATCHING);
      lists.enableFilter(Filters.FACILITIES);
      await lists.getPersonnel();
      await lists.getFacilities();
      break;
    case Filters.PERSONNEL:
      await afterPersonnel(lists);
      break;
  }
};
