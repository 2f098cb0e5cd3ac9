import { api } from "app/api/api";
import { get } from "app/api/calls";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { Contract } from "app/core/entities/search";

const readContracts = (contracts: Contract[]) => {
  if (!Array.isArray(contracts)) throw new Error("bad-data");
  return contracts.filter(({ id }) => id !== undefined && id !== SELF_PAYMENT_ID);
};

/** What pays for the patient's visits, besides the patient. */
export const getContracts = () => get(api.mainClient, "/Contracts", readContracts);
