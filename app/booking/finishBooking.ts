import { when } from "mobx";
import { APP_RATING_CONFIG, isRatingDue } from "app/booking/isRatingDue";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { backendNow } from "app/core/helpers/backendTime";
import { addTimeToDate, isDateAfter } from "app/core/helpers/dates";
import { findRatingInfo } from "app/core/helpers/findRatingInfo";
import { within } from "app/core/helpers/timing";
import { navigate, openAboveHome, watchLeaving } from "app/core/navigation/navigationService";
import { isWeb } from "app/platform/flags";
import type { RootStore } from "app/RootStore";

/** A question about the app isn't worth a longer wait. */
const PATIENCE = 5000;

/** Nobody is asked about the app on the way to a visit. */
const isNextVisitFar = (planned: Booking[]) => {
  const soon = addTimeToDate(backendNow(), { hours: APP_RATING_CONFIG.hoursAheadForBooking });
  return planned.length > 0 && planned.every(({ startTime }) => isDateAfter(startTime, soon));
};

/** Leads home from wherever a booking has ended, once in a while by way of a question about the app. */
export const finishBooking = async (stores: RootStore["stores"], isChangeBooking = false) => {
  const { authStore, bookingStore, dashboardStore } = stores;
  const { filterAccount, mainAccount } = authStore;
  // The search may have asked for whom the visit is. Left at that, home would hide those of the others.
  if (mainAccount && filterAccount?.id !== dashboardStore.shownAccountId) authStore.setMainAccount(mainAccount);
  bookingStore.getBookingsCartAndPlanned();
  if (!isWeb && !isChangeBooking && isRatingDue(findRatingInfo(authStore.user))) {
    const hasLeft = watchLeaving();
    // Home asks anew when it shows other people's visits. Only the last answer counts.
    await within(
      PATIENCE,
      when(() => !bookingStore.planned.isLoading),
    );
    if (hasLeft()) return;
    if (isNextVisitFar(bookingStore.bookingsPlanned)) {
      openAboveHome("AppRatingNavigator");
      return;
    }
  }
  navigate(HOME_DEFAULT_PATH);
};
