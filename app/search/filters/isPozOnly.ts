import type { FilterBadge, FilterLists } from "app/core/entities/search";
import { Fund } from "app/core/enums";

/** Primary care has visits of its own, which the public fund pays for; `payers` are those that can be chosen. */
export const isPozOnly = (filters: Pick<FilterLists, "services" | "payers">, payers: FilterBadge[]) => {
  const [payer, ...others] = filters.payers.length > 0 ? filters.payers : payers;
  return (
    Boolean(filters.services[0]?.poz) &&
    payer?.payerType === Fund.NFZ &&
    others.length === 0 &&
    payers.some(({ payerType }) => payerType === Fund.NFZ)
  );
};
