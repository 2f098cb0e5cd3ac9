import { lazyScreen } from "app/components/screen/lazyScreen";
import type { InsideScreens } from "app/core/navigation/ScreenTable";
import { OnboardingNavigator, onboardingScreens } from "app/session/OnboardingNavigator";
import { resetPasswordRow } from "app/session/passwordReset/resetPasswordRow";
import { checkTestResultsRow } from "app/session/resultsCheck/checkTestResultsRow";

/** The session's screens behind the sign-in. Those before it have tables of their own, as everybody waits for these. */
export const sessionInsideScreens = {
  OnboardingNavigator: { screen: OnboardingNavigator, inner: onboardingScreens },
  CheckTestResults: checkTestResultsRow,
  ResetPassword: resetPasswordRow,
  WebviewWkScreen: {
    screen: lazyScreen(() => import("app/session/nationalLogin/WebviewWkScreen").then((file) => file.WebviewWkScreen)),
  },
  WkVerificationScreen: {
    screen: lazyScreen(() =>
      import("app/session/nationalLogin/WkVerificationScreen").then((file) => file.WkVerificationScreen),
    ),
    entryAddress: "wkresult",
  },
} satisfies InsideScreens;
