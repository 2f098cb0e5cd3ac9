import { api } from "app/api/api";
import { Cancellation } from "app/api/Cancellation";
import { lenient } from "app/api/calls";
import type { ContractService } from "app/core/entities/search";

const cancellation = new Cancellation();

/** Whatever else a refusal may bring counts as nothing. */
const onlyList = <Item>(body: unknown) => (Array.isArray(body) ? (body as Item[]) : undefined);

export type ContractServicesQuery = { contractId: number; categoryId?: string; serviceName?: string };

/** Never fails: it gives a list or nothing. */
export const contractsApi = {
  /** Ends the search that is still running. */
  getContractsServices: async (query: ContractServicesQuery) => {
    cancellation.cancel();
    const read = ({ results }: { results?: unknown }) => onlyList<ContractService>(results);
    return (await lenient.get(api.mainClient, "/Contracts/Services", read, query, { cancellation })).data;
  },
};
