import { computed } from "mobx";
import { BegunStore } from "app/core/BegunStore";
import type { FilterBadge, FilterLists } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { valuesOf } from "app/core/helpers/lists";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { type Choice, isAny, newChoice, onlySelectedFilters, withList } from "app/search/filters/choice";
import { payersOf } from "app/search/filters/payers";

/** Each is computed by itself, so that what shows one kind isn't drawn anew while others change. */
const viewsOf = (getChoice: () => Choice) => {
  const view = (kind: Filters) => {
    const badges = computed((): FilterBadge[] => getChoice().lists[kind]);
    const selected = computed(() => onlySelectedFilters(badges.get()));
    return { badges, selected, isAny: computed(() => isAny(getChoice(), kind)) };
  };
  return Object.fromEntries(Object.values(Filters).map((kind) => [kind, view(kind)])) as Record<
    Filters,
    ReturnType<typeof view>
  >;
};

/**
 * The search's filters by their kind, as they are applied and as the popup over the slots shows them. A search that is
 * begun above another starts with what is chosen there.
 */
export class KindStore extends BegunStore {
  /** The kind that the popup over the slots shows; empty while it is closed. */
  filtersPopupContent: Filters | "" = "";
  /** Of the payers only which are chosen: who can pay follows from the patient and the service. */
  protected chosen: Choice = this.rootStore.stores.filterStore?.chosen ?? newChoice();
  /** What the popup has changed and not applied yet. */
  private edits: { lists: Partial<FilterLists>; isNearby?: boolean } = { lists: {} };
  /** For whom the search is, once its screen has told it. */
  patientId?: number = this.rootStore.stores.filterStore?.patientId;
  readonly #applied = viewsOf(() => this.choice);
  readonly #inPopup = viewsOf(() => this.preChoice);

  get patient() {
    const { accountStore, authStore } = this.rootStore.stores;
    return this.patientId === undefined ? accountStore.currentUser : authStore.findUser(this.patientId);
  }

  /** A guest has none, and pays alone. */
  get rights() {
    const { authStore } = this.rootStore.stores;
    return authStore.isGuestAccount ? null : authStore.rightsOf(this.patient?.id, {});
  }

  get choice(): Choice {
    return withList(this.chosen, Filters.PAYERS, this.payers);
  }

  /** The choice as the popup shows it. */
  get preChoice(): Choice {
    const { lists, isNearby } = this.choice;
    return { lists: { ...lists, ...this.edits.lists }, isNearby: this.edits.isNearby ?? isNearby };
  }

  badgesOf<Kind extends Filters>(kind: Kind, inPopup = false) {
    return this.#viewOf(kind, inPopup).badges.get() as FilterLists[Kind];
  }

  selectedOf<Kind extends Filters>(kind: Kind, inPopup = false) {
    return this.#viewOf(kind, inPopup).selected.get() as FilterLists[Kind];
  }

  /** Nothing of the kind is chosen, so anything will do. */
  isAnyOf(kind: Filters, inPopup = false) {
    return this.#viewOf(kind, inPopup).isAny.get();
  }

  /** Nobody is shown the free visits that are still on their way for the last choice. */
  protected choose(choice: Choice) {
    animateNextLayout();
    this.chosen = choice;
    this.rootStore.stores.slotStore.slots.stop();
    this.dropEdits();
  }

  /** What the popup has changed, with the number of slots that it would leave. */
  private dropEdits() {
    this.edits = { lists: {} };
    this.rootStore.stores.slotStore.clearPreScheduleTotal();
  }

  protected edit(kind: Filters, { lists, isNearby }: Choice) {
    this.edits = {
      lists: { ...this.edits.lists, [kind]: lists[kind] },
      isNearby: kind === Filters.LOCATION ? isNearby : this.edits.isNearby,
    };
  }

  /** Gives a kind what the backend offers now. */
  protected offer<Kind extends Filters>(kind: Kind, badges: FilterLists[Kind]) {
    this.chosen = withList(this.choice, kind, badges);
    this.updatePreFilters();
  }

  /** Lets the popup start from what is applied. The kind that is just being changed there stays as it is. */
  updatePreFilters() {
    const kind = this.filtersPopupContent;
    const { lists, isNearby } = this.edits;
    if (kind && lists[kind]) this.edits = { lists: { [kind]: lists[kind] }, isNearby };
    else this.dropEdits();
  }

  private get payers() {
    const chosen = valuesOf(onlySelectedFilters(this.chosenPayers), "id");
    const offered = payersOf(this.rights, this.chosenService);
    return offered.map((payer) => ({ ...payer, isSelected: chosen.has(payer.id) }));
  }

  // These keep the payers the same objects while other kinds change.

  private get chosenPayers() {
    return this.chosen.lists.payers;
  }

  private get chosenService() {
    return this.chosen.lists.services.find(({ isSelected }) => isSelected);
  }

  #viewOf(kind: Filters, inPopup: boolean) {
    return (inPopup ? this.#inPopup : this.#applied)[kind];
  }
}
