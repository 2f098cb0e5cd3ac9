import type { AppRatingInfo } from "app/core/entities/account";
import { calculateDifferenceInDays } from "app/core/helpers/dates";

export const APP_RATING_CONFIG = { daysForRatingPrompt: 90, hoursAheadForBooking: 2 } as const;

/** Those who haven't rated the app are asked for it, but seldom. */
export const isRatingDue = (info?: AppRatingInfo) => {
  if (!info || info.hasRatedApp) return false;
  const { lastSeenRateModal } = info;
  if (!lastSeenRateModal) return true;
  return calculateDifferenceInDays({ dateRight: lastSeenRateModal }) > APP_RATING_CONFIG.daysForRatingPrompt;
};
