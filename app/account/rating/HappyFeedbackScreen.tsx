import { appRatingApi } from "app/account/rating/appRatingApi";
import { FeedbackStep } from "app/account/rating/FeedbackStep";
import { RatingPage } from "app/account/rating/RatingPage";
import { useExitAppRating } from "app/account/rating/useExitAppRating";
import { trackEvent } from "app/core/analytics";
import { getEnv } from "app/core/config/getEnv";
import { HOME_DEFAULT_PATH } from "app/core/constants";
import { Loadings } from "app/core/enums";
import { ratedPlatform } from "app/core/helpers/findRatingInfo";
import { Icons } from "app/core/icons/Icons";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { isAndroid } from "app/platform/flags";
import { openAddress } from "app/platform/links";

const getStoreAddress = () =>
  isAndroid ? getEnv("PLAY_STORE_LINK") : `${getEnv("APP_STORE_LINK")}?action=write-review`;

export const HappyFeedbackScreen = ({ navigation }: ScreenProps<"HappyFeedback">) => {
  const { appStore, authStore, modalStore } = useStores().stores;
  const exitAppRating = useExitAppRating();

  const openStoreLink = async () => {
    trackEvent("app_rating_open_store_press");
    const answer = await appStore.whileLoading(Loadings.APP, appRatingApi.userAppRating(ratedPlatform, true));
    if (answer.error) {
      modalStore.explainRefusal(answer.errorMessage ?? undefined);
      return;
    }
    authStore.profile.updateUserHasRatedApp(ratedPlatform, true);
    navigation.navigate(HOME_DEFAULT_PATH);
    openAddress(getStoreAddress());
  };
  const postpone = () => {
    trackEvent("app_rating_feedback_not_now_press");
    exitAppRating();
  };
  return (
    <RatingPage>
      <FeedbackStep
        imageSource={Icons.APP_RATING_HAPPY_FEEDBACK}
        titleTx="appRating.positiveFeedback"
        titlePreset="smallSectionBold"
        secondaryTitleTx="appRating.positiveFeedbackRequest"
        positiveButtonTitleTx="appRating.rateApp"
        negativeButtonTitleTx="appRating.remindLater"
        onPressPositive={openStoreLink}
        onPressNegative={postpone}
      />
    </RatingPage>
  );
};
