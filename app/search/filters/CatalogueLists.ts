import { DATA_LIMIT_ALL } from "app/core/constants";
import type { Facility, FilterBadge, FilterLists, Service } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { uniqueArrayWithPrevious } from "app/core/helpers/lists";
import { within } from "app/core/helpers/timing";
import { LatestCall } from "app/core/LatestCall";
import type { CatalogueSearch } from "app/search/catalogueQuery";
import { facilitiesApi } from "app/search/facilitiesApi";
import { NO_FILTERS } from "app/search/filters/choice";
import { nearestOf, sortByDistance } from "app/search/filters/facilities";
import { GUEST_TRENDING_DATA } from "app/search/filters/guestTrendingData";
import { isPozOnly } from "app/search/filters/isPozOnly";
import { KindStore } from "app/search/filters/KindStore";
import { payersOf } from "app/search/filters/payers";
import { joinAnswer, LISTS, type Listed, PLACES } from "app/search/filters/rules";
import { servicesOrder } from "app/search/filters/servicesOrder";
import { locationsApi } from "app/search/locationsApi";
import { personnelApi } from "app/search/personnelApi";
import { servicesApi } from "app/search/servicesApi";
import { idsOf } from "app/search/slotRequests";

/** Milliseconds that the search waits to learn which services come first. */
const TRENDS_TIMEOUT = 2000;

const isEnabled = ({ isDisabled }: FilterBadge) => !isDisabled;

type Answer = { question: string; badges: FilterBadge[] };

/** What there is of each kind, whether it goes with the whole choice or not. */
export type Catalogue = { [Kind in Listed]?: Answer };

type Source = { find: (search: CatalogueSearch) => Promise<{ data: FilterBadge[] }>; limit: number };

/** All facilities, as the nearest may be any, and all towns, as a facility brings its own. */
const SOURCES: Record<Listed, Source> = {
  location: { find: locationsApi.getLocations, limit: DATA_LIMIT_ALL },
  facilities: { find: facilitiesApi.getFacilities, limit: DATA_LIMIT_ALL },
  personnel: { find: personnelApi.getPersonnel, limit: 50 },
};

/**
 * Lists what there is to choose from. An answer counts only if its question is still the one that would be asked. Places
 * that can't be loaded stay as they were, and are asked for again with the next change.
 */
