import { getFirstRoute } from "app/navigation/getFirstRoute";

const patient = { isOnboardingDone: true, confirmApprovalsAgain: false, isGuestAccount: false, forgotPIN: false };

test.each([
  ["a returning patient", {}, "BottomTabs"],
  ["a new patient", { isOnboardingDone: false }, "OnboardingNavigator"],
  ["a guest who has never seen the onboarding", { isOnboardingDone: false, isGuestAccount: true }, "BottomTabs"],
  ["a forgotten PIN", { forgotPIN: true }, "SettingsSetPin"],
  ["consents that are due, before a new PIN", { confirmApprovalsAgain: true, forgotPIN: true }, "OnboardingNavigator"],
])("%s", (_, session, route) => expect(getFirstRoute({ ...patient, ...session })).toBe(route));
