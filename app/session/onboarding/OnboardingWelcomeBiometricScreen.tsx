import { Button } from "app/components/buttons/Button";
import { trackEvent } from "app/core/analytics";
import { useStores } from "app/core/useStores";
import { OnboardingTemplate } from "app/session/onboarding/OnboardingTemplate";
import { useFinishOnboarding } from "app/session/onboarding/useFinishOnboarding";

export const OnboardingWelcomeBiometricScreen = () => {
  const { authStore, modalStore } = useStores().stores;
  const { finishWithConsents } = useFinishOnboarding();
  const explainMissing = () => modalStore.noBiometricEnrolledModal(finishWithConsents);
  const activate = () =>
    authStore.shortcuts.turnOnBiometric(true, () => trackEvent("auth_set_bio_onboarding"), explainMissing);
  return (
    <OnboardingTemplate mainText="auth.welcomeBiometricTitle">
      <Button tx="auth.setBiometricData" onPress={activate} />
      <Button preset="border" tx="common.skip" onPress={finishWithConsents} />
    </OnboardingTemplate>
  );
};
