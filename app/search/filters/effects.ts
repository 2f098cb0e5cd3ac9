import { Filters, Loadings } from "app/core/enums";
import type { AfterPress, Filter } from "app/search/Filter";
import type { MergeMode } from "app/search/filters/mergeAnswer";

const SELECT_MATCHING = { newAndMatchingSelectedOthersDisabled: true };
const DISABLE_OTHERS = { oldSelectedAndNotMatchingDisabledAndNew: true };
const KEEP_MATCHING = { newAndMatchingSelectedOnly: true };

/** What a press on the search screen changes in the lists of the other kinds. */
export const afterPressing = (lists: Filter, kind: Filters): AfterPress => {
  const { isNearby } = lists.choice;
  const getLocations = async (mode?: MergeMode) => {
    if (!isNearby) await lists.getLocations(mode);
  };

  switch (kind) {
    case Filters.SERVICES:
      return () => lists.clearFilters({ withoutService: true });
    case Filters.LOCATION: {
      const renew = async () => {
        await lists.getFacilities();
        await lists.getPersonnel();
      };
      const reduce = async () => {
        await lists.getFacilities(KEEP_MATCHING);
        await lists.getPersonnel({ dontSaveSelected: true });
      };
      return { select: renew, reduce, any: renew };
    }
    case Filters.FACILITIES:
      return {
        select: async () => {
          await getLocations(SELECT_MATCHING);
          await lists.getPersonnel({ ignoreLocationFilter: true });
          await lists.getFacilities();
        },
        reduce: async () => {
          await getLocations(SELECT_MATCHING);
          if (!isNearby) await lists.getFacilities();
          await lists.getPersonnel(KEEP_MATCHING);
        },
        any: async () => {
          await lists.getPersonnel();
          await getLocations();
        },
      };
    case Filters.PERSONNEL:
      return {
        select: async () => {
          await getLocations(DISABLE_OTHERS);
          await lists.getFacilities(DISABLE_OTHERS);
        },
        reduce: async () => {
          await getLocations(SELECT_MATCHING);
          await lists.getFacilities(SELECT_MATCHING);
        },
        any: async () => {
          await getLocations(DISABLE_OTHERS);
          await lists.getFacilities(lists.isAnyFacilities ? {} : DISABLE_OTHERS);
        },
      };
    default:
      return {};
  }
};

/** What a whole list of a kind, from a picker or the popup, changes in the lists of the others. */
export const afterApplying = async (lists: Filter, kind: Filters) => {
  switch (kind) {
    case Filters.SERVICES:
      lists.clearFilters({ withoutService: true });
      await lists.getAllLists(Loadings.FILTERS_LIST);
      break;
    case Filters.PAYERS:
      await lists.setFiltersPayers();
      break;
    case Filters.LOCATION:
      lists.enableFilter(Filters.LOCATION);
      await lists.getFacilities();
      await lists.getPersonnel();
      break;
    case Filters.FACILITIES:
      if (lists.isAnyFacilities) lists.enableFilter(Filters.LOCATION);
      else await lists.getLocations(SELECT_MATCHING);
      lists.enableFilter(Filters.FACILITIES);
      await lists.getPersonnel({ dontSaveSelected: true });
      await lists.getFacilities();
      break;
    case Filters.PERSONNEL:
      if (lists.isAnyPersonnel) {
        // Without a facility either there is nothing to match: all places would be chosen.
        await lists.getLocations(lists.isAnyFacilities ? {} : SELECT_MATCHING);
        lists.enableFilter(Filters.FACILITIES);
      } else {
        await lists.getLocations({ ...SELECT_MATCHING, ignoreFacilitiesFilter: true });
        await lists.getFacilities(SELECT_MATCHING);
      }
      break;
  }
};
