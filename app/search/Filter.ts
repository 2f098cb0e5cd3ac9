import { trackEvent } from "app/core/analytics";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { FilterBadge, FilterLists, ScheduleSlot, Service } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { areEqual } from "app/core/helpers/json";
import { navigate, watchLeaving } from "app/core/navigation/navigationService";
import { translate } from "app/core/translate";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { anyText } from "app/search/filters/anyText";
import { countedAppointmentsText, showAppointmentsText } from "app/search/filters/appointmentsText";
import { Changes, type Ending } from "app/search/filters/Changes";
import {
  type Choice,
  onlySelectedFilters,
  type PressedBadge,
  press,
  withAny,
  withCustomBadge,
  withFilters,
  withList,
  withNearby,
} from "app/search/filters/choice";
import { displacedBy, isChanged, isSingle, PLACES, withoutPlaces, withServiceOnly } from "app/search/filters/rules";
import { findPlace, findService, isPayerOpen, type SearchPreset, startingPayer } from "app/search/presets";
import { canChooseFromAll, canSearchFor } from "app/search/serviceChecks";

export const HINT_DURATION = 5000;

type PopupOptions = {
  /** An employee's examinations, which come anew with each press in the popup. */
  isOccupationalConsultationStep?: boolean;
};

/** What patients choose in the visit search, and all the ways to it. */
export class Filter extends Changes {
  /** The badge whose hint is shown, by its title and id. */
  filterBadgeHintId = "";
  #preset?: SearchPreset;
  private referral?: { id?: number; serviceId: number; patientId?: number } = undefined;

  /** Nobody searches with the payers and places that were chosen for somebody else. */
  searchFor(patientId?: number) {
    if (patientId !== this.patientId) this.startOver();
    this.patientId = patientId;
  }

  /** The referral that the search has begun with, if it covers the service. */
  referralFor(serviceId: number) {
    const { patient, referral } = this;
    return referral?.serviceId === serviceId && referral.patientId === patient?.id ? referral.id : undefined;
  }

  /** This one alone, if it is told which. */
  dropReferral(id = this.referral?.id) {
    if (this.referral?.id === id) this.referral = undefined;
  }

  get isNearbyFilter() {
    return this.choice.isNearby;
  }

  get isFiltersPopup() {
    return this.filtersPopupContent !== "";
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
    return this.isComplete && hasSlots && !appStore.locationLoading && !slotStore.isLoading;
  }

  get customTimeFilter() {
    return this.badgesOf(Filters.TIME).find(({ customType }) => customType);
  }

