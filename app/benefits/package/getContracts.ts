import { api } from "app/api/api";
import { asIs, each, get } from "app/api/calls";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { Contract } from "app/core/entities/search";

/** What pays for the patient's visits, besides the patient. */
export const getContracts = async () => {
  const { data } = await get(api.mainClient, "/Contracts", each(asIs<Contract>));
  return { data: data.filter(({ id }) => id !== undefined && id !== SELF_PAYMENT_ID) };
};
