import { BaseStore } from "app/core/BaseStore";
import type { FilterBadge, FilterLists } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { valuesOf } from "app/core/helpers/lists";
import { titleCase } from "app/core/helpers/texts";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { type Choice, isAny, newChoice, onlySelectedFilters, withList } from "app/search/filters/choice";
import { payersOf } from "app/search/filters/payers";

class Kinds extends BaseStore {
  /** The kind that the popup over the slots shows; empty while it is closed. */
  filtersPopupContent: Filters | "" = "";
  /** Of the payers only which are chosen: who can pay follows from the patient and the service. */
  private chosen = newChoice();
  /** What the popup has changed and not applied yet. */
  private edits: { lists: Partial<FilterLists>; isNearby?: boolean } = { lists: {} };

  get choice(): Choice {
    return withList(this.chosen, Filters.PAYERS, this.payers);
  }

  /** The choice as the popup shows it. */
  get preChoice(): Choice {
    const { lists, isNearby } = this.choice;
    return { lists: { ...lists, ...this.edits.lists }, isNearby: this.edits.isNearby ?? isNearby };
  }

  protected choose(choice: Choice) {
    animateNextLayout();
    this.chosen = choice;
    this.edits = { lists: {} };
  }

  protected edit(kind: Filters, { lists, isNearby }: Choice) {
    this.edits = {
      lists: { ...this.edits.lists, [kind]: lists[kind] },
      isNearby: kind === Filters.LOCATION ? isNearby : this.edits.isNearby,
    };
  }

  /** Gives a kind what the backend offers now. */
  protected renew<Kind extends Filters>(kind: Kind, badges: FilterLists[Kind]) {
    this.chosen = withList(this.choice, kind, badges);
    this.updatePreFilters();
  }

  /** Lets the popup start from what is applied. The kind that is just being changed there stays as it is. */
  updatePreFilters() {
    const kind = this.filtersPopupContent;
    const { lists, isNearby } = this.edits;
    this.edits = kind && lists[kind] ? { lists: { [kind]: lists[kind] }, isNearby } : { lists: {} };
  }

  private get payers() {
    const chosen = valuesOf(onlySelectedFilters(this.chosenPayers), "id");
    const offered = payersOf(this.rootStore.stores.authStore.currentUser, this.chosenService);
    return offered.map((payer) => ({ ...payer, isSelected: chosen.has(payer.id) }));
  }

  // These keep the payers the same objects while other kinds change.

  private get chosenPayers() {
    return this.chosen.lists.payers;
  }

  private get chosenService() {
    return this.chosen.lists.services.find(({ isSelected }) => isSelected);
  }
}

type ByKind<Prefix extends string, Values extends Record<Filters, unknown>> = {
  readonly [Kind in Filters as `${Prefix}${Capitalize<Kind>}`]: Values[Kind];
};

type KindMembers = ByKind<"filters" | "selectedFilters" | "preFilters" | "preSelectedFilters", FilterLists> &
  ByKind<"isAny" | "preIsAny", Record<Filters, boolean>>;

for (const kind of Object.values(Filters)) {
  const suffix = titleCase(kind);
  const define = (prefix: string, read: (store: Kinds & Record<string, FilterBadge[]>) => unknown) =>
    Object.defineProperty(Kinds.prototype, prefix + suffix, {
      configurable: true,
      get() {
        return read(this);
      },
    });
  define("filters", ({ choice }) => choice.lists[kind]);
  define("preFilters", ({ preChoice }) => preChoice.lists[kind]);
  // By way of the lists, which stay the same while other kinds change: then nothing that shows this kind is drawn anew.
  define("selectedFilters", (store) => onlySelectedFilters(store[`filters${suffix}`]));
  define("preSelectedFilters", (store) => onlySelectedFilters(store[`preFilters${suffix}`]));
  define("isAny", ({ choice }) => isAny(choice, kind));
  define("preIsAny", ({ preChoice }) => isAny(preChoice, kind));
}

/** Has each list and what follows from it as members of its own, by kind: `filtersServices`, `isAnyPayers` and so on. */
export const KindStore = Kinds as new (...args: ConstructorParameters<typeof Kinds>) => Kinds & KindMembers;
