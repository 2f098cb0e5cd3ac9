import { HOME_DEFAULT_PATH } from "app/core/constants";
import { navigate, navigationRef, resetRoute } from "app/core/navigation/navigationService";
import { getFirstRoute, type Session } from "app/navigation/getFirstRoute";

/** From wherever the patient is, but never past an onboarding or consents that are due. */
export const goHome = (session: Session & { isInside: boolean }) => {
  const opened = navigationRef.getRootState()?.routes ?? [];
  if (opened.some(({ name }) => name === HOME_DEFAULT_PATH)) navigate(HOME_DEFAULT_PATH);
  else if (session.isInside && getFirstRoute(session) !== "OnboardingNavigator") {
    resetRoute(0, [{ name: HOME_DEFAULT_PATH }]);
  }
};
