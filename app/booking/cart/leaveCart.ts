import { HOME_DEFAULT_PATH } from "app/core/constants";
import { getPreviousRoute, goBack, navigate } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import type { RootStore } from "app/RootStore";

export const navigateBackIfHome = () => {
  const isHome = getPreviousRoute()?.name === HOME_DEFAULT_PATH;
  if (isHome) navigate(HOME_DEFAULT_PATH);
  return isHome;
};

/** What the patient has given up here is free again, also in the list of free visits. */
export const leaveCart = ({ bookingStore, filterStore, slotStore }: RootStore["stores"]) => {
  if (navigateBackIfHome()) return;
  const { name, params } = getPreviousRoute() ?? {};
  bookingStore.refreshUpcoming();
  filterStore.setFiltersPopup("");
  const isMoving = (params as RouteParams["FiltersSchedule"])?.booking;
  if (name === "FiltersSchedule" && !isMoving) slotStore.getSchedule();
  goBack();
};
