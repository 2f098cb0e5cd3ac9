import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { sortByProperty, uniqueArrayWithPrevious, valuesOf } from "app/core/helpers/lists";
import {
  anyOf,
  type Choice,
  onlySelectedFilters,
  withAny,
  withOnly,
  withoutCustomBadges,
} from "app/search/filters/choice";

const { SERVICES, LOCATION, FACILITIES, PERSONNEL, DATE } = Filters;
const KINDS = Object.values(Filters);

export const PLACES = [LOCATION, FACILITIES, PERSONNEL] as const;

export type Listed = (typeof PLACES)[number];

/** All kinds keep one chosen badge; of the days there can be several. */
export const isSingle = (kind?: Filters) => kind !== DATE;

/** Whose lists hold only what can be had with the choice of a kind. */
const NARROWS: Record<Filters, readonly Listed[]> = {
  services: PLACES,
  payers: PLACES,
  location: [FACILITIES, PERSONNEL],
  facilities: [PERSONNEL],
  personnel: [],
  date: [],
  time: [],
};

type ListRule = {
  /** The list holds what can be had with the choice of these, and is asked for anew when that changes. */
  within: readonly Filters[];
  /** What can't be had with the choice of these comes last and disabled: a press on it offers to give them up. */
  displaces: readonly Listed[];
};

const ruleOf = (kind: Listed): ListRule => ({
  within: KINDS.filter((other) => NARROWS[other].includes(kind)),
  displaces: NARROWS[kind],
});

/** How towns, facilities and doctors narrow each other, whichever way one of them is chosen. */
export const LISTS: Record<Listed, ListRule> = {
  location: ruleOf(LOCATION),
  facilities: ruleOf(FACILITIES),
  personnel: ruleOf(PERSONNEL),
};

export const displacedBy = (kind: Listed) => anyOf(LISTS[kind].displaces);

/** Another service takes away all else. */
export const withServiceOnly = (choice: Choice) =>
  withoutCustomBadges(KINDS.filter((kind) => kind !== SERVICES).reduce(withAny, choice));

/** So does another payer with the places on the search screen. Over the slots they stay. */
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
