import { Filters } from "app/core/enums";
import { type TxKey, translate } from "app/core/translate";

const keys: Record<Filters, TxKey | undefined> = {
  [Filters.SERVICES]: undefined,
  [Filters.PAYERS]: "search.any_5",
  [Filters.LOCATION]: "search.any_2",
  [Filters.FACILITIES]: "search.any_facilities",
  [Filters.PERSONNEL]: "search.any_personnel",
  [Filters.DATE]: "search.asFast",
  [Filters.TIME]: "search.allDay",
};

/** The title of the badge that stands for any value of the kind; a service must be chosen, so it has none. */
export const anyText = (kind: Filters) => translate(keys[kind]);
