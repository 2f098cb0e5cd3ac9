import type { FilterLists } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { translate } from "app/core/translate";
import { anyOf, type Choice, isAny } from "app/search/filters/choice";
import { PLACES } from "app/search/filters/rules";

/** What patients can give up to find a free visit, one thing at a time. */
export type NextStep = {
  title: string;
  /** Takes the place of what is chosen; an empty list accepts any value. */
  filters: Partial<FilterLists>;
  /** Worth offering only if no smaller step leads to a visit. */
  isLast?: boolean;
};

const ANY_TIME = anyOf([Filters.DATE, Filters.TIME]);
const ANY_PLACE = anyOf(PLACES);

const kindsOf = (filters: Partial<FilterLists>) => Object.keys(filters) as Filters[];

/** A visit that is being moved keeps its doctor, its place and its payer. */
export const nextStepsFrom = (choice: Choice, isMoved = false): NextStep[] => {
  const isStep = ({ filters }: NextStep) => kindsOf(filters).some((kind) => !isAny(choice, kind));
  const otherTimes = { title: translate("search.nothingFree.otherTimes"), filters: ANY_TIME };
  if (isMoved) return [otherTimes].filter(isStep);

  const steps = [
    otherTimes,
    { title: translate("search.any_personnel"), filters: { personnel: [] } },
    { title: translate("search.any_facilities"), filters: { facilities: [] } },
    { title: translate("search.any_2"), filters: { location: [] } },
  ].filter(isStep);
  const { payers } = choice.lists;
  const current = payers.filter(({ isSelected }) => isSelected);
  const others = payers.filter(({ isSelected, isDisabled }) => !isSelected && !isDisabled);
  const anywhere = {
    title: translate("search.nothingFree.anywhere"),
    filters: { ...ANY_TIME, ...ANY_PLACE, payers: current },
    isLast: true,
  };
  const otherPayers = others.map((payer) => ({
    title: translate("search.nothingFree.payer", { payer: payer.title }),
    // What another payer offers may be elsewhere.
    filters: { ...ANY_PLACE, payers: [payer] },
  }));
  return [...steps, ...(steps.length > 1 ? [anywhere] : []), ...otherPayers];
};
