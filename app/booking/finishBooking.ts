import { when } from "mobx";
import { APP_RATING_CONFIG, isRatingDue } from "app/booking/isRatingDue";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { backendNow } from "app/core/helpers/backendTime";
import { addTimeToDate, isDateAfter } from "app/core/helpers/dates";
import { findRatingInfo } from "app/core/helpers/findRatingInfo";
import { within } from "app/core/helpers/timing";
import { whileHere } from "app/core/helpers/whileHere";
import { finishWith } from "app/core/navigation/navigationService";
import type { OwnNavigation } from "app/core/navigation/ScreenTable";
import { isWeb } from "app/platform/flags";
import type { RootStore } from "app/RootStore";

type Stores = RootStore["stores"];

/** Nobody waits longer to find the new visit at home. */
const PATIENCE = 5000;

/** Nobody is asked about the app on the way to a visit. */
const isNextVisitFar = (planned: Booking[]) => {
  const soon = addTimeToDate(backendNow(), { hours: APP_RATING_CONFIG.hoursAheadForBooking });
  return planned.length > 0 && planned.every(({ startTime }) => isDateAfter(startTime, soon));
};

const isQuestionDue = ({ authStore, bookingStore }: Stores) =>
  !isWeb && isRatingDue(findRatingInfo(authStore.user)) && isNextVisitFar(bookingStore.bookingsPlanned);

/** Leads home from wherever a booking has ended, once in a while by way of a question about the app. */
export const finishBooking = async (stores: Stores, navigation: OwnNavigation, isChangeBooking = false) => {
  const { cart, planned, refreshUpcoming } = stores.bookingStore;
  // Since the visit was booked, its lists are on their way.
  const areThere = when(() => !cart.isLoading && !planned.isLoading);
  await whileHere(within(PATIENCE, areThere));
  if (!isChangeBooking && isQuestionDue(stores)) finishWith(navigation, "AppRatingNavigator");
  else navigation.navigate(HOME_DEFAULT_PATH);
  refreshUpcoming();
};
