import type { FilterBadge, FilterLists } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { uniqueArrayWithPrevious } from "app/core/helpers/lists";
import { hourBadges, weekdayBadges } from "app/search/filters/daysAndHours";

/**
 * What a search offers and what is chosen in it. There are two: the search itself, and the copy that the popup over
 * the slots edits. A kind without a chosen badge accepts any value, but for places while near me is on.
 */
export type Choice = { lists: FilterLists; isNearby: boolean };

/** What a press tells of its badge. */
export type PressedBadge = Pick<FilterBadge, "id" | "isAny" | "nearbyFilter">;

export const NO_FILTERS: FilterLists = {
  services: [],
  payers: [],
  location: [],
  facilities: [],
  personnel: [],
  date: [],
  time: [],
};

/** Accepts any value of these kinds. */
export const anyOf = (kinds: readonly Filters[]): Partial<FilterLists> =>
  Object.fromEntries(kinds.map((kind) => [kind, []]));

export const newChoice = (): Choice => ({
  lists: { ...NO_FILTERS, date: weekdayBadges(), time: hourBadges() },
  isNearby: false,
});

export const onlySelectedFilters = <Badge extends FilterBadge>(badges: readonly Badge[]) =>
  badges.filter(({ isSelected }) => isSelected);

/** A list without a choice stays the same object, so that it isn't drawn anew. */
const unselect = <Badge extends FilterBadge>(badges: Badge[]) =>
  badges.some(({ isSelected }) => isSelected) ? badges.map((badge) => ({ ...badge, isSelected: false })) : badges;

export const isAny = ({ lists, isNearby }: Choice, kind: Filters) =>
  !(kind === Filters.LOCATION && isNearby) && !lists[kind].some(({ isSelected }) => isSelected);

/** A place that is chosen ends near me. */
export const withList = <Kind extends Filters>(
  { lists, isNearby }: Choice,
  kind: Kind,
  badges: FilterLists[Kind],
): Choice => ({
  lists: { ...lists, [kind]: badges },
  isNearby: isNearby && !(kind === Filters.LOCATION && badges.some(({ isSelected }) => isSelected)),
});

export const withAny = ({ lists, isNearby }: Choice, kind: Filters): Choice => ({
  lists: { ...lists, [kind]: unselect(lists[kind]) },
  isNearby: isNearby && kind !== Filters.LOCATION,
});

/** Of each kind these and no others; an empty list accepts any value. */
export const withFilters = (choice: Choice, filters: Partial<FilterLists>): Choice =>
  (Object.keys(filters) as Filters[]).reduce((changed, kind) => withOnly(changed, kind, filters[kind] ?? []), choice);

export const withNearby = (choice: Choice): Choice => ({ ...withAny(choice, Filters.LOCATION), isNearby: true });

/** These and no others of the kind, in front of the list, where they are seen. None accepts any value. */
export const withOnly = <Kind extends Filters>(choice: Choice, kind: Kind, badges: FilterLists[Kind]): Choice => {
  const others = withAny(choice, kind);
  if (badges.length === 0) return others;
  const chosen = badges.map((badge) => ({ ...badge, isSelected: true, isDisabled: false }));
  const list = uniqueArrayWithPrevious<FilterBadge>(others.lists[kind], chosen, "id");
  return withList(others, kind, list as FilterLists[Kind]);
};

const withoutCustom = (badges: FilterBadge[]) => badges.filter(({ customType }) => !customType);

/** The patient's own dates or hours come first, in place of any earlier ones. */
export const withCustomBadge = (choice: Choice, kind: "date" | "time", badge: FilterBadge) =>
  withList(choice, kind, [badge, ...withoutCustom(choice.lists[kind])]);

export const withoutCustomBadges = ({ lists, isNearby }: Choice): Choice => ({
  lists: { ...lists, date: withoutCustom(lists.date), time: withoutCustom(lists.time) },
  isNearby,
});

/** A press on a badge. A kind with `isSingle` keeps one chosen badge, which a second press leaves chosen. */
export const press = (choice: Choice, kind: Filters, badge: PressedBadge, isSingle = false): Choice => {
  if (badge.isAny) return isAny(choice, kind) ? choice : withAny(choice, kind);

  const list: FilterBadge[] = choice.lists[kind];
  const pressed = list.find(({ id }) => id === badge.id);
  if (!pressed || (isSingle && pressed.isSelected && onlySelectedFilters(list).length === 1)) return choice;
  const changed = list.map((one) => {
    if (one === pressed) return { ...one, isSelected: !one.isSelected };
    return isSingle && !pressed.isSelected ? { ...one, isSelected: false } : one;
  });
  return withList(choice, kind, changed as FilterLists[typeof kind]);
};
