import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import { stackOptions } from "app/core/navigation/stackOptions";
import { useStores } from "app/core/useStores";
import { OnboardingWelcomeScreen } from "app/session/onboarding/OnboardingWelcomeScreen";

export const OnboardingStack = createNativeStackNavigator();

const OnboardingWelcomePinScreen = lazyScreen(() =>
  import("app/session/onboarding/OnboardingWelcomePinScreen").then((file) => file.OnboardingWelcomePinScreen),
);
const OnboardingRegisterPinScreen = lazyScreen(() =>
  import("app/session/onboarding/OnboardingRegisterPinScreen").then((file) => file.OnboardingRegisterPinScreen),
);
const OnboardingWelcomeBiometricScreen = lazyScreen(() =>
  import("app/session/onboarding/OnboardingWelcomeBiometricScreen").then(
    (file) => file.OnboardingWelcomeBiometricScreen,
  ),
);
const OnboardingTermsReconfirmationScreen = lazyScreen(() =>
  import("app/session/onboarding/OnboardingTermsReconfirmationScreen").then(
    (file) => file.OnboardingTermsReconfirmationScreen,
  ),
);

/** What a patient sees once on a device, and again for the consents when the backend asks for them anew. */
export const OnboardingNavigator = () => {
  const { isOnboardingDone, confirmApprovalsAgain } = useStores().stores.authStore;
  const areOnlyConsentsDue = isOnboardingDone && confirmApprovalsAgain;
  return (
    <OnboardingStack.Navigator
      initialRouteName={areOnlyConsentsDue ? "OnboardingTermsReconfirmation" : "OnboardingWelcome"}
      screenOptions={stackOptions}
    >
      <OnboardingStack.Screen name="OnboardingWelcome" component={OnboardingWelcomeScreen} />
      <OnboardingStack.Screen name="OnboardingWelcomePin" component={OnboardingWelcomePinScreen} />
      <OnboardingStack.Screen name="OnboardingRegisterPin" component={OnboardingRegisterPinScreen} />
      <OnboardingStack.Screen name="OnboardingWelcomeBiometric" component={OnboardingWelcomeBiometricScreen} />
      <OnboardingStack.Screen name="OnboardingTermsReconfirmation" component={OnboardingTermsReconfirmationScreen} />
    </OnboardingStack.Navigator>
  );
};
