import { createScreenStack } from "app/components/screen/createScreenStack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import type { OnboardingParams } from "app/core/navigation/RouteParams";
import type { ScreenTable } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

export const onboardingScreens: ScreenTable<OnboardingParams> = {
  OnboardingWelcome: {
    screen: lazyScreen(() =>
      import("app/session/onboarding/OnboardingWelcomeScreen").then((file) => file.OnboardingWelcomeScreen),
    ),
  },
  OnboardingWelcomePin: {
    screen: lazyScreen(() =>
      import("app/session/onboarding/OnboardingWelcomePinScreen").then((file) => file.OnboardingWelcomePinScreen),
    ),
  },
  OnboardingRegisterPin: {
    screen: lazyScreen(() =>
      import("app/session/onboarding/OnboardingRegisterPinScreen").then((file) => file.OnboardingRegisterPinScreen),
    ),
  },
  OnboardingWelcomeBiometric: {
    screen: lazyScreen(() =>
      import("app/session/onboarding/OnboardingWelcomeBiometricScreen").then(
        (file) => file.OnboardingWelcomeBiometricScreen,
      ),
    ),
  },
  OnboardingTermsReconfirmation: {
    screen: lazyScreen(() =>
      import("app/session/onboarding/OnboardingTermsReconfirmationScreen").then(
        (file) => file.OnboardingTermsReconfirmationScreen,
      ),
    ),
  },
};

const OnboardingStack = createScreenStack(onboardingScreens);

/** What a patient sees once on a device, and again for the consents when the backend asks for them anew. */
export const OnboardingNavigator = () => {
  const { isOnboardingDone, confirmApprovalsAgain } = useStores().stores.authStore;
  const areOnlyConsentsDue = isOnboardingDone && confirmApprovalsAgain;
  return (
    <OnboardingStack initialRouteName={areOnlyConsentsDue ? "OnboardingTermsReconfirmation" : "OnboardingWelcome"} />
  );
};
