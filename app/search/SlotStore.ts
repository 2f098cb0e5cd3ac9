import { Cancellation } from "app/api/Cancellation";
import { BegunStore } from "app/core/BegunStore";
import { DATA_LIMIT_BIG, DATA_LIMIT_TINY } from "app/core/constants";
import type { Booking, TakenSlot } from "app/core/entities/booking";
import type { FilterLists, ScheduleSlot } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { consoleDev } from "app/core/helpers/consoleDev";
import { areDatesInSameMinute, isDateAfter } from "app/core/helpers/dates";
import { convertToScheduleWithDistance, type Position } from "app/core/helpers/distance";
import { LatestCall, type Outcome } from "app/core/LatestCall";
import { PagedList, type PageRange } from "app/core/PagedList";
import { NO_FILTERS, onlySelectedFilters } from "app/search/filters/choice";
import { schedulesApi } from "app/search/schedulesApi";
import {
  createOccupationalMedicineSchedulePostRequest,
  createSchedulePostRequest,
  createScheduleRebookPostRequest,
  type SchedulePostRequest,
  type ScheduleRebookPostRequest,
} from "app/search/slotRequests";

/** A search for a new visit, or for another date of one that is booked. */
export type SlotQuestion =
  /** `from` is where the patient is, while looking for what is near. */
  { search: SchedulePostRequest; from?: Position } | { move: ScheduleRebookPostRequest };

type SearchOptions = {
  /** Asks for the number of slots and leaves the list as it is. */
  countOnly?: boolean;
  /** Takes the place of what is chosen, by kind. */
  filtersOverride?: Partial<FilterLists>;
  /** Looks for the service alone, whatever else is chosen. */
  noFilters?: boolean;
};

const COUNT = { limit: DATA_LIMIT_BIG, offset: 0, countOnly: true };
const REFUSED = "refused";

const accepted = <Answer>(answer?: Answer): Answer => {
  if (answer === undefined) throw new Error(REFUSED);
  return answer;
};

const messageOf = (error: unknown) => (error instanceof Error ? error.message : "");

const startingAt = (start: Date, question: SlotQuestion): SlotQuestion => {
  const startDate = start.toISOString();
  if ("move" in question) return { move: { ...question.move, startDate } };
  return { ...question, search: { ...question.search, startDate } };
};

const findSlots = async (question: SlotQuestion, range: PageRange, searches: Cancellation) => {
  const paging = { ...range, countOnly: false };
  if ("move" in question) return schedulesApi.getScheduleRebook({ ...question.move, ...paging });
  const { search, from } = question;
  const page = accepted(await schedulesApi.getSchedule({ ...search, ...paging }, searches));
  return from ? { ...page, data: convertToScheduleWithDistance(page.data, from) } : page;
};

/** Tells a slot from all others in a list: two doctors may share a room's hours. */
export const keyOfSlot = ({ localId, personnel }: ScheduleSlot) => `${localId}-${personnel.id}`;

/** When a slot is freed meanwhile, the others move on, and the last one of a page comes again with the next. */
const joinSlots = (slots: ScheduleSlot[], page: ScheduleSlot[]) => {
  const known = new Set(slots.map(keyOfSlot));
  return [...slots, ...page.filter((slot) => !known.has(keyOfSlot(slot)))];
};

/** After a refusal the search says so itself, and after a 401 the patient is signed out. */
const endOf = (outcome: Outcome, error: unknown) =>
  outcome === "failed" && [REFUSED, "unauthorized"].includes(messageOf(error)) ? "refused" : outcome;

