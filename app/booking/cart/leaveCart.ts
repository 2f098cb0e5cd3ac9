import { HOME_DEFAULT_PATH } from "app/core/constants";
import { getPreviousRoute } from "app/core/navigation/navigationService";
import type { RouteParams } from "app/core/navigation/RouteParams";
import type { OwnNavigation } from "app/core/navigation/ScreenTable";
import type { RootStore } from "app/RootStore";

export const isCartAboveHome = () => getPreviousRoute()?.name === HOME_DEFAULT_PATH;

/** What the patient has given up here is free again, also in the list of free visits. */
export const leaveCart = (stores: RootStore["stores"], navigation: OwnNavigation) => {
  const { bookingStore, filterStore, slotStore } = stores;
  const { name, params } = getPreviousRoute() ?? {};
  if (!isCartAboveHome()) {
    bookingStore.refreshUpcoming();
    filterStore.setFiltersPopup("");
    const isMoving = (params as RouteParams["FiltersSchedule"])?.booking;
    if (name === "FiltersSchedule" && !isMoving) slotStore.getSchedule();
  }
  navigation.goBack();
};
