import { translate } from "app/core/translate";

/** Nothing where the price isn't known. */
export const formatPriceWithCurrency = (price?: number | null) =>
  typeof price === "number" ? `${price.toFixed(2)} ${translate("schedule.currency")}` : "";
