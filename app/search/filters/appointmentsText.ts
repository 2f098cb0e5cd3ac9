import { DATA_LIMIT_XL } from "app/core/constants";
import { countForm } from "app/core/helpers/texts";
import { translate } from "app/core/translate";

const show = (...words: string[]) => [translate("search.showAppointments.show"), ...words].join(" ");

/** For a search that isn't complete yet. */
export const showAppointmentsText = () => show(translate("search.showAppointments.few"));

export const countedAppointmentsText = (total: number) => {
  if (total === 0) return translate("search.noMatchingAppointments");
  if (total > DATA_LIMIT_XL) return show(`${DATA_LIMIT_XL}+`, translate("search.showAppointments.other"));
  return show(String(total), translate(`search.showAppointments.${countForm(total)}`));
};
