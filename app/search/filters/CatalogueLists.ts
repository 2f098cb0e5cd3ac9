import { DATA_LIMIT_ALL, DATA_LIMIT_BIG, DATA_LIMIT_EXTRA_LARGE } from "app/core/constants";
import type { Facility, FilterBadge, FilterLists } from "app/core/entities/search";
import { Filters, type Loadings } from "app/core/enums";
import { sortByProperty, uniqueArrayWithPrevious } from "app/core/helpers/lists";
import { LatestCall } from "app/core/LatestCall";
import type { CatalogueSearch } from "app/search/catalogueQuery";
import { facilitiesApi, facilityApiCancel } from "app/search/facilitiesApi";
import { openWhereDoctorsWork, sortByDistance, withoutDistance } from "app/search/filters/facilities";
import { GUEST_TRENDING_DATA } from "app/search/filters/guestTrendingData";
import { isPozOnly } from "app/search/filters/isPozOnly";
import { KindStore } from "app/search/filters/KindStore";
import { type MergeMode, mergeAnswer } from "app/search/filters/mergeAnswer";
import { payersOf } from "app/search/filters/payers";
import { servicesOrder } from "app/search/filters/servicesOrder";
import { locationsApi, locationsApiCancel } from "app/search/locationsApi";
import { personnelApi, personnelApiCancel } from "app/search/personnelApi";
import { servicesApi } from "app/search/servicesApi";

const isEnabled = ({ isDisabled }: FilterBadge) => !isDisabled;

type LocationsOptions = MergeMode & { ignoreFacilitiesFilter?: boolean; ignoreFacilitiesAndPersonelFilter?: boolean };
type FacilitiesOptions = MergeMode & {
  filtersOverride?: Partial<FilterLists>;
  ignoreLocationFilter?: boolean;
  ignoreLocationAndPersonnelFilter?: boolean;
};
type PersonnelOptions = MergeMode & { ignoreLocationFilter?: boolean; ignoreLocationAndFacilitiesFilter?: boolean };

type Requeried = "location" | "facilities" | "personnel";

/**
 * Asks the backend what it offers of a kind with what is chosen of the others. A list that can't be loaded stays as it
 * was, and of two answers for one kind only that to the later question counts.
 */
export class CatalogueLists extends KindStore {
  /** The popular services have been asked for, in vain or not. */
  isServicesReady = false;
  readonly #popular = new LatestCall();
  readonly #requeries = { location: new LatestCall(), facilities: new LatestCall(), personnel: new LatestCall() };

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
    return this.filtersPayers.filter(isEnabled);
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
        isGuestAccount ? undefined : servicesApi.getTrends(),
      ]);
    const finish = () => {
      this.isServicesReady = true;
    };
    this.isServicesReady = false;
    await this.#popular.run(
      ask,
      ([{ data }, trends]) => {
        const popular = servicesOrder(data, (trends?.ok && trends.data) || GUEST_TRENDING_DATA);
        this.renew(Filters.SERVICES, uniqueArrayWithPrevious(popular, this.selectedFiltersServices, "id"));
        finish();
      },
      finish,
    );
  }

  /** For the search as it opens: what failed at the start may succeed now. */
  async getMissingServices() {
    const isAsked = this.isServicesReady || this.#popular.isLoading;
    if (!isAsked || this.#popular.error) await this.getServices();
  }

  getLocations(options: LocationsOptions = {}) {
    const { facilities, personnel } = this.currentFilters;
    const ignoresBoth = options.ignoreFacilitiesAndPersonelFilter;
    const question = this.ask(DATA_LIMIT_BIG, {
      facilities: options.ignoreFacilitiesFilter || ignoresBoth ? [] : facilities,
      personnel: ignoresBoth ? [] : personnel,
    });
    return this.requery(
      Filters.LOCATION,
      () => locationsApi.getLocations(question),
      (towns) => mergeAnswer(this.filtersLocation, towns, options),
    );
  }

  /** In the order of their distance while near me is on. */
  getFacilities(options: FacilitiesOptions = {}) {
    const { location, personnel } = this.currentFilters;
    const ignoresBoth = options.ignoreLocationAndPersonnelFilter;
    const question = this.ask(DATA_LIMIT_EXTRA_LARGE, {
      location: options.ignoreLocationFilter || ignoresBoth ? [] : location,
      personnel: ignoresBoth ? [] : personnel,
      ...options.filtersOverride,
    });
    const merge = (answer: Facility[]) => {
      const { locationPermissionsGranted, userCurrentLocation } = this.rootStore.stores.mapStore;
      const facilities = mergeAnswer(this.filtersFacilities, answer, options);
      if (this.choice.isNearby && locationPermissionsGranted) return sortByDistance(facilities, userCurrentLocation);
      const labelled = withoutDistance(facilities);
      return options.newAndMatchingSelectedOnly ? sortByProperty(labelled, "isSelected", true) : labelled;
    };
    return this.requery(Filters.FACILITIES, () => facilitiesApi.getFacilities(question), merge);
  }

  /** While near me is on these are the doctors of the facilities that are listed. */
  async getPersonnel(options: PersonnelOptions = {}) {
    const { location, facilities } = this.currentFilters;
    const ignoresBoth = options.ignoreLocationAndFacilitiesFilter;
    const nearby = this.choice.isNearby && this.isAnyFacilities ? this.filtersFacilities : facilities;
    const question = this.ask(DATA_LIMIT_EXTRA_LARGE, {
      location: options.ignoreLocationFilter || ignoresBoth ? [] : location,
      facilities: ignoresBoth ? [] : nearby,
    });
    await this.requery(
      Filters.PERSONNEL,
      () => personnelApi.getPersonnel(question),
      (doctors) => mergeAnswer(this.filtersPersonnel, doctors, options),
    );
    if (options.newAndMatchingSelectedOnly && !this.isAnyPersonnel) {
      this.renew(Filters.FACILITIES, openWhereDoctorsWork(this.filtersFacilities, this.filtersPersonnel));
    }
  }

  /** After a change of the service or the payer, on which all of them depend. */
  async getAllLists(loading: Loadings) {
    const { appStore } = this.rootStore.stores;
    appStore.setLoading(true, loading);
    await Promise.all([
      this.getLocations({ ignoreFacilitiesAndPersonelFilter: true }),
      this.getFacilities(),
      this.getPersonnel({ ignoreLocationAndFacilitiesFilter: true }),
    ]);
    appStore.setLoading(false, loading);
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

  private async requery<Kind extends Requeried>(
    kind: Kind,
    ask: () => Promise<{ data: FilterLists[Kind] }>,
    merge: (answer: FilterLists[Kind]) => FilterLists[Kind],
  ) {
    const call = this.#requeries[kind];
    await call.run(ask, ({ data }) => this.renew(kind, merge(data)));
  }
}
