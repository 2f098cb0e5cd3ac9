import { reaction } from "mobx";
import { trackEvent } from "app/core/analytics";
import { HINT_SHOWING_DELAY } from "app/core/constants";
import type { FilterBadge, FilterLists, Service } from "app/core/entities/search";
import { Filters, Loadings } from "app/core/enums";
import { areEqual } from "app/core/helpers/json";
import { translate } from "app/core/translate";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { applyPreset, type SearchPreset } from "app/search/applyPreset";
import { idsOf } from "app/search/catalogueQuery";
import { anyText } from "app/search/filters/anyText";
import { countedAppointmentsText, showAppointmentsText } from "app/search/filters/appointmentsText";
import { CatalogueLists } from "app/search/filters/CatalogueLists";
import {
  type Choice,
  onlySelectedFilters,
  type PressedBadge,
  press,
  withAllEnabled,
  withAny,
  withCustomBadge,
  withList,
  withNearby,
  withoutCustomBadges,
} from "app/search/filters/choice";
import { afterApplying, afterPressing } from "app/search/filters/effects";
import type { SlotQuestion } from "app/search/SlotStore";
import { scheduleApiCancel } from "app/search/schedulesApi";
import { canChooseFromAll, canSearchFor } from "app/search/serviceChecks";

type Step = () => unknown;

type SelectOptions = {
  /** The kind keeps one chosen badge at most. */
  onlyOneFilter?: boolean;
  dontRefreshSchedule?: boolean;
  /** False above a list of slots, of which the first page comes anew. */
  scheduleCountOnly?: boolean;
};

type PopupOptions = {
  /** The slots are other dates for a visit that is being moved. */
  isChangeBooking?: boolean;
  /** An employee's examinations, which come anew with each press in the popup. */
  isOccupationalConsultationStep?: boolean;
};

/** What is chosen in the visit search, and what it offers to choose from. */
export class Filter extends CatalogueLists {
  /** The badge whose hint is shown, by its title and id. */
  filterBadgeHintId = "";
  /** Presses that still change the lists of other kinds. */
  private unsettled: object[] = [];
  #dueSearch?: Step;
  #preset?: AbortController;
  /** What each person's search was when somebody else was chosen. */
  readonly #left = new Map<number | undefined, { chosen: Choice; slots?: SlotQuestion }>();

  protected onBuilt() {
    const { authStore, slotStore } = this.rootStore.stores;
    // Nobody searches with the payers and places that were chosen for somebody else.
    reaction(
      () => authStore.currentAccount?.id ?? authStore.user?.id,
      (_, previousId) => {
        this.#left.set(previousId, { chosen: this.chosen, slots: slotStore.slots.question });
        this.clearFilters();
        this.cancelRequests();
      },
    );
  }

  /** For the way back to a search, after somebody else was chosen on the screens above it. */
  takeUp(personId: number) {
    const { chosen, slots } = this.#left.get(personId) ?? {};
    if (chosen) this.choose(chosen);
    if (slots) this.rootStore.stores.slotStore.slots.load(slots);
  }

  get isNearbyFilter() {
    return this.choice.isNearby;
  }

  get isFiltersPopup() {
    return this.filtersPopupContent !== "";
  }

  /** What is known of the slots doesn't go with the choice yet. */
  get isSettling() {
    return this.unsettled.length > 0;
  }

  /** The other kinds accept any value unless the patient says otherwise. */
  private get isComplete() {
    return !this.isAnyOf(Filters.SERVICES) && !this.isAnyOf(Filters.PAYERS) && this.availablePayers.length > 0;
  }

  get availableAppointmentsText() {
    const { isTotalOutdated, scheduleRequestError, scheduleTotal } = this.rootStore.stores.slotStore;
    if (scheduleRequestError) return translate("search.showAppointments.serviceTemporarilyUnavailable");
    return this.isComplete && !isTotalOutdated ? countedAppointmentsText(scheduleTotal) : showAppointmentsText();
  }

  get preAvailableAppointmentsText() {
    const { isPreTotalOutdated, preScheduleTotal } = this.rootStore.stores.slotStore;
    return isPreTotalOutdated ? showAppointmentsText() : countedAppointmentsText(preScheduleTotal);
  }

  get isFooterButtonAvailable() {
    const { appStore, slotStore } = this.rootStore.stores;
    const hasSlots = slotStore.scheduleTotal > 0 || slotStore.isTotalOutdated;
    return this.isComplete && hasSlots && !appStore.locationLoading && !appStore.scheduleLoading;
  }

