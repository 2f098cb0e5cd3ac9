import { api } from "app/api/api";
import { lenient } from "app/api/calls";
import type { ContractService } from "app/core/entities/search";

/** Whatever else a refusal may bring counts as nothing. */
const onlyList = <Item>(body: unknown) => (Array.isArray(body) ? (body as Item[]) : undefined);

export type ContractServicesQuery = { contractId: number; categoryId?: string; serviceName?: string };

/** Never fails: it gives a list or nothing. */
export const contractsApi = {
  getContractsServices: async (query: ContractServicesQuery) => {
    const read = ({ results }: { results?: unknown }) => onlyList<ContractService>(results);
    return (await lenient.get(api.mainClient, "/Contracts/Services", read, query)).data;
  },
};
