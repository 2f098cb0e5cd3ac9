/*
 * Records the press in analytics, then hands the facility's coordinates, turned into text, and its
 * name to the navigation helper.
 */
import { trackEvent } from "app/core/analytics";
import type { VisitFacility } from "app/core/entities/search";
import { startNavigation } from "app/core/helpers/startNavigation";

/** Opens the way there. */
export const navigateToFacility = ({ name, address }: Pick<VisitFacility, "name" | "address">) => {
  trackEvent("navigate_to_facility");
  startNavigation(String(address.latitude), String(address.longitude), name);
};
