import { HOME_DEFAULT_PATH } from "app/core/constants";
import { navigate } from "app/core/navigation/navigationService";
import type { RootStore } from "app/RootStore";

/** Leads home from wherever a booking has ended. */
export const finishBooking = ({ bookingStore }: RootStore["stores"]) => {
  bookingStore.getBookingsCartAndPlanned();
  navigate(HOME_DEFAULT_PATH);
};
