import { makeAutoObservable } from "mobx";
import { ANIMATION_SLOWER, DATA_LIMIT_TINY } from "app/core/constants";
import type { FilterLists } from "app/core/entities/search";
import { areArraysSameById, uniqueArrayWithPrevious } from "app/core/helpers/lists";
import { debounce } from "app/core/helpers/timing";
import { wordFinder } from "app/core/helpers/wordFinder";
import { TypedSearch } from "app/core/TypedSearch";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { type Filter, HINT_DURATION } from "app/search/Filter";
import type { Found } from "app/search/pickers/FoundList";

/** The kinds whose values have a picker of the same shape. */
export type PickedKind = "location" | "facilities" | "personnel";

export type Picked<Kind extends PickedKind> = FilterLists[Kind][number];

/** What tells the pickers apart. */
export type PickerRules<Kind extends PickedKind> = {
  kind: Kind;
  list: Found<Picked<Kind>>;
  find: (name: string, limit?: number) => Promise<unknown>;
  /** The best match for a typed name comes alone, and the others after it. */
  isBestMatchFirst?: boolean;
  /** The row that stands for any value. */
  anyItem: Picked<Kind>;
  /** May sort in place. */
  sort: (items: Picked<Kind>[]) => Picked<Kind>[];
  /** What an item can be found by. */
  wordsOf: (item: Picked<Kind>) => string;
};

/** What is being chosen in a picker. The visit search learns of it in the end. */
export class PickerLocalStore<Kind extends PickedKind> {
  selectedArray: Picked<Kind>[];
  isAnyItemSelected: boolean;
  /** The value that another filter has just been given for the sake of this list. */
  changedTo = "";
  readonly typed = new TypedSearch((name, isTyped) => this.search(name, isTyped));
  readonly #rules: PickerRules<Kind>;
  readonly #filterStore: Filter;
  readonly #hideChangeLater = debounce(() => this.setChangedTo(""), HINT_DURATION);

  constructor(rules: PickerRules<Kind>, filterStore: Filter) {
    this.#rules = rules;
    this.#filterStore = filterStore;
    this.selectedArray = filterStore.selectedOf(rules.kind) as Picked<Kind>[];
    this.isAnyItemSelected = filterStore.isAnyOf(rules.kind);
    makeAutoObservable(this, { typed: false }, { autoBind: true, deep: false });
  }

  get isChanged() {
    const { isAnyOf, selectedOf } = this.#filterStore;
    const { kind } = this.#rules;
    const isSame = areArraysSameById(this.selectedArray, selectedOf(kind));
    return !isSame || (this.isAnyItemSelected && !isAnyOf(kind));
  }

  /** Sorted before the choice joins in, which then costs next to nothing however long the list is. */
  private get found() {
    return this.#rules.sort([...this.#rules.list.items]);
  }

  private get sortedArray() {
    return this.#rules.sort(uniqueArrayWithPrevious(this.found, this.selectedArray, "id"));
  }

  /** The rows of the picker. What has been found already shows before the search for a typed name has ended. */
  get combinedArray() {
    const { anyItem, wordsOf } = this.#rules;
    if (!this.typed.name) return [{ ...anyItem, isAny: true, isSelected: this.isAnyItemSelected }, ...this.sortedArray];
    const isWanted = wordFinder(this.typed.name);
    return this.sortedArray.filter((item) => isWanted(wordsOf(item)));
  }

  setInputText(text: string) {
    this.isAnyItemSelected = false;
    this.typed.setInputText(text);
  }

  clearInputText() {
    this.isAnyItemSelected = false;
    this.typed.clear();
  }

  clear() {
    this.selectedArray = [];
    this.clearInputText();
  }

  /** A value takes the place of the one before. Those that were chosen elsewhere together can only be taken away. */
  selectItem(item: Picked<Kind>) {
    if (item.isAny) {
      this.isAnyItemSelected = !item.isSelected;
      this.selectedArray = [];
    } else if (item.isSelected) {
      this.selectedArray = this.selectedArray.filter(({ id }) => id !== item.id);
      this.isAnyItemSelected = this.selectedArray.length === 0;
    } else {
      this.selectedArray = [{ ...item, isSelected: true }];
      this.isAnyItemSelected = false;
    }
  }

  showChange(value: string) {
    this.setChangedTo(value);
    this.#hideChangeLater();
  }

  /** Nothing happens by itself once the patient has left. */
  stop() {
    this.typed.drop();
    this.#hideChangeLater.cancel();
  }

  private setChangedTo(value: string) {
    animateNextLayout(ANIMATION_SLOWER);
    this.changedTo = value;
  }

  private async search(name: string, isTyped: boolean) {
    const { find, isBestMatchFirst, list } = this.#rules;
    if (!isTyped || !isBestMatchFirst) return find(name);
    await find(name, DATA_LIMIT_TINY);
    return list.loadMore();
  }
}
