import { Button } from "app/components/buttons/Button";
import { navigate } from "app/core/navigation/navigationService";
import { isWeb } from "app/platform/flags";
import { OnboardingTemplate } from "app/session/onboarding/OnboardingTemplate";
import { useFinishOnboarding } from "app/session/onboarding/useFinishOnboarding";

export const OnboardingWelcomeScreen = () => {
  const { finishWithConsents } = useFinishOnboarding();
  // A browser has neither a keychain for a PIN nor a sensor.
  const start = isWeb ? finishWithConsents : () => navigate("OnboardingWelcomePin");
  return (
    <OnboardingTemplate mainText="auth.welcomeTitle" additionalText="auth.welcomeInfoAfterRegister">
      <Button tx="auth.start" onPress={start} />
    </OnboardingTemplate>
  );
};
