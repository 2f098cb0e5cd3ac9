import type { Contract, FilterBadge } from "app/core/entities/search";
import { Filters, Fund } from "app/core/enums";
import { translate } from "app/core/translate";

/** What a contract pays for is chosen in the search as a payer; contracts of other types pay for nothing there. */
export const convertUserContractToFilterBadge = ({ id, name, type }: Contract): FilterBadge | undefined => {
  const payer = { id, payerType: type, filterName: Filters.PAYERS };
  switch (type) {
    case Fund.NFZ:
      return { ...payer, title: translate("search.nfz"), isPozRequired: false };
    case Fund.PRV:
      return { ...payer, title: translate("search.prv") };
    case Fund.PRVPER:
      return { ...payer, title: translate("search.prvPer") };
    case Fund.ABO:
      return { ...payer, title: name };
    default:
      return undefined;
  }
};
