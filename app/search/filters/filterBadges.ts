import type { FilterBadge } from "app/core/entities/search";
import { sortByProperty, uniqueArrayWithPrevious, valuesOf } from "app/core/helpers/lists";

// All of these give new items and leave the lists that they are given as they are.

type Badge = Pick<FilterBadge, "id" | "isSelected" | "isDisabled">;

export const unselectAndDisableArray = <Item extends Badge>(items: readonly Item[]): Item[] =>
  items.map((item) => ({ ...item, isSelected: false, isDisabled: true }));

export const selectAndEnableArray = <Item extends Badge>(items: readonly Item[]): Item[] =>
  items.map((item) => ({ ...item, isSelected: true, isDisabled: false }));

/** Disables what the reference list lacks; a disabled item can't stay selected. */
const newAndDisabledIfNotMatchingArray = <Item extends Badge>(
  reference: readonly Badge[],
  items: readonly Item[],
): Item[] => {
  const offered = valuesOf(reference, "id");
  return items.map((item) => {
    const isDisabled = !offered.has(item.id);
    return { ...item, isDisabled, isSelected: isDisabled ? false : item.isSelected };
  });
};

/**
 * Merges the backend's new list into the shown one: the user's choices stay on top, items no longer
 * offered stay visible but disabled, and new ones join at the end.
 */
export const previousSelectedWithNewAndDisabled = <Item extends Badge>(
  previous: readonly Item[],
  fresh: readonly Item[],
  selected: readonly Item[],
): Item[] => {
  const unselected = previous.filter((item) => !item.isSelected);
  return uniqueArrayWithPrevious(fresh, [...selected, ...newAndDisabledIfNotMatchingArray(fresh, unselected)], "id");
};

/** Selected items first, disabled ones last. */
export const sortBySelectedAndDisabledProps = <Item extends Badge>(items: readonly Item[]) =>
  sortByProperty(sortByProperty([...items], "isDisabled"), "isSelected", true);
