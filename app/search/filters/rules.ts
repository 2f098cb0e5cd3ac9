import type { FilterBadge, FilterLists } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { sortByProperty, uniqueArrayWithPrevious, valuesOf } from "app/core/helpers/lists";
import { type Choice, onlySelectedFilters, withAny, withOnly, withoutCustomBadges } from "app/search/filters/choice";

const { SERVICES, PAYERS, LOCATION, FACILITIES, PERSONNEL, DATE, TIME } = Filters;

export type Listed = "location" | "facilities" | "personnel";

type ListRule = {
  /** The list holds only what can be had with the choice of these. */
  within: Filters[];
  /** What doesn't go with the choice of these is listed last and disabled: a press on it offers to give them up. */
  displaces: Filters[];
};

/**
 * How towns, facilities and doctors go together, whichever way one of them is chosen. All go with the service and the
 * payer. A list is asked for anew when something has changed that it goes with.
 */
export const LISTS: Record<Listed, ListRule> = {
  location: { within: [], displaces: [FACILITIES, PERSONNEL] },
  facilities: { within: [LOCATION], displaces: [PERSONNEL] },
  personnel: { within: [LOCATION, FACILITIES], displaces: [] },
};

/** The choice of these has to go for a value of the kind that may not go with it. */
export const displacedBy = (kind: Listed): Partial<FilterLists> =>
  Object.fromEntries(LISTS[kind].displaces.map((other) => [other, []]));

export const PLACES = [LOCATION, FACILITIES, PERSONNEL] as const;

/** Another service starts the search anew. */
export const withServiceOnly = (choice: Choice) =>
  withoutCustomBadges([PAYERS, ...PLACES, DATE, TIME].reduce(withAny, choice));

/** Another payer on the search screen may have other places. */
export const withoutPlaces = (choice: Choice) => PLACES.reduce<Choice>(withAny, choice);

/** A facility brings its town, unless what is near counts. */
const withTownOfFacility = (choice: Choice) => {
  const cities = new Set(onlySelectedFilters(choice.lists.facilities).map(({ address }) => address.city));
  const towns = choice.lists.location.filter(({ name }) => cities.has(name));
  return choice.isNearby || towns.length === 0 ? choice : withOnly(choice, LOCATION, towns);
};

const chosenIn = ({ lists }: Choice, kind: Filters) =>
  String(onlySelectedFilters<FilterBadge>(lists[kind]).map(({ id }) => id));

export const isChanged = (before: Choice, now: Choice, kind: Filters) => chosenIn(before, kind) !== chosenIn(now, kind);

/** What else changes at once with a new choice. */
export const followChange = (before: Choice, next: Choice): Choice => {
  if (isChanged(before, next, SERVICES)) return withServiceOnly(next);
  return isChanged(before, next, FACILITIES) ? withTownOfFacility(next) : next;
};

/** What is chosen stays, whatever is offered now, and comes first. */
export const joinAnswer = <Badge extends FilterBadge>(list: Badge[], offered: Badge[], fitting = offered): Badge[] => {
  const answer = new Map(uniqueArrayWithPrevious(fitting, offered, "id").map((badge) => [badge.id, badge]));
  const chosen = onlySelectedFilters(list).map((badge) => ({ ...(answer.get(badge.id) ?? badge), isSelected: true }));
  const fits = valuesOf(fitting, "id");
  const others = [...answer.values()].map((badge) => (fits.has(badge.id) ? badge : { ...badge, isDisabled: true }));
  return sortByProperty(uniqueArrayWithPrevious(others, chosen, "id"), "isDisabled");
};
