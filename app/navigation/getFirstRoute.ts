import { HOME_DEFAULT_PATH } from "app/core/constants";
import type { InsideParams } from "app/core/navigation/RouteParams";

export type Session = {
  isOnboardingDone: boolean;
  confirmApprovalsAgain: boolean;
  isGuestAccount: boolean;
  forgotPIN: boolean;
};

/** Where the signed-in tree begins. Consents that have to be confirmed again come before a new PIN. */
export const getFirstRoute = ({
  isOnboardingDone,
  confirmApprovalsAgain,
  isGuestAccount,
  forgotPIN,
}: Session): keyof InsideParams => {
  const isSettled = isGuestAccount || (isOnboardingDone && !confirmApprovalsAgain);
  if (!isSettled) return "OnboardingNavigator";
  return forgotPIN ? "SettingsSetPin" : HOME_DEFAULT_PATH;
};
