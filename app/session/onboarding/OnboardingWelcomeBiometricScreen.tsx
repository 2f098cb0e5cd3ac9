import { Button } from "app/components/buttons/Button";
import { trackEvent } from "app/core/analytics";
import { useStores } from "app/core/useStores";
import { OnboardingTemplate } from "app/session/onboarding/OnboardingTemplate";
import { useFinishOnboarding } from "app/session/onboarding/useFinishOnboarding";

export const OnboardingWelcomeBiometricScreen = () => {
  const { authStore, modalStore } = useStores().stores;
  const { finish, finishWithConsents } = useFinishOnboarding();
  const activate = async () => {
    const outcome = await authStore.shortcuts.turnOnBiometric();
    if (outcome === "error") modalStore.noBiometricEnrolledModal(finishWithConsents);
    if (outcome !== "success") return;
    trackEvent("auth_set_bio_onboarding");
    await finish();
  };
  return (
    <OnboardingTemplate mainText="auth.welcomeBiometricTitle">
      <Button tx="auth.setBiometricData" onPress={activate} />
      <Button preset="border" tx="common.skip" onPress={finishWithConsents} />
    </OnboardingTemplate>
  );
};