export class CatalogueLists extends KindStore {
  /** The popular services have been asked for, in vain or not. */
  isServicesReady: boolean = this.rootStore.stores.filterStore?.isServicesReady ?? false;
  /** The question that each list answers, or soon will. */
  private asked: { [Kind in Listed]?: { question: string; answer: Promise<void> } } = {};
  protected catalogue: Catalogue = this.rootStore.stores.filterStore?.catalogue ?? {};
  readonly #popular = new LatestCall();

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
    return this.nearestOf(this.catalogue.facilities?.badges ?? []);
  }

  /** Where near me would look with another payer. */
  async findNearestFacilities(payers: FilterLists["payers"]) {
    const { services } = this.currentFilters;
    return this.nearestOf(await this.find(Filters.FACILITIES, { ...NO_FILTERS, services, payers }));
  }

  /** Near me stands for the facilities around, unless one is chosen. */
  withNearest(filters: FilterLists): FilterLists {
    const isOpen = this.choice.isNearby && filters.facilities.length === 0;
    return isOpen ? { ...filters, facilities: this.nearestFacilities } : filters;
  }

  get isPozOnly() {
    return this.isPozOnlyWith(this.currentFilters);
  }

  /** The filters needn't be chosen yet, so their service may have other payers. */
  isPozOnlyWith(filters: Pick<FilterLists, "services" | "payers">) {
    const payers = payersOf(this.rights, filters.services[0]);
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
        this.offer(Filters.SERVICES, uniqueArrayWithPrevious(popular, this.selectedOf(Filters.SERVICES), "id"));
        finish();
      },
      finish,
    );
  }

  /** The facilities for a service that the search itself doesn't offer. Tells whether they have come. */
  async listFacilitiesOf(service: Service) {
    try {
      const facilities = await this.find(Filters.FACILITIES, { ...NO_FILTERS, services: [service] });
      this.offer(Filters.FACILITIES, facilities as Facility[]);
      return true;
    } catch {
      return false;
    }
  }

  /**
   * Asks for the lists that don't go with the choice any more, all at the same time. Only the doctors near the patient
   * wait until it is known what is near.
   */
  protected async renewLists() {
    const facilities = this.renewList(Filters.FACILITIES);
    const towns = this.renewList(Filters.LOCATION);
    if (this.choice.isNearby) await facilities;
    await Promise.all([facilities, towns, this.renewList(Filters.PERSONNEL)]);
  }

  /** What is near is worked out from the facilities. */
  protected get isNearKnown() {
    return this.asked.facilities !== undefined;
  }

  /** The lists go with the choice, or soon will. */
  protected get areListsAsked() {
    return PLACES.every((kind) => this.asked[kind]?.question === this.questionOf(kind));
  }

  protected forgetLists() {
    this.asked = {};
    this.catalogue = {};
  }

  private nearestOf(facilities: FilterBadge[]) {
    return nearestOf(facilities as Facility[], this.rootStore.stores.mapStore.userCurrentLocation);
  }

  private renewList(kind: Listed) {
    const question = this.questionOf(kind);
    const last = this.asked[kind];
    if (last?.question === question) return last.answer;
    const answer = this.ask(kind, question);
    this.asked = { ...this.asked, [kind]: { question, answer } };
    return answer;
  }

  private async ask(kind: Listed, question: string) {
    const { within, displaces } = LISTS[kind];
    const basis = this.questionOf(kind, within);
    const last = this.catalogue[kind];
    try {
      const [all, fitting] = await Promise.all([
        last?.question === basis ? last.badges : this.find(kind, this.filtersOf(within)),
        displaces.every((other) => this.isAnyOf(other))
          ? undefined
          : this.find(kind, this.filtersOf([...within, ...displaces])),
      ]);
      this.take(kind, question, { question: basis, badges: all }, fitting);
    } catch (error) {
      consoleDev("List what goes with the choice", error);
      this.fail(kind, question);
    }
  }

  private take(kind: Listed, question: string, all: Answer, fitting?: FilterBadge[]) {
    if (question !== this.questionOf(kind)) {
      this.forget(kind, question);
      return;
    }
    this.catalogue = { ...this.catalogue, [kind]: all };
    const badges = joinAnswer<FilterBadge>(this.badgesOf(kind), all.badges, fitting);
    this.offer(kind, this.inOrder(badges, kind) as FilterLists[Listed]);
  }

  /** Nobody knows then which doctors can be had where the patient searches, but for the chosen one. */
  private fail(kind: Listed, question: string) {
    const isCurrent = question === this.questionOf(kind);
    if (isCurrent && kind === Filters.PERSONNEL) this.offer(kind, this.selectedOf(kind));
    this.forget(kind, question);
  }

  /** Lets the question be asked again. */
  private forget(kind: Listed, question: string) {
    if (this.asked[kind]?.question === question) this.asked = { ...this.asked, [kind]: undefined };
  }

  private inOrder(badges: FilterBadge[], kind: Listed) {
    const { locationPermissionsGranted, userCurrentLocation } = this.rootStore.stores.mapStore;
    const isByDistance = kind === Filters.FACILITIES && this.choice.isNearby && locationPermissionsGranted;
    return isByDistance ? sortByDistance(badges as Facility[], userCurrentLocation) : badges;
  }

  /** The same for the same choice of all that the list goes with, or of some of it. */
  private questionOf(kind: Listed, kinds: readonly Filters[] = [...LISTS[kind].within, ...LISTS[kind].displaces]) {
    const isNearby = this.choice.isNearby && kinds.includes(Filters.LOCATION);
    return JSON.stringify([isNearby, ...Object.values(this.filtersOf(kinds)).map(idsOf)]);
  }

  private filtersOf(kinds: readonly Filters[]): FilterLists {
    const { currentFilters } = this;
    const filters = { ...NO_FILTERS, ...Object.fromEntries(kinds.map((kind) => [kind, currentFilters[kind]])) };
    // Doctors are looked for near the patient, too.
    const isNarrowed = kinds.includes(Filters.LOCATION) && kinds.includes(Filters.FACILITIES);
    return isNarrowed ? this.withNearest(filters) : filters;
  }

  private async find(kind: Listed, filters: FilterLists): Promise<FilterBadge[]> {
    const { find, limit } = SOURCES[kind];
    const userId = this.patient?.id;
    return (await find({ filters, limit, offset: 0, pozOnly: this.isPozOnlyWith(filters), userId })).data;
  }
}
