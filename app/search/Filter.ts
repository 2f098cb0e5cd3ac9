import type { OnFailure } from "app/core/BaseStore";
import type { FilterBadge, FilterLists, Service } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { type PressedBadge, press, withAny, withList, withNearby } from "app/search/filters/choice";
import { KindStore } from "app/search/filters/KindStore";

type Step = () => unknown;

/** What follows a press: one step for all that it can do, or one for each. */
export type AfterPress = Step | { select?: Step; reduce?: Step; any?: Step };

type SelectOptions = {
  /** The kind keeps one chosen badge at most. */
  onlyOneFilter?: boolean;
  dontRefreshSchedule?: boolean;
  /** A badge that isn't listed is no mistake: the favourite facility needn't offer the service. */
  autoSelectFavoriteFacility?: boolean;
};

type PreSelectOptions = {
  onlyOneFilter?: boolean;
  noFilters?: boolean;
  isChangeBooking?: boolean;
  isOccupationalConsultationStep?: boolean;
  dontRefreshSchedule?: boolean;
};

type ApplyOptions = {
  isChangeBooking?: boolean;
  isOccupationalConsultationStep?: boolean;
  noFilters?: boolean;
  scheduleCountOnly?: boolean;
  skipRequest?: boolean;
};

/** How an answer joins the list that is shown; without a mode the chosen badges stay first. */
type MergeOptions = {
  dontSaveSelected?: boolean;
  oldSelectedAndNotMatchingDisabledAndNew?: boolean;
  newAndMatchingSelectedOthersDisabled?: boolean;
  newAndMatchingSelectedOnly?: boolean;
  saveSelected?: boolean;
};

type LocationsOptions = MergeOptions & {
  ignoreFacilitiesFilter?: boolean;
  ignoreFacilitiesAndPersonelFilter?: boolean;
};
type FacilitiesOptions = MergeOptions & {
  filtersOverride?: Partial<Record<Filters, FilterBadge[]>>;
  ignoreLocationFilter?: boolean;
  ignoreLocationAndPersonnelFilter?: boolean;
};
type PersonnelOptions = MergeOptions & {
  extraFacilitiesCheck?: boolean;
  ignoreLocationFilter?: boolean;
  ignoreLocationAndFacilitiesFilter?: boolean;
};

export type SearchPreset = {
  serviceId: number;
  personnelId?: number;
  facilityId?: number;
  payerId?: number | string;
  isFromDeepLink?: boolean;
};

/** What the visit search offers, and what is chosen in it. */
export class Filter extends KindStore {
  /** The kind that the popup over the slots shows; empty while it is closed. */
  filtersPopupContent: Filters | "" = "";
  /** The badge whose hint is shown, by its title and id. */
  filterBadgeHintId = "";
  isServicesReady = false;

  get isNearbyFilter() {
    return this.choice.isNearby;
  }

  get isFiltersPopup() {
    return this.filtersPopupContent !== "";
  }

  get currentFilters(): FilterLists {
    return {
      services: this.selectedFiltersServices,
      payers: this.selectedFiltersPayers,
      location: this.selectedFiltersLocation,
      facilities: this.selectedFiltersFacilities,
      personnel: this.selectedFiltersPersonnel,
      date: this.selectedFiltersDate,
      time: this.selectedFiltersTime,
    };
  }

  get availablePayers() {
    return this.filtersPayers.filter(({ isDisabled }) => !isDisabled);
  }

  get isPozOnly() {
    return false;
  }

  get isPrePozOnly() {
    return false;
  }

  get availableAppointmentsText() {
    return "";
  }

  get preAvailableAppointmentsText() {
    return "";
  }

  get isFooterButtonAvailable() {
    return false;
  }

  get customDateFilter(): FilterBadge | undefined {
    return this.filtersDate.find(({ customType }) => customType);
  }

  get customTimeFilter(): FilterBadge | undefined {
    return this.filtersTime.find(({ customType }) => customType);
  }