  get customTimeFilter() {
    return this.badgesOf(Filters.TIME).find(({ customType }) => customType);
  }

  /** The badges above the slots; a press opens the popup on their kind. */
  get selectedFiltersSchedule() {
    const { SERVICES, PAYERS, LOCATION, FACILITIES, PERSONNEL, DATE, TIME } = Filters;
    return [SERVICES, PAYERS, LOCATION, FACILITIES, PERSONNEL, DATE, TIME].flatMap((kind) => this.summaryOf(kind));
  }

  get selectedFiltersScheduleChangeBooking() {
    return [...this.summaryOf(Filters.DATE), ...this.summaryOf(Filters.TIME)];
  }

  get selectedFiltersOccupationalReferral() {
    return [...this.summaryOf(Filters.FACILITIES, ""), ...this.summaryOf(Filters.DATE)];
  }

  private summaryOf(kind: Filters, anyTitle = anyText(kind)) {
    const chosen = onlySelectedFilters<FilterBadge>(this.choice.lists[kind]);
    const title = kind === Filters.LOCATION && this.isNearbyFilter ? translate("search.nearby") : anyTitle;
    const badges = chosen.length > 0 || !title ? chosen : [{ id: 0, title }];
    return badges.map((badge) => ({
      filterBadge: { ...badge, filterName: kind, isSelected: kind === this.filtersPopupContent },
      onPress: () => this.setFiltersPopup(kind),
    }));
  }

  setFilters<Kind extends Filters>(kind: Kind, badges: FilterLists[Kind]) {
    this.choose(withList(this.choice, kind, badges));
  }

  clearOneFilter(kind: Filters) {
    this.choose(withAny(this.choice, kind));
  }

  clearFilters({ withoutService = false } = {}) {
    const kinds = Object.values(Filters).filter((kind) => !(withoutService && kind === Filters.SERVICES));
    this.choose(withoutCustomBadges(kinds.reduce<typeof this.choice>(withAny, this.choice)));
  }

  enableFilter(kind: Filters) {
    this.choose(withAllEnabled(this.choice, kind));
  }

  /** The patient's own dates, not chosen yet; with `pre` only in the popup over the slots. */
  addCustomDateFilter(badge: FilterBadge, pre = false) {
    this.addCustomBadge(Filters.DATE, badge, pre);
  }

  addCustomTimeFilter(badge: FilterBadge, pre = false) {
    this.addCustomBadge(Filters.TIME, badge, pre);
  }

  private addCustomBadge(kind: "date" | "time", badge: FilterBadge, pre: boolean) {
    if (pre) this.edit(kind, withCustomBadge(this.preChoice, kind, badge));
    else this.choose(withCustomBadge(this.choice, kind, badge));
  }

  /** A press on a badge. What it changes in the lists of other kinds is up to the caller. */
  selectFilter(badge: PressedBadge, kind: Filters, options: SelectOptions = {}, afterwards?: Step) {
    trackEvent("filters_press", { type: kind });
    this.choose(press(this.choice, kind, badge, options.onlyOneFilter));
    const search = options.scheduleCountOnly === false ? this.findSlots : this.countSlots;
    return this.settle(afterwards, options.dontRefreshSchedule ? undefined : search);
  }

  /** A press on the search screen, where all kinds but the days keep one chosen badge. */
  async pressFilter(badge: PressedBadge, kind: Filters, isFromLink = false) {
    if (badge.nearbyFilter) return this.handleNearbyFilterPress();
    if (!this.admits(badge, kind)) return;
    if (kind === Filters.SERVICES) this.dropPreset();
    const afterwards = () => (kind === Filters.PAYERS ? this.afterPayer(isFromLink) : afterPressing(this, kind));
    const options = { onlyOneFilter: kind !== Filters.DATE, dontRefreshSchedule: kind === Filters.SERVICES };
    await this.selectFilter(badge, kind, options, afterwards);
  }

  private admits(badge: PressedBadge, kind: Filters) {
    const service = kind === Filters.SERVICES && this.badgesOf(Filters.SERVICES).find(({ id }) => id === badge.id);
    return !service || canSearchFor(service, this.rootStore.stores);
  }

