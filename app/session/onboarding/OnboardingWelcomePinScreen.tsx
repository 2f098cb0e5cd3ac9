import { Button } from "app/components/buttons/Button";
import { navigate } from "app/core/navigation/navigationService";
import { OnboardingTemplate } from "app/session/onboarding/OnboardingTemplate";

export const OnboardingWelcomePinScreen = () => (
  <OnboardingTemplate mainText="auth.welcomePinTitle">
    <Button tx="auth.setShortPin" onPress={() => navigate("OnboardingRegisterPin")} />
    <Button preset="border" tx="common.skip" onPress={() => navigate("OnboardingWelcomeBiometric")} />
  </OnboardingTemplate>
);
