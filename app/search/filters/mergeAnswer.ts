import type { FilterBadge } from "app/core/entities/search";
import { uniqueArrayWithPrevious, valuesOf } from "app/core/helpers/lists";
import { onlySelectedFilters } from "app/search/filters/choice";
import {
  previousSelectedWithNewAndDisabled,
  selectAndEnableArray,
  sortBySelectedAndDisabledProps,
  unselectAndDisableArray,
} from "app/search/filters/filterBadges";

/** How the backend's answer joins the list that is shown; without any mode the chosen badges stay and come first. */
export type MergeMode = {
  oldSelectedAndNotMatchingDisabledAndNew?: boolean;
  newAndMatchingSelectedOthersDisabled?: boolean;
};

export const mergeAnswer = <Badge extends FilterBadge>(list: Badge[], answer: Badge[], mode: MergeMode): Badge[] => {
  const chosen = onlySelectedFilters(list);
  if (mode.oldSelectedAndNotMatchingDisabledAndNew) {
    return sortBySelectedAndDisabledProps(previousSelectedWithNewAndDisabled(list, answer, chosen));
  }
  if (mode.newAndMatchingSelectedOthersDisabled) {
    const offered = valuesOf(answer, "id");
    const others = list.filter(({ id }) => !offered.has(id));
    return [...selectAndEnableArray(answer), ...unselectAndDisableArray(others)];
  }
  return uniqueArrayWithPrevious(answer, chosen, "id");
};
