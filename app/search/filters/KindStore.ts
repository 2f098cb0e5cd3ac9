import { BaseStore } from "app/core/BaseStore";
import type { FilterLists } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { titleCase } from "app/core/helpers/texts";
import { type Choice, isAny, newChoice, onlySelectedFilters } from "app/search/filters/choice";

class Kinds extends BaseStore {
  protected chosen = newChoice();
  /** What the popup has changed and not applied yet. */
  protected edits: { lists: Partial<FilterLists>; isNearby?: boolean } = { lists: {} };

  get choice(): Choice {
    return this.chosen;
  }

  /** The choice as the popup over the slots shows it, with the popup's own changes. */
  get preChoice(): Choice {
    const { lists, isNearby } = this.choice;
    return { lists: { ...lists, ...this.edits.lists }, isNearby: this.edits.isNearby ?? isNearby };
  }
}

type ByKind<Prefix extends string, Values extends Record<Filters, unknown>> = {
  readonly [Kind in Filters as `${Prefix}${Capitalize<Kind>}`]: Values[Kind];
};

type KindMembers = ByKind<"filters" | "selectedFilters" | "preFilters" | "preSelectedFilters", FilterLists> &
  ByKind<"isAny" | "preIsAny", Record<Filters, boolean>>;

for (const kind of Object.values(Filters)) {
  const members: Record<string, (store: Kinds) => unknown> = {
    filters: ({ choice }) => choice.lists[kind],
    selectedFilters: ({ choice }) => onlySelectedFilters(choice.lists[kind]),
    isAny: ({ choice }) => isAny(choice, kind),
    preFilters: ({ preChoice }) => preChoice.lists[kind],
    preSelectedFilters: ({ preChoice }) => onlySelectedFilters(preChoice.lists[kind]),
    preIsAny: ({ preChoice }) => isAny(preChoice, kind),
  };
  for (const [prefix, read] of Object.entries(members)) {
    Object.defineProperty(Kinds.prototype, prefix + titleCase(kind), {
      configurable: true,
      get(this: Kinds) {
        return read(this);
      },
    });
  }
}

/** Has each list and what follows from it as members of its own, by kind: `filtersServices`, `isAnyPayers` and so on. */
export const KindStore = Kinds as new (...args: ConstructorParameters<typeof Kinds>) => Kinds & KindMembers;
