import { DATA_LIMIT_ALL, DATA_LIMIT_BIG, DATA_LIMIT_EXTRA_LARGE } from "app/core/constants";
import type { Facility, FilterBadge, FilterLists } from "app/core/entities/search";
import { Filters, type Loadings } from "app/core/enums";
import { uniqueArrayWithPrevious } from "app/core/helpers/lists";
import { within } from "app/core/helpers/timing";
import { LatestCall } from "app/core/LatestCall";
import type { CatalogueSearch } from "app/search/catalogueQuery";
import { facilitiesApi, facilityApiCancel } from "app/search/facilitiesApi";
import { nearestOf, sortByDistance, withoutDistance } from "app/search/filters/facilities";
import { GUEST_TRENDING_DATA } from "app/search/filters/guestTrendingData";
import { isPozOnly } from "app/search/filters/isPozOnly";
import { KindStore } from "app/search/filters/KindStore";
import { type MergeMode, mergeAnswer } from "app/search/filters/mergeAnswer";
import { payersOf } from "app/search/filters/payers";
import { servicesOrder } from "app/search/filters/servicesOrder";
import { locationsApi, locationsApiCancel } from "app/search/locationsApi";
import { personnelApi, personnelApiCancel } from "app/search/personnelApi";
import { servicesApi } from "app/search/servicesApi";

/** Milliseconds that the search waits to learn which services come first. */
const TRENDS_TIMEOUT = 2000;

const isEnabled = ({ isDisabled }: FilterBadge) => !isDisabled;

type LocationsOptions = MergeMode & { ignoreFacilitiesAndPersonelFilter?: boolean };
type FacilitiesOptions = MergeMode & {
  /** Takes the place of what is chosen, by kind. */
  filtersOverride?: Partial<FilterLists>;
  ignoreLocationAndPersonnelFilter?: boolean;
};
type PersonnelOptions = MergeMode & { ignoreLocationFilter?: boolean };

type Requeried = "location" | "facilities" | "personnel";

/**
 * Asks the backend what it offers of a kind with what is chosen of the others. Places that can't be loaded stay as they
 * were, and of two answers for one kind only that to the later question counts.
 */
export class CatalogueLists extends KindStore {
  /** The popular services have been asked for, in vain or not. */
  isServicesReady = false;
  readonly #popular = new LatestCall();
  readonly #requeries = { location: new LatestCall(), facilities: new LatestCall(), personnel: new LatestCall() };

  get currentFilters(): FilterLists {
    return {
      services: this.selectedOf(Filters.SERVICES),
      payers: this.selectedOf(Filters.PAYERS),
      location: this.selectedOf(Filters.LOCATION),
      facilities: this.selectedOf(Filters.FACILITIES),
      personnel: this.selectedOf(Filters.PERSONNEL),
      date: this.selectedOf(Filters.DATE),
      time: this.selectedOf(Filters.TIME),
    };
  }

  get availablePayers() {
    return this.badgesOf(Filters.PAYERS).filter(isEnabled);
  }

  /** Where near me looks for visits. */
  get nearestFacilities() {
    return nearestOf(this.badgesOf(Filters.FACILITIES), this.rootStore.stores.mapStore.userCurrentLocation);
  }

  /** Where near me would look with another payer. */
  async findNearestFacilities(payers: FilterLists["payers"]) {
    const question = this.ask(DATA_LIMIT_ALL, { payers, location: [], personnel: [] });
    const { data } = await facilitiesApi.getFacilities(question);
    return nearestOf(data, this.rootStore.stores.mapStore.userCurrentLocation);
  }

  /** Whose doctors are offered; none stands for all. */
  get facilitiesOfDoctors() {
    return this.choice.isNearby && this.isAnyOf(Filters.FACILITIES)
      ? this.nearestFacilities
      : this.selectedOf(Filters.FACILITIES);
  }

  get isPozOnly() {
    return this.isPozOnlyWith(this.currentFilters);
  }

  /** The filters needn't be chosen yet, so their service may have other payers. */
  isPozOnlyWith(filters: Pick<FilterLists, "services" | "payers">) {
    const payers = payersOf(this.rootStore.stores.authStore.currentUser, filters.services[0]);
    return isPozOnly(filters, payers.filter(isEnabled));
  }

