import { makeAutoObservable } from "mobx";
import { TypedSearch } from "app/core/TypedSearch";
import type { CatalogueSearchStore } from "app/search/CatalogueSearchStore";
import { CONTRACTS_TYPES } from "app/search/contractServices/contractCategories";

/** Which services of a contract are being looked for. Each change is followed by a search. */
export class ContractServicesScreenLocalStore {
  selectedContractServiceIndex = 0;
  readonly typed: TypedSearch;
  readonly #catalogue: CatalogueSearchStore;

  constructor(catalogue: CatalogueSearchStore, contractId: number) {
    this.#catalogue = catalogue;
    this.typed = new TypedSearch((serviceName) => {
      const { value: categoryId } = CONTRACTS_TYPES[this.selectedContractServiceIndex];
      return catalogue.getContractsServices({ contractId, categoryId, serviceName });
    });
    makeAutoObservable(this, { typed: false }, { autoBind: true });
  }

  /** Nothing stays of what was listed before. */
  selectContractService(index: number) {
    this.selectedContractServiceIndex = index;
    this.#catalogue.contractsServices.reset();
    this.typed.searchNow();
  }
}