  /** Puts a service found elsewhere before those that the search offers at once. False if it can't be had yet. */
  chooseService(service: Service, triageApprovedServiceIds?: number[]) {
    if (!canChooseFromAll(service, this.rootStore.stores, triageApprovedServiceIds)) return false;
    this.cancelRequests();
    this.setFilters(Filters.SERVICES, [
      { ...service, isSelected: true },
      ...this.badgesOf(Filters.SERVICES)
        .filter(({ id }) => id !== service.id)
        .map((other) => ({ ...other, isSelected: false })),
    ]);
    this.clearFilters({ withoutService: true });
    return true;
  }

  /** Gives a kind the whole list that a picker or the popup has made, and narrows the others to it. */
  selectMultipleFilters<Kind extends Filters>(
    badges: FilterLists[Kind],
    kind: Kind,
    { isChangeBooking, scheduleCountOnly }: Pick<SelectOptions, "scheduleCountOnly"> & PopupOptions = {},
    afterwards: Step = () => afterApplying(this, kind),
  ) {
    const others = withAny(this.choice, kind);
    this.choose(badges.length > 0 ? withList(others, kind, badges) : others);
    if (isChangeBooking) return this.settle(afterwards, this.findOtherDates);
    return this.settle(afterwards, scheduleCountOnly ? this.countSlots : this.findSlots);
  }

  /** Asks anew what is offered where, since the payer has changed. */
  async setFiltersPayers(keepSelections = false) {
    const places = [Filters.LOCATION, Filters.FACILITIES, Filters.PERSONNEL];
    if (!keepSelections) this.choose(places.reduce(withAny, this.choice));
    await this.getAllLists(Loadings.FILTERS_ENTITIES_LOADING);
  }

  private async afterPayer(isFromLink: boolean) {
    await this.setFiltersPayers(isFromLink);
    const { currentUser } = this.rootStore.stores.authStore;
    const favorite = this.badgesOf(Filters.FACILITIES).find(({ id }) => id === currentUser?.favoriteFacilityId);
    const isFree =
      this.isAnyOf(Filters.LOCATION) && this.isAnyOf(Filters.FACILITIES) && this.isAnyOf(Filters.PERSONNEL);
    if (!favorite || !isFree || !this.selectedOf(Filters.SERVICES)[0]?.favoriteFacilityEnabled) return;
    await this.selectFilter(favorite, Filters.FACILITIES, {}, () => afterPressing(this, Filters.FACILITIES));
  }

  /** It can take a while to find the patient. What they choose meanwhile is newer, and stays. */
  handleNearbyFilterPress() {
    const { mapStore } = this.rootStore.stores;
    trackEvent("filters_near_me_geo");
    const { SERVICES, LOCATION, FACILITIES, PERSONNEL } = Filters;
    const findChosen = () => [SERVICES, LOCATION, FACILITIES, PERSONNEL].map((kind) => idsOf(this.selectedOf(kind)));
    const before = findChosen();
    const goOn = () => {
      if (areEqual(findChosen(), before)) this.selectNearbyFilter();
    };
    return mapStore.getLocationWithTimeout(goOn, mapStore.showLocalizationPermissionModal);
  }

  /**
   * Takes the place of the town, the facility and the doctor. What is pressed from then on counts. Without the
   * facilities nobody knows what is near: then all three are chosen as before.
   */
  selectNearbyFilter() {
    const { isNearby, lists } = this.choice;
    const { location, facilities, personnel } = lists;
    this.choose(withNearby([Filters.FACILITIES, Filters.PERSONNEL].reduce(withAny, this.choice)));
    return this.settle(async () => {
      const outcome = await this.getFacilities({ ignoreLocationAndPersonnelFilter: true });
      if (!this.isNearbyFilter) return;
      if (outcome === "failed") {
        this.choose({ isNearby, lists: { ...this.choice.lists, location, facilities, personnel } });
        this.rootStore.stores.modalStore.openUnknownErrorModal();
      } else await this.getPersonnel();
    }, this.countSlots);
  }

  /**
   * Opens the search with something chosen already. For whom the visit is must be settled before: whoever it turns out
   * to be starts with an empty search.
   */
  initialSelect(preset: SearchPreset) {
    this.dropPreset();
    const controller = new AbortController();
    this.#preset = controller;
    const { signal } = controller;
    // Whoever chooses another service meanwhile doesn't wait for it.
    const aborted = new Promise((resolve) => signal.addEventListener("abort", resolve));
    return this.settle(() => Promise.race([applyPreset(this, preset, signal), aborted]), this.countSlots);
  }

  dropPreset() {
    this.#preset?.abort();
  }

