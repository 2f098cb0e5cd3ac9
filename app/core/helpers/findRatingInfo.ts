import type { UserRecord } from "app/core/entities/account";
import { isAndroid } from "app/platform/flags";

export const ratedPlatform = isAndroid ? "android" : "ios";

/** What the patient thinks of this platform's app, as far as they have told its store. */
export const findRatingInfo = (user: UserRecord | null) =>
  user?.appRatingInfo?.find((info) => info.platform === ratedPlatform);