  /** The badges above the slots; a press opens the popup on their kind. */
  get selectedFiltersSchedule() {
    return Object.values(Filters).flatMap((kind) => this.summaryOf(kind));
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

  /** Those payers of a slot who go with the search, with their prices; else the patient pays. */
  payersOf({ contracts }: ScheduleSlot) {
    const selected = this.selectedOf(Filters.PAYERS);
    const payers = selected.length ? selected : this.availablePayers;
    const offered = contracts.filter(({ id }) => payers.some((payer) => payer.id === id));
    return offered.length ? offered : contracts.filter(({ id }) => id === SELF_PAYMENT_ID);
  }

  /** Gives a kind a list with what is chosen in it, and asks for nothing. */
  setFilters<Kind extends Filters>(kind: Kind, badges: FilterLists[Kind]) {
    this.stop();
    this.choose(withList(this.choice, kind, badges));
  }

  clearOneFilter(kind: Filters) {
    this.stop();
    this.choose(withAny(this.choice, kind));
  }

  clearFilters() {
    this.stop();
    this.forgetLists();
    this.choose(withServiceOnly(withAny(this.choice, Filters.SERVICES)));
  }

  /** Leaves no slots of the last search either. */
  startOver() {
    this.clearFilters();
    this.rootStore.stores.slotStore.clearSchedules();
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

  /** A press on the search screen, where all kinds but the days keep one chosen badge. */
  async pressFilter(badge: PressedBadge, kind: Filters, isFromLink = false) {
    if (badge.nearbyFilter) return this.handleNearbyFilterPress();
    if (!this.admits(badge, kind)) return;
    trackEvent("filters_press", { type: kind });
    const choice = press(this.choice, kind, badge, isSingle(kind));
    if (kind !== Filters.PAYERS) await this.change(choice);
    else await this.change(isFromLink ? choice : withoutPlaces(choice), this.afterPayer);
  }

  /** On the map facilities are chosen together, in whatever towns they are. */
  pressOnMap(badge: PressedBadge, ending: Ending) {
    trackEvent("filters_press", { type: Filters.FACILITIES });
    this.choose(press(this.choice, Filters.FACILITIES, badge));
    return this.settle(ending);
  }

  private admits(badge: PressedBadge, kind: Filters) {
    const service = kind === Filters.SERVICES && this.badgesOf(Filters.SERVICES).find(({ id }) => id === badge.id);
    return !service || canSearchFor(service, this.rootStore.stores);
  }

  /** Begins with a service found elsewhere. False if it can't be had yet. */
  chooseService(service: Service, triageApprovedServiceIds?: number[]) {
    if (!canChooseFromAll(service, this.rootStore.stores, triageApprovedServiceIds)) return false;
    this.startOver();
    this.replace({ services: [service] });
    return true;
  }

  /** It can take a while to find the patient. What they choose meanwhile is newer, and stays. */
  async handleNearbyFilterPress() {
    trackEvent("filters_near_me_geo");
    const before = this.choice;
    if (!(await this.rootStore.stores.mapStore.getLocationWithTimeout())) return;
    const isOvertaken = [Filters.SERVICES, ...PLACES].some((kind) => isChanged(before, this.choice, kind));
    if (!isOvertaken) this.selectNearbyFilter();
  }

  /** Takes the place of the town, the facility and the doctor, but not while nobody can tell what is near. */
  selectNearbyFilter() {
    const { isNearby } = this.choice;
    const { location, facilities, personnel } = this.currentFilters;
    this.choose(withNearby(withFilters(this.choice, displacedBy(Filters.LOCATION))));
    return this.settle(() => {
      if (this.isNearKnown) return this.countSlots();
      this.rootStore.stores.modalStore.openUnknownErrorModal();
      this.choose({ ...withFilters(this.choice, { location, facilities, personnel }), isNearby });
      return this.settle(this.countSlots);
    });
  }

  /**
   * Opens the search with something chosen already. For whom the visit is must be settled before: whoever it turns out
   * to be starts with an empty search.
   */
  async initialSelect(preset: SearchPreset) {
    const hasLeft = watchLeaving();
    this.clearFilters();
    const isCurrent = this.begin("everything");
    this.#preset = preset;
    this.referral = { id: preset.referralId, serviceId: preset.serviceId, patientId: this.patient?.id };
    try {
      const service = await findService(preset, this.choice.lists);
      if (!isCurrent()) return;
      if (hasLeft()) return this.losePreset();
      if (!this.startWith(service, preset)) return this.stop();
      const ending = preset.isFromContractServices ? this.afterPayer : this.countSlots;
      if (!(preset.personnelId || preset.facilityId)) return await this.settle(ending, "everything");
      await this.renewLists();
      const place = isCurrent() ? await findPlace(preset, this.choice.lists) : {};
      if (isCurrent()) await this.replace(place, ending);
    } catch (error) {
      consoleDev("Look up what a link names", error);
      if (isCurrent()) this.losePreset();
    }
  }

  lookUpAgain() {
    if (this.#preset) this.initialSelect(this.#preset);
  }

  /** Who has asked for one doctor isn't shown the visits of all. */
  private losePreset() {
    this.clearFilters();
    this.begin("lost");
  }

  /** Tells whether more can be chosen, which doesn't hang on a payer that only the patient can name. */
  private startWith(service: Service | null | undefined, preset: SearchPreset) {
    const { modalStore } = this.rootStore.stores;
    if (service === undefined) return false;
    if (!service?.isActive) {
      modalStore.openNumberModal("search.serviceNotFound");
      return false;
    }
    if (!canSearchFor(service, this.rootStore.stores)) return false;
    this.choose(withServiceOnly(withFilters(this.choice, { services: [service] })));
    const hasDeclaration = Boolean(this.rights?.pozDek);
    if (isPayerOpen(service, preset, hasDeclaration)) return false;
    const payer = startingPayer(this.availablePayers, preset, hasDeclaration);
    if (payer) this.choose(withFilters(this.choice, { payers: [payer] }));
    return true;
  }

  /** With the patient's own visits at the doctor. */
  openProfile(personnelId: number) {
    navigate("PersonnelDetails", { personnelId, accountId: this.patient?.id });
  }

  /** Tells whether a link had still something to choose. */
  dropPreset() {
    const isUnfinished = this.isOpening || this.isLost;
    if (isUnfinished) this.stop();
    return isUnfinished;
  }

  /** For a search that comes back into view: what has failed or was left unfinished is asked for again. */
  refresh() {
    if (!this.isSettling) this.settle(this.countSlots);
  }

  /** The patient's usual facility comes with the payer, where it offers the service. */
  private get afterPayer() {
    const [service] = this.selectedOf(Filters.SERVICES);
    return this.patient?.favoriteFacilityId && service?.favoriteFacilityEnabled ? this.chooseFavorite : this.countSlots;
  }

  private chooseFavorite() {
    const favorite = this.badgesOf(Filters.FACILITIES).find(({ id }) => id === this.patient?.favoriteFacilityId);
    const isFree = this.isComplete && PLACES.every((kind) => this.isAnyOf(kind));
    if (!favorite || !isFree) return this.countSlots();
    const change = this.replace({ facilities: [favorite] });
    this.usualId = favorite.id;
    return change;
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
    this.filtersPopupContent = next;
  }

  /** A press in the popup, which changes a copy until it is applied. */
  preSelectFilter(badge: PressedBadge, kind: Filters, options: PopupOptions = {}) {
    if (!this.admits(badge, kind)) return;
    trackEvent("filters_press", { type: kind });
    const choice = press(this.preChoice, kind, badge, isSingle(kind));
    if (choice === this.preChoice) return;
    this.edit(kind, choice);
    this.countPreSelected(kind, options);
  }

  resetPreFilter(kind: Filters) {
    if (kind === Filters.SERVICES) return;
    this.edit(kind, withAny(this.preChoice, kind));
    this.countPreSelected(kind);
  }

  private countPreSelected(kind: Filters, { isOccupationalConsultationStep }: PopupOptions = {}) {
    const { slotStore } = this.rootStore.stores;
    if (isOccupationalConsultationStep) slotStore.getOccupationalSchedule({ filtersToReplace: kind });
    else if (this.isAsApplied(kind)) slotStore.clearPreScheduleTotal();
    else slotStore.getPreScheduleTotal({ filtersToReplace: kind, noFilters: kind === Filters.SERVICES });
  }

  private isAsApplied(kind: Filters) {
    const chosenIn = ({ lists, isNearby }: Choice) => [onlySelectedFilters<FilterBadge>(lists[kind]), isNearby];
    return areEqual(chosenIn(this.preChoice), chosenIn(this.choice));
  }

  /** Takes over what the popup has changed in the kind that it shows, and closes it. */
  applyPreFilters({ isOccupationalConsultationStep }: PopupOptions = {}) {
    const kind = this.filtersPopupContent;
    if (!kind) return;
    const { lists, isNearby } = this.preChoice;
    const choice = withList({ ...this.choice, isNearby }, kind, lists[kind]);
    const isChange = !this.isAsApplied(kind);
    this.setFiltersPopup("");
    if (!isChange) return;
    if (isOccupationalConsultationStep) this.choose(choice);
    else this.change(choice, this.findSlots);
  }

  /** The hint goes by itself after a while. */
  setFilterBadgeHintId(key: string) {
    animateNextLayout();
    this.filterBadgeHintId = key;
    if (key) setTimeout(() => this.setFilterBadgeHintId(""), HINT_DURATION);
  }
}
