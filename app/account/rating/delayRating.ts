import { appRatingApi } from "app/account/rating/appRatingApi";
import { findRatingInfo } from "app/core/helpers/findRatingInfo";
import type { RootStore } from "app/RootStore";

/** Whoever leaves without a rating is asked again in some months, or never if they have rated the app before. */
export const delayRating = async (
  { profile, user }: RootStore["stores"]["authStore"],
  feedback?: { message: string },
) => {
  const info = findRatingInfo(user);
  // At once, as the next visit may be booked before the backend answers.
  if (info) profile.updateUserHasRatedApp(info.platform, info.hasEverRatedApp);
  if (feedback?.message) await appRatingApi.userAppFeedback(feedback.message);
  if (info) await appRatingApi.userAppRating(info.platform, info.hasEverRatedApp);
};
