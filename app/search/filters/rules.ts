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

const { SERVICES, PAYERS, LOCATION, FACILITIES, PERSONNEL, DATE, TIME } = Filters;

export const PLACES = [LOCATION, FACILITIES, PERSONNEL] as const;

export type Listed = (typeof PLACES)[number];

/** All kinds keep one chosen badge; of the days there can be several. */
export const isSingle = (kind?: Filters) => kind !== DATE;

/** What another service takes away, and another payer on the search screen. Over the slots the places stay. */
const CLEARS = { services: [PAYERS, ...PLACES, DATE, TIME], payers: PLACES };

type ListRule = {
  /** The list holds what can be had with the choice of these, and is asked for anew when that changes. */
  within: Filters[];
  /** What can't be had with the choice of these comes last and disabled: a press on it offers to give them up. */
  displaces: Filters[];
};

/** How towns, facilities and doctors narrow each other, whichever way one of them is chosen. */
export const LISTS: Record<Listed, ListRule> = {
  location: { within: [SERVICES, PAYERS], displaces: [FACILITIES, PERSONNEL] },
  facilities: { within: [SERVICES, PAYERS, LOCATION], displaces: [PERSONNEL] },
  personnel: { within: [SERVICES, PAYERS, LOCATION, FACILITIES], displaces: [] },
};

export const displacedBy = (kind: Listed) => anyOf(LISTS[kind].displaces);

export const withServiceOnly = (choice: Choice) => withoutCustomBadges(CLEARS.services.reduce(withAny, choice));

export const withoutPlaces = (choice: Choice) => CLEARS.payers.reduce<Choice>(withAny, choice);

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
