import { makeAutoObservable } from "mobx";
import type { RouteParams } from "app/core/navigation/RouteParams";
import { TypedSearch } from "app/core/TypedSearch";
import { translate } from "app/core/translate";
import type { CatalogueSearchStore } from "app/search/CatalogueSearchStore";
import { convertData } from "app/search/pickers/convertData";
import {
  FILTER_SERVICES_TYPES,
  type ServiceGroupOption,
  type ServiceMethodOption,
  type ServiceOffer,
  serviceMethods,
} from "app/search/pickers/serviceKinds";

const [BOOKABLE, FULL_OFFER] = FILTER_SERVICES_TYPES;
const [DEFAULT_METHOD] = serviceMethods;

/** Which services are being looked for. Each change is followed by a search. */
export class FiltersSearchServicesLocalStore {
  selectedFiltersServiceType: ServiceOffer = BOOKABLE;
  selectedServiceMethod?: ServiceMethodOption = DEFAULT_METHOD;
  selectedServiceGroup?: ServiceGroupOption = undefined;
  readonly typed: TypedSearch;
  readonly #catalogue: CatalogueSearchStore;

  /** A link may say what to look for. Who looks for a name finds it among all kinds, unless the link names one. */
  constructor(catalogue: CatalogueSearchStore, link: RouteParams["FiltersSearchServices"] = {}) {
    this.#catalogue = catalogue;
    this.typed = new TypedSearch((name) => this.search(name), String(link.name ?? ""));
    if (link.serviceType) this.selectedFiltersServiceType = FULL_OFFER;
    if (link.utm_source || link.name !== undefined) {
      this.selectedServiceMethod = serviceMethods.find(({ value }) => value === link.serviceMethods);
      this.selectedServiceGroup = this.groups.find(({ value }) => value === link.serviceGroups);
    }
    makeAutoObservable(this, { typed: false }, { autoBind: true, deep: false });
  }

  get groups() {
    return this.selectedServiceMethod?.groups ?? [];
  }

  /** The initials and the services that begin with them. */
  get rows() {
    return convertData(this.#catalogue.searchServices.items).flatMap(({ title, data }) => [title, ...data]);
  }

  /** Where else to look when nothing has been found. */
  get widening() {
    const { hasMore, isLoading, isReady } = this.#catalogue.searchServices;
    if (this.rows.length > 0 || isLoading || !isReady || hasMore) return undefined;
    if (this.selectedServiceMethod) return { value: translate("search.allKinds"), widen: this.acceptAnyKind };
    if (this.selectedFiltersServiceType === FULL_OFFER) return undefined;
    return { value: translate("search.fullOffer"), widen: () => this.selectOffer(FULL_OFFER) };
  }

  selectOffer(offer: ServiceOffer) {
    this.selectedFiltersServiceType = offer;
    this.typed.searchNow();
  }

  /** A press on what is chosen takes it away. */
  selectMethod(method: ServiceMethodOption) {
    this.selectedServiceMethod = method === this.selectedServiceMethod ? undefined : method;
    this.selectedServiceGroup = undefined;
    this.typed.searchNow();
  }

  selectGroup(group: ServiceGroupOption) {
    this.selectedServiceGroup = group === this.selectedServiceGroup ? undefined : group;
    this.typed.searchNow();
  }

  acceptAnyKind() {
    this.selectedServiceMethod = undefined;
    this.selectedServiceGroup = undefined;
    this.typed.searchNow();
  }

  clear() {
    this.typed.inputText = "";
    this.acceptAnyKind();
  }

  private search(name: string) {
    const { selectedFiltersServiceType, selectedServiceMethod, selectedServiceGroup } = this;
    return this.#catalogue.getSearchServices({
      name,
      isActive: selectedFiltersServiceType.isActive,
      serviceMethods: selectedServiceMethod && [selectedServiceMethod.value],
      serviceGroups: selectedServiceGroup && [selectedServiceGroup.value],
    });
  }
}
