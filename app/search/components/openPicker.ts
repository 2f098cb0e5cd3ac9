import { trackEvent } from "app/core/analytics";
import { navigate } from "app/core/navigation/navigationService";

/** Opens the list of all values of a kind, with a search. */
export const openPicker = (type: "Services" | "Location" | "Facilities" | "Personnel") => {
  trackEvent("filters_open_search", { type });
  navigate(`FiltersSearch${type}`);
};