  get preCustomTimeFilter(): FilterBadge | undefined {
    return this.preSelectedFiltersTime.find(({ customType }) => customType);
  }

  /** The badges above the slots of a search; a press opens the popup on their kind. */
  get selectedFiltersSchedule(): { filterBadge: FilterBadge; onPress: Step }[] {
    return [];
  }

  get selectedFiltersScheduleChangeBooking(): { filterBadge: FilterBadge; onPress: Step }[] {
    return [];
  }

  get selectedFiltersOccupationalReferral(): { filterBadge: FilterBadge; onPress: Step }[] {
    return [];
  }

  setFilters<Kind extends Filters>(kind: Kind, badges: FilterLists[Kind]) {
    this.chosen = withList(this.choice, kind, badges);
  }

  clearOneFilter(kind: Filters) {
    this.chosen = withAny(this.choice, kind);
  }

  clearFilters({ withoutService = false } = {}) {
    for (const kind of Object.values(Filters)) {
      if (!(withoutService && kind === Filters.SERVICES)) this.clearOneFilter(kind);
    }
  }

  enableFilter(_kind: Filters) {}

  clearNearbyFilter() {
    this.chosen = { ...this.choice, isNearby: false };
  }

  selectNearbyFilter() {
    this.chosen = withNearby(this.choice);
  }

  *handleNearbyFilterPress() {}

  *selectFilter(badge: PressedBadge, kind: Filters, { onlyOneFilter }: SelectOptions = {}, _afterPress?: AfterPress) {
    this.chosen = press(this.choice, kind, badge, onlyOneFilter).choice;
  }

  /** Gives a kind the whole list that a picker or the popup has made. */
  *selectMultipleFilters<Kind extends Filters>(
    badges: FilterLists[Kind],
    kind: Kind,
    _afterwards?: Step,
    _options: ApplyOptions = {},
  ) {
    this.setFilters(kind, badges);
  }

  /** A press in the popup over the slots, which changes the popup's copy only. */
  *preSelectFilter(_badge: PressedBadge, _kind: Filters, _options: PreSelectOptions = {}) {}

  *resetPreFilter(_kind: Filters, _isChangeBooking = false) {}

  /** Lets the popup start from what is chosen; what it is just being used for stays. */
  updatePreFilters() {}

  setFiltersPopup(_kind: Filters | "") {}

  setFilterBadgeHintId(_key: string) {}

  addCustomDateFilter(_badge: FilterBadge, _pre = false) {}

  addCustomTimeFilter(_badge: FilterBadge, _pre = false) {}

  removeCustomDateFilter() {}

  removeCustomTimeFilter() {}

  /** Another payer: asks anew who can be visited where. */
  *setFiltersPayers(_keepSelections = false) {}

  *locationsMultipleSelectCallback() {}

  *facilitiesMultipleSelectCallback(_selected: FilterBadge[]) {}

  *personnelMultipleSelectCallback(_selected: FilterBadge[]) {}

  /** The services that the search screen offers at once. */
  *getServices(_onSuccess?: Step, _onFailure?: OnFailure) {}

  /** Starts the search anew for a service that has just been chosen. */
  *serviceSingleSelectCallback(
    _service: Service,
    _options: { loading?: boolean; skipRequests?: boolean } = {},
    _afterwards: { location?: Step; facilities?: Step; personnel?: Step; payers?: Step } = {},
  ) {}

  *getLocations(_options: LocationsOptions = {}, _onSuccess?: Step, _onFailure?: OnFailure) {}

  *getFacilities(_options: FacilitiesOptions = {}, _onSuccess?: Step, _onFailure?: OnFailure) {}

  *getPersonnel(_options: PersonnelOptions = {}, _onSuccess?: Step, _onFailure?: OnFailure) {}

  sortLocationsByDistance() {}

  /** Stops what the search is asking for. */
  cancelRequests() {}

  /** Opens the search with something chosen already. To be called once it is settled for whom the visit is. */
  *initialSelect(_preset: SearchPreset) {}
}
