import { StyleSheet } from "react-native";
import { RatingPage } from "app/account/rating/RatingPage";
import { useExitAppRating } from "app/account/rating/useExitAppRating";
import { Button } from "app/components/buttons/Button";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { appFeedbackValidationRules } from "app/components/fields/validationRules";
import { Heading } from "app/components/texts/Heading";
import { trackEvent } from "app/core/analytics";
import { useAppForm } from "app/core/helpers/useAppForm";

const LINES = 6;
const LINE_HEIGHT = 24;

export const ImprovementFeedbackScreen = () => {
  const exitAppRating = useExitAppRating();
  const { control, handleSubmit } = useAppForm({ defaultValues: { message: "" } });
  const send = handleSubmit((feedback) => {
    trackEvent("app_rating_improvement_send_press");
    exitAppRating(feedback);
  });
  const postpone = () => {
    trackEvent("app_rating_improvement_not_now_press");
    exitAppRating();
  };
  return (
    <RatingPage>
      <Heading level={1} preset="mediumSectionBold" tx="appRating.feedbackPrompt" style={styles.centred} />
      <ControlledTextField
        multiline
        control={control}
        name="message"
        rules={appFeedbackValidationRules}
        placeholderTx="appRating.yourFeedbackMessage"
        autoCapitalize="sentences"
        autoComplete="off"
        multilineMinHeight={LINES * LINE_HEIGHT}
      />
      <Button tx="appRating.sendFeedback" onPress={() => send()} />
      <Button preset="border" tx="appRating.remindLater" onPress={postpone} />
    </RatingPage>
  );
};

const styles = StyleSheet.create({ centred: { textAlign: "center" } });