  /** The services that the search offers at once; all others must be searched for. */
  async getServices() {
    const { isGuestAccount } = this.rootStore.stores.authStore;
    const ask = () =>
      Promise.all([
        servicesApi.getServices({ isActive: true, limit: DATA_LIMIT_ALL, offset: 0 }),
        isGuestAccount ? undefined : within(TRENDS_TIMEOUT, servicesApi.getTrends()),
      ]);
    const finish = () => {
      this.isServicesReady = true;
    };
    this.isServicesReady = false;
    await this.#popular.run(
      ask,
      ([{ data }, trends]) => {
        const popular = servicesOrder(data, (trends?.ok && trends.data) || GUEST_TRENDING_DATA);
        this.renew(Filters.SERVICES, uniqueArrayWithPrevious(popular, this.selectedOf(Filters.SERVICES), "id"));
        finish();
      },
      finish,
    );
  }

  getLocations(options: LocationsOptions = {}) {
    const override = options.ignoreFacilitiesAndPersonelFilter ? { facilities: [], personnel: [] } : {};
    const question = this.ask(DATA_LIMIT_BIG, override);
    return this.requery(
      Filters.LOCATION,
      () => locationsApi.getLocations(question),
      (towns) => mergeAnswer(this.badgesOf(Filters.LOCATION), towns, options),
    );
  }

  /** All of them, as the nearest may be any. In the order of their distance while near me is on. */
  getFacilities(options: FacilitiesOptions = {}) {
    const ignored = options.ignoreLocationAndPersonnelFilter ? { location: [], personnel: [] } : {};
    const question = this.ask(DATA_LIMIT_ALL, { ...ignored, ...options.filtersOverride });
    const merge = (answer: Facility[]) => {
      const { locationPermissionsGranted, userCurrentLocation } = this.rootStore.stores.mapStore;
      const facilities = mergeAnswer(this.badgesOf(Filters.FACILITIES), answer, options);
      if (this.choice.isNearby && locationPermissionsGranted) return sortByDistance(facilities, userCurrentLocation);
      return withoutDistance(facilities);
    };
    return this.requery(Filters.FACILITIES, () => facilitiesApi.getFacilities(question), merge);
  }

  /** Those who can be had where the patient searches. After a failure nobody knows who that is but for the chosen one. */
  getPersonnel(options: PersonnelOptions = {}) {
    const question = this.ask(DATA_LIMIT_EXTRA_LARGE, {
      location: options.ignoreLocationFilter ? [] : this.selectedOf(Filters.LOCATION),
      facilities: this.facilitiesOfDoctors,
    });
    return this.requery(
      Filters.PERSONNEL,
      () => personnelApi.getPersonnel(question),
      (doctors) => mergeAnswer(this.badgesOf(Filters.PERSONNEL), doctors, options),
      () => this.renew(Filters.PERSONNEL, this.selectedOf(Filters.PERSONNEL)),
    );
  }

  /** After a change of the service or the payer, on which all of them depend. */
  async getAllLists(loading: Loadings) {
    const { isNearby } = this.choice;
    const facilities = this.getFacilities({ ignoreLocationAndPersonnelFilter: isNearby });
    const lists = Promise.all([
      this.getLocations(
        this.isAnyOf(Filters.PERSONNEL)
          ? { ignoreFacilitiesAndPersonelFilter: true }
          : { oldSelectedAndNotMatchingDisabledAndNew: true },
      ),
      facilities,
      isNearby ? facilities.then(() => this.getPersonnel()) : this.getPersonnel(),
    ]);
    await this.whileLoading(loading, lists);
  }

  protected cancelRequeries() {
    for (const call of Object.values(this.#requeries)) call.reset();
    locationsApiCancel();
    facilityApiCancel();
    personnelApiCancel();
  }

  private ask(limit: number, override: Partial<FilterLists>): CatalogueSearch {
    const filters = { ...this.currentFilters, ...override };
    const userId = this.rootStore.stores.authStore.currentUser?.id;
    return { filters, limit, offset: 0, pozOnly: this.isPozOnlyWith(filters), userId };
  }

  private requery<Kind extends Requeried>(
    kind: Kind,
    ask: () => Promise<{ data: FilterLists[Kind] }>,
    merge: (answer: FilterLists[Kind]) => FilterLists[Kind],
    fail?: () => void,
  ) {
    return this.#requeries[kind].run(ask, ({ data }) => this.renew(kind, merge(data)), fail);
  }
}
