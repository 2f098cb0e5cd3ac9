import { FeedbackStep } from "app/account/rating/FeedbackStep";
import { RatingPage } from "app/account/rating/RatingPage";
import { useExitAppRating } from "app/account/rating/useExitAppRating";
import { trackEvent } from "app/core/analytics";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";

export const AppRatingScreen = () => {
  const exitAppRating = useExitAppRating();
  const close = () => {
    trackEvent("app_rating_exit");
    exitAppRating();
  };
  const praise = () => {
    trackEvent("app_rating_positive_feedback_press");
    navigate("HappyFeedback");
  };
  const criticise = () => {
    trackEvent("app_rating_negative_feedback_press");
    navigate("ImprovementFeedback");
  };
  return (
    <RatingPage onClose={close}>
      <FeedbackStep
        imageSource={Icons.APP_RATING}
        titleTx="appRating.app"
        titlePreset="mediumSectionBold"
        positiveButtonTitleTx="appRating.positive"
        negativeButtonTitleTx="appRating.negative"
        onPressPositive={praise}
        onPressNegative={criticise}
      />
    </RatingPage>
  );
};
