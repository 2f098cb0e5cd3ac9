import { APP_RATING_CONFIG, isRatingDue } from "app/booking/isRatingDue";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import { backendNow } from "app/core/helpers/backendTime";
import { addTimeToDate, isDateAfter } from "app/core/helpers/dates";
import { findRatingInfo } from "app/core/helpers/findRatingInfo";
import { within } from "app/core/helpers/timing";
import { finishWith, navigate, watchLeaving } from "app/core/navigation/navigationService";
import { isWeb } from "app/platform/flags";
import type { RootStore } from "app/RootStore";

type Stores = RootStore["stores"];

/** A question about the app isn't worth a longer wait. */
const PATIENCE = 5000;

/** Nobody is asked about the app on the way to a visit. */
const isNextVisitFar = (planned: Booking[]) => {
  const soon = addTimeToDate(backendNow(), { hours: APP_RATING_CONFIG.hoursAheadForBooking });
  return planned.length > 0 && planned.every(({ startTime }) => isDateAfter(startTime, soon));
};

const isQuestionDue = async ({ authStore, bookingStore }: Stores, lists: Promise<unknown>) => {
  if (isWeb || !isRatingDue(findRatingInfo(authStore.user))) return false;
  await within(PATIENCE, lists);
  return isNextVisitFar(bookingStore.bookingsPlanned);
};

/** Leads home from wherever a booking has ended, once in a while by way of a question about the app. */
export const finishBooking = async (stores: Stores, isChangeBooking = false) => {
  const hasLeft = watchLeaving();
  const lists = stores.bookingStore.getBookingsCartAndPlanned();
  const isAsking = !isChangeBooking && (await isQuestionDue(stores, lists));
  if (hasLeft()) return;
  if (isAsking) finishWith("AppRatingNavigator");
  else navigate(HOME_DEFAULT_PATH);
};