/** The free slots that go with what is chosen in the visit search, and how many there are. */
export class SlotStore extends BegunStore {
  readonly #searches = new Cancellation();
  /** Those of the last search, laboratory test or move, whichever it was. All pages answer the same question. */
  readonly slots = new PagedList<ScheduleSlot, SlotQuestion>({
    fetchPage: (question, range) => findSlots(question, range, this.#searches),
    pageSize: DATA_LIMIT_BIG,
    join: joinSlots,
    onPage: ({ total }) => this.setScheduleTotal(total),
  });
  /** By the last list or count. */
  scheduleTotal = 0;
  /** The last list or count has failed: there may be slots or none. */
  isTotalOutdated = false;
  private bookingToMove?: Booking = undefined;
  private preCountedTotal?: number = undefined;
  private readonly count = new LatestCall();
  private readonly preCount = new LatestCall();

  /** The slots for what is chosen, or their number, are on their way. */
  get isLoading() {
    return this.rootStore.stores.filterStore.isSettling || this.count.isLoading || this.isLoadingList;
  }

  /** The same for what the popup over the slots has changed. */
  get isPreCounting() {
    return this.preCount.isLoading || (this.preCountedTotal === undefined && this.isLoading);
  }

  get schedules() {
    return this.slots.items;
  }

  private get isLoadingList() {
    return this.slots.isLoading && !this.slots.isLoadingMore;
  }

  /** The backend has refused the search: for this service there are no visits to be had now. */
  get scheduleRequestError() {
    const error = this.count.error ?? (this.slots.isReady ? undefined : this.slots.error);
    return messageOf(error) === REFUSED;
  }

  /** With what the popup over the slots has changed and not applied yet. */
  get preScheduleTotal() {
    return this.preCountedTotal ?? this.scheduleTotal;
  }

  /** Nobody knows the number for what the popup shows now. */
  get isPreTotalOutdated() {
    return this.preCount.error !== undefined || (this.preCountedTotal === undefined && this.isTotalOutdated);
  }

  /** The visit that gets another date. Otherwise the slots are for a new one. */
  get moved() {
    return this.bookingToMove && this.rootStore.stores.bookingStore.latestOf(this.bookingToMove);
  }

  /** Looks for other dates from now on. */
  move(booking: Booking) {
    this.bookingToMove = booking;
    return this.getSchedule();
  }

  /** The first slots that go with what is chosen, or just their number. */
  async getSchedule({ countOnly, ...options }: SearchOptions = {}) {
    if (countOnly) return endOf(await this.countSlots(this.createSearch(options)), this.count.error);
    const question = this.moved
      ? { move: this.createMove(this.moved) }
      : { search: this.createSearch(options), from: this.nearbyPosition };
    return endOf(await this.loadSlots(question), this.slots.error);
  }

  /** A slot that is taken now, by the patient or by somebody else, is none to choose again. */
  removeSchedule({ startTime, subClinicId, personnelId }: TakenSlot) {
    this.keepSlots(
      (slot) =>
        slot.subClinicId !== subClinicId ||
        slot.personnel.id !== personnelId ||
        !areDatesInSameMinute(slot.slotStart, startTime),
    );
  }

  /** Nor is one whose time has come. When all of them have passed, the search begins anew from now on. */
  dropBegun() {
    const now = backendNow();
    const isAhead = ({ slotStart }: ScheduleSlot) => isDateAfter(slotStart, now);
    const { question } = this.slots;
    if (question && this.schedules.length > 0 && !this.schedules.some(isAhead)) {
      this.loadSlots(startingAt(now, question));
    } else this.keepSlots(isAhead);
  }

  private keepSlots(isKept: (slot: ScheduleSlot) => boolean) {
    const kept = this.schedules.filter(isKept);
    const removed = this.schedules.length - kept.length;
    if (removed === 0) return;
    this.slots.edit(() => kept);
    this.setScheduleTotal(this.scheduleTotal - removed);
  }

  /** The number for the popup over the slots, in which the filters of one kind are being changed; none if refused. */
  getPreScheduleTotal({ filtersToReplace, noFilters }: { filtersToReplace: Filters; noFilters?: boolean }) {
    const edited = this.editedFilters(filtersToReplace);
    const ask = async () => {
      const filtersOverride = { ...edited, ...(edited.payers && (await this.placesWith(edited.payers))) };
      return this.countBesides({ filtersOverride, noFilters });
    };
    return this.preCount.run(ask, (total) => {
      this.preCountedTotal = total;
    });
  }

  /** How many slots there would be with other filters. Those that can't be counted are no help: they count as none. */
  async countWith(filters: Partial<FilterLists>) {
    try {
      return await this.countBesides({ filtersOverride: filters });
    } catch (error) {
      consoleDev("Count slots", error);
      return 0;
    }
  }

  /** Leaves alone what is being counted or listed. A search that is refused finds nothing. */
  private async countBesides(options: SearchOptions) {
    const answer = this.moved
      ? schedulesApi.getScheduleRebook({ ...this.createMove(this.moved, options), ...COUNT, limit: DATA_LIMIT_TINY })
      : schedulesApi.getSchedule({ ...this.createSearch(options), ...COUNT });
    return (await answer)?.total ?? 0;
  }

  /** The examinations that go with what the popup has changed; the popup shows them at once. */
  getOccupationalSchedule({ filtersToReplace }: { filtersToReplace: Filters }) {
    const { filterStore, examinationStore } = this.rootStore.stores;
    const { occupationalReferralId, getOccupationalMedicineSchedule } = examinationStore;
    if (occupationalReferralId === null) return;
    const filters = { ...filterStore.currentFilters, ...this.editedFilters(filtersToReplace) };
    return getOccupationalMedicineSchedule(
      createOccupationalMedicineSchedulePostRequest(filters, occupationalReferralId),
    );
  }

  /** The popup starts again from what is applied. */
  clearPreScheduleTotal() {
    this.preCount.reset();
    this.preCountedTotal = undefined;
  }

  clearSchedules() {
    this.slots.reset();
    this.count.reset();
    this.setScheduleTotal(0);
  }

  private setScheduleTotal(total: number) {
    this.scheduleTotal = total;
    this.isTotalOutdated = false;
  }

  private forgetScheduleTotal() {
    this.scheduleTotal = 0;
    this.isTotalOutdated = true;
  }

  private get nearbyPosition() {
    const { filterStore, mapStore } = this.rootStore.stores;
    const isKnown = filterStore.isNearbyFilter && mapStore.locationPermissionsGranted;
    return isKnown ? mapStore.userCurrentLocation : undefined;
  }

  /** Near me may lead elsewhere with another payer. */
  private async placesWith(payers: FilterLists["payers"]): Promise<Partial<FilterLists>> {
    const { filterStore } = this.rootStore.stores;
    const isOpen = filterStore.isNearbyFilter && filterStore.isAnyOf(Filters.FACILITIES);
    return isOpen ? { facilities: await filterStore.findNearestFacilities(payers) } : filterStore.placesOfPayer;
  }

  private editedFilters(kind: Filters): Partial<FilterLists> {
    return { [kind]: onlySelectedFilters(this.rootStore.stores.filterStore.preChoice.lists[kind]) };
  }

  private createMove(booking: Booking, { filtersOverride }: SearchOptions = {}) {
    return createScheduleRebookPostRequest(booking, {
      ...this.rootStore.stores.filterStore.currentFilters,
      ...filtersOverride,
    });
  }

  private createSearch({ filtersOverride, noFilters }: Omit<SearchOptions, "countOnly">) {
    const { filterStore } = this.rootStore.stores;
    const chosen = { ...filterStore.currentFilters, ...filtersOverride };
    const placed = filtersOverride?.location ? chosen : filterStore.withNearest(chosen);
    const filters = noFilters ? { ...NO_FILTERS, services: chosen.services } : placed;
    return createSchedulePostRequest(filters, filterStore.isPozOnlyWith(filters), filterStore.patient?.id);
  }

  /**
   * What is counted or listed last gives the total: each of the two drops the other's answer. The list is never
   * refreshed in place, as what it holds may be taken by now.
   */
  private async loadSlots(question: SlotQuestion) {
    this.count.reset();
    this.slots.reset();
    const outcome = await this.slots.load(question);
    if (outcome === "failed") this.forgetScheduleTotal();
    return outcome;
  }

  private countSlots(search: SchedulePostRequest) {
    this.slots.stop();
    return this.count.run(
      async () => accepted(await schedulesApi.getSchedule({ ...search, ...COUNT }, this.#searches)),
      ({ total }) => this.setScheduleTotal(total),
      this.forgetScheduleTotal,
    );
  }
}
