import { api } from "app/api/api";
import { change, orMessage } from "app/api/calls";
import type { AppRatingInfo } from "app/core/entities/account";

export const appRatingApi = {
  userAppRating: (platform: AppRatingInfo["platform"], hasRatedApp: boolean) =>
    orMessage.post(api.mainClient, "/UserAppRating", { platform, hasRatedApp }),
  userAppFeedback: (message: string) => change.post(api.mainClient, "/Submissions", { message }),
};
