import { api } from "app/api/api";
import { lenient, orMessage } from "app/api/calls";
import type { AppRatingInfo } from "app/core/entities/account";

export const appRatingApi = {
  userAppRating: (platform: AppRatingInfo["platform"], hasRatedApp: boolean) =>
    orMessage.post(api.mainClient, "/UserAppRating", { platform, hasRatedApp }),
  userAppFeedback: (message: string) => lenient.post(api.mainClient, "/Submissions", { message }),
};
