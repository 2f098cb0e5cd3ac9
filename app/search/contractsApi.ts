import { api } from "app/api/api";
import { asIs, getList } from "app/api/calls";
import type { ContractService } from "app/core/entities/search";

export type ContractServicesQuery = { contractId: number; categoryId?: string; serviceName?: string };

export const contractsApi = {
  getContractsServices: (query: ContractServicesQuery) =>
    getList(api.mainClient, "/Contracts/Services", asIs<ContractService>, query),
};
