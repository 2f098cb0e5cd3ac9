import { HOME_DEFAULT_PATH } from "app/core/constants";
import { navigate, resetRoute, watchLeaving } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";

/** Leads out of the onboarding, by way of the consents while the backend asks for them. */
export const useFinishOnboarding = () => {
  const { authStore } = useStores().stores;
  const finish = async () => {
    const hasLeft = watchLeaving();
    await authStore.setIsOnboardingDone(true);
    if (!hasLeft()) resetRoute(0, [{ name: HOME_DEFAULT_PATH }]);
  };
  const finishWithConsents = () =>
    authStore.confirmApprovalsAgain ? navigate("OnboardingTermsReconfirmation") : finish();
  return { finish, finishWithConsents };
};