  /** The slots come last, when all presses have had their effect: then they go with what is shown as chosen. */
  private async settle(step?: Step, search?: Step) {
    this.#dueSearch = search ?? this.#dueSearch;
    const press = {};
    this.setUnsettled([...this.unsettled, press]);
    try {
      await step?.();
    } finally {
      this.setUnsettled(this.unsettled.filter((other) => other !== press));
    }
  }

  private setUnsettled(presses: object[]) {
    this.unsettled = presses;
    if (this.isSettling) return;
    const search = this.#dueSearch;
    this.#dueSearch = undefined;
    search?.();
  }

  /** To be asked for again when the search comes back into view. */
  countSlots() {
    if (this.isComplete) this.rootStore.stores.slotStore.getSchedule({ countOnly: true });
  }

  findSlots() {
    this.rootStore.stores.slotStore.getSchedule({}, undefined, this.onSearchFailed);
  }

  private findOtherDates() {
    const { scheduleStore, slotStore } = this.rootStore.stores;
    const { bookingToChange } = scheduleStore;
    if (bookingToChange) slotStore.getScheduleRebook({ bookingToChange }, undefined, this.onSearchFailed);
  }

  /** One that a newer search has overtaken is no failure. */
  onSearchFailed(error: unknown) {
    if (error instanceof Error && error.message === "canceled") return;
    this.rootStore.stores.modalStore.openUnknownErrorModal();
  }

  /** Stops what the search is asking for. */
  cancelRequests() {
    this.#dueSearch = undefined;
    this.dropPreset();
    this.cancelRequeries();
    scheduleApiCancel();
    this.rootStore.stores.slotStore.clearSchedules();
  }

  /**
   * Opens the popup over the slots on a kind. The kind that it shows, or none, closes it. What was changed there and not
   * applied is given up: it must not take effect with the next change.
   */
  setFiltersPopup(kind: Filters | "") {
    animateNextLayout();
    const next = kind === this.filtersPopupContent ? "" : kind;
    this.filtersPopupContent = "";
    this.updatePreFilters();
    this.rootStore.stores.slotStore.clearPreScheduleTotal();
    this.filtersPopupContent = next;
  }

  /** A press in the popup, which changes a copy until it is applied. */
  preSelectFilter(
    badge: PressedBadge,
    kind: Filters,
    options: Pick<SelectOptions, "onlyOneFilter"> & PopupOptions = {},
  ) {
    if (!this.admits(badge, kind)) return;
    trackEvent("filters_press", { type: kind });
    const choice = press(this.preChoice, kind, badge, options.onlyOneFilter);
    if (choice === this.preChoice) return;
    this.edit(kind, choice);
    this.countPreSelected(kind, options);
  }

  resetPreFilter(kind: Filters, isChangeBooking = false) {
    if (kind === Filters.SERVICES) return;
    this.edit(kind, withAny(this.preChoice, kind));
    this.countPreSelected(kind, { isChangeBooking });
  }

  private countPreSelected(kind: Filters, { isChangeBooking, isOccupationalConsultationStep }: PopupOptions) {
    const { slotStore } = this.rootStore.stores;
    if (isOccupationalConsultationStep) slotStore.getOccupationalSchedule({ filtersToReplace: kind });
    else if (isChangeBooking) slotStore.getScheduleRebookTotal({ filtersToReplace: kind });
    else slotStore.getPreScheduleTotal({ filtersToReplace: kind, noFilters: kind === Filters.SERVICES });
  }

  /** Takes over what the popup has changed in the kind that it shows, and closes it. */
  applyPreFilters(options: PopupOptions = {}) {
    const kind = this.filtersPopupContent;
    if (!kind) return;
    const chosenIn = ({ lists, isNearby }: typeof this.choice) => [
      onlySelectedFilters<FilterBadge>(lists[kind]),
      isNearby,
    ];
    const isChanged = !areEqual(chosenIn(this.preChoice), chosenIn(this.choice));
    const badges = this.preChoice.lists[kind];
    this.setFiltersPopup("");
    if (!isChanged) return;
    if (options.isOccupationalConsultationStep) this.setFilters(kind, badges);
    else this.selectMultipleFilters(badges, kind, options);
  }

  /** The hint goes by itself after a while. */
  setFilterBadgeHintId(key: string) {
    animateNextLayout();
    this.filterBadgeHintId = key;
    if (key) setTimeout(() => this.setFilterBadgeHintId(""), HINT_SHOWING_DELAY);
  }
}
