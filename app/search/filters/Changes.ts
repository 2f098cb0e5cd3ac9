import type { FilterLists } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { CatalogueLists } from "app/search/filters/CatalogueLists";
import { anyOf, type Choice, withFilters } from "app/search/filters/choice";
import { followChange, isChanged, PLACES } from "app/search/filters/rules";

/** What follows when the lists go with a change: the slots, or their number. */
export type Ending = () => unknown;

/** The effects of a change, as long as they are under way. */
type Turn = {
  /** What can't be chosen from until then. */
  hidden?: "places" | "everything" | "lost";
  /** The slots have been asked for beside the lists. */
  hasSlots?: boolean;
};

/**
 * Carries out all changes of the search, whichever way they come. Each shows at once. Then the lists are asked for that
 * don't go with it any more, and in the end the slots, or beside them where the lists can't matter. A newer change takes
 * over from here.
 */
export class Changes extends CatalogueLists {
  private turn?: Turn = undefined;
  /** The patient's usual facility, while it has been chosen for them. It goes with the payer it came with. */
  protected usualId?: number = undefined;

  /** What is known of the slots doesn't go with the choice yet. */
  get isSettling() {
    return this.turn !== undefined && !this.isLost;
  }

  /** The choice that a link has brought is being looked up. */
  get isOpening() {
    return this.turn?.hidden === "everything";
  }

  /** Nobody knows what a link has chosen. It can be looked up again, until the patient chooses something else. */
  get isLost() {
    return this.turn?.hidden === "lost";
  }

  /** The places and doctors are still those of another payer. */
  get isListing() {
    return this.turn?.hidden === "places";
  }

  /** The other kinds accept any value unless the patient says otherwise. */
  protected get isComplete() {
    return !this.isAnyOf(Filters.SERVICES) && !this.isAnyOf(Filters.PAYERS) && this.availablePayers.length > 0;
  }

  /** What another payer does away with. */
  get placesOfPayer(): Partial<FilterLists> {
    const isUsual = this.selectedOf(Filters.FACILITIES).some(({ id }) => id === this.usualId);
    return isUsual ? anyOf([Filters.FACILITIES, Filters.LOCATION]) : {};
  }

  /** Puts these in the place of what is chosen of their kinds. An empty list accepts any value. */
  replace(filters: Partial<FilterLists>, ending?: Ending) {
    return this.change(withFilters(this.choice, filters), ending);
  }

  protected change(next: Choice, ending: Ending = this.countSlots) {
    const isOtherPayer = isChanged(this.choice, next, Filters.PAYERS);
    const choice = followChange(this.choice, isOtherPayer ? withFilters(next, this.placesOfPayer) : next);
    if (isChanged(this.choice, choice, Filters.FACILITIES)) this.usualId = undefined;
    this.choose(choice);
    return this.settle(ending, isOtherPayer ? "places" : undefined);
  }

  protected async settle(ending: Ending, hidden?: Turn["hidden"]) {
    // Until somebody pays, the search screen has nothing to list, and a visit that is moved keeps its place and doctor.
    const hasLists = !this.rootStore.stores.slotStore.moved && (ending === this.findSlots || this.isComplete);
    if (!hasLists) return this.finish(ending);
    // Days and hours change no list: what is under way ends with them.
    if (this.isSettling && !this.isOpening && this.areListsAsked) return this.turn?.hasSlots ? ending() : undefined;
    const hasSlots = this.canAskAtOnce(ending);
    const isCurrent = this.begin(hidden, hasSlots);
    const lists = this.renewLists();
    const slots = hasSlots && ending();
    await lists;
    if (isCurrent()) await this.finish(hasSlots ? () => slots : ending);
  }

  /** No place or doctor is chosen, nor will be when the lists have come. */
  private canAskAtOnce(ending: Ending) {
    const areAny = !this.choice.isNearby && PLACES.every((kind) => this.isAnyOf(kind));
    return areAny && (ending === this.countSlots || ending === this.findSlots);
  }

  /** Ends what an older change still waits for. */
  protected begin(hidden?: Turn["hidden"], hasSlots = false) {
    const turn = { hidden, hasSlots };
    this.turn = turn;
    return () => this.turn === turn;
  }

  protected stop() {
    this.turn = undefined;
  }

  private finish(ending: Ending) {
    this.stop();
    return ending();
  }

  countSlots() {
    if (this.isComplete) this.rootStore.stores.slotStore.getSchedule({ countOnly: true });
  }

  async findSlots() {
    const { modalStore, slotStore } = this.rootStore.stores;
    if ((await slotStore.getSchedule()) === "failed") modalStore.openUnknownErrorModal();
  }
}
