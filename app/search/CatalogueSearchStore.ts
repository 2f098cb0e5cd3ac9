import { BegunStore } from "app/core/BegunStore";
import { DATA_LIMIT_ALL, DATA_LIMIT_XL } from "app/core/constants";
import type {
  ContractService,
  Facility,
  FilterLists,
  Localization,
  Personnel,
  Service,
} from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { sortByProperty, sortPersonnelByFullName, uniqueArrayWithPrevious, valuesOf } from "app/core/helpers/lists";
import { PagedList, type PageRange } from "app/core/PagedList";
import type { CatalogueSearch } from "app/search/catalogueQuery";
import { type ContractServicesQuery, contractsApi } from "app/search/contractsApi";
import { facilitiesApi } from "app/search/facilitiesApi";
import { locationsApi } from "app/search/locationsApi";
import { personnelApi } from "app/search/personnelApi";
import { type ServicesQuery, servicesApi } from "app/search/servicesApi";

const PAGE_SIZE = 40;

type Question = Omit<CatalogueSearch, keyof PageRange>;

/** A picker resets its list when it opens, which may hold what was found for another service. */
const typed = { keepsLastAnswer: true };

/** What patients look up by typing: in the pickers, above the map, and among the services of a contract. */
export class CatalogueSearchStore extends BegunStore {
  readonly searchServices = new PagedList<Service, ServicesQuery>({
    ...typed,
    pageSize: PAGE_SIZE,
    fetchPage: (query, range) => servicesApi.getServices({ ...query, ...range }),
  });
  readonly searchLocation = new PagedList<Localization, Question>({
    ...typed,
    pageSize: PAGE_SIZE,
    fetchPage: (question, range) => locationsApi.getLocations({ ...question, ...range }),
  });
  readonly searchFacilities = new PagedList<Facility, Question>({
    ...typed,
    pageSize: DATA_LIMIT_XL,
    fetchPage: (question, range) => facilitiesApi.getFacilities({ ...question, ...range }),
  });
  readonly searchPersonnel = new PagedList<Personnel, Question>({
    ...typed,
    pageSize: PAGE_SIZE,
    fetchPage: (question, range) => personnelApi.getPersonnel({ ...question, ...range }),
    join: (doctors, page) => sortPersonnelByFullName(uniqueArrayWithPrevious(page, doctors, "id")),
  });
  /** The services of one contract, all at once. */
  readonly contractsServices = new PagedList<ContractService, ContractServicesQuery>({
    ...typed,
    pageSize: DATA_LIMIT_ALL,
    fetchPage: (query) => contractsApi.getContractsServices(query),
  });
  /** Hints under the search field of the map. */
  readonly mapHints = new PagedList<Facility, { search: string; localizationId: number[] }>({
    ...typed,
    pageSize: DATA_LIMIT_ALL,
    fetchPage: ({ search, localizationId }) => facilitiesApi.getFacilitiesBySearch(search, localizationId),
  });

  /** The hints with the chosen facilities first. */
  get mapSearchedFacilities(): Facility[] {
    const chosen = valuesOf(this.rootStore.stores.filterStore.selectedOf(Filters.FACILITIES), "id");
    const hints = this.mapHints.items.map((facility) => ({ ...facility, isSelected: chosen.has(facility.id) }));
    return sortByProperty(hints, "isSelected", true);
  }

  getSearchServices(query: ServicesQuery = {}, limit?: number) {
    return this.searchServices.load(query, limit);
  }

  /** The towns where the service can be had, whatever facilities and doctors are chosen. */
  getSearchLocations(name = "", limit?: number) {
    return this.searchLocation.load(this.ask(name, { facilities: [], personnel: [] }), limit);
  }

  getSearchFacilities(name = "", limit?: number) {
    return this.searchFacilities.load(this.ask(name), limit);
  }

  getSearchPersonnel(name = "", limit?: number) {
    const { currentFilters, withNearest } = this.rootStore.stores.filterStore;
    return this.searchPersonnel.load(this.ask(name, withNearest(currentFilters)), limit);
  }

  getContractsServices(query: ContractServicesQuery) {
    return this.contractsServices.load(query);
  }

  /** Without a text the last hints stay. */
  async getMapFacilitiesHints(search: string) {
    const places = this.rootStore.stores.filterStore.selectedOf(Filters.LOCATION);
    if (search) await this.mapHints.load({ search, localizationId: places.map(({ id }) => id) });
  }

  private ask(name: string, override: Partial<FilterLists> = {}): Question {
    const { currentFilters, isPozOnly, patient } = this.rootStore.stores.filterStore;
    return {
      name,
      filters: { ...currentFilters, ...override },
      pozOnly: isPozOnly,
      userId: patient?.id,
    };
  }
}
