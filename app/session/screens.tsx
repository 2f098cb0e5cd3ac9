import { observer } from "mobx-react-lite";
import { createScreenStack } from "app/components/screen/createScreenStack";
import { lazyScreen } from "app/components/screen/lazyScreen";
import type { FirstLoginParams, LoginParams, RegisterParams } from "app/core/navigation/RouteParams";
import type { ScreenTable } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { FirstLoginWhyZelScreen } from "app/session/firstRun/FirstLoginWhyZelScreen";
import { LoginScreen } from "app/session/login/LoginScreen";
import { resetPasswordRow } from "app/session/passwordReset/resetPasswordRow";
import { checkTestResultsRow } from "app/session/resultsCheck/checkTestResultsRow";

/** A half-finished check of who someone is must not be left by an accidental swipe. */
const withoutSwipeBack = { gestureEnabled: false };

export const LoginNavigator = observer(function LoginNavigator() {
  const { authStore } = useStores().stores;
  // The stack keeps the first screen that it is given, and nobody should see a password form where a PIN will do. On the
  // web it never does, so the form needn't wait.
  return isWeb || authStore.areSignInShortcutsKnown ? (
    <LoginStack initialRouteName={authStore.initialRouteName} />
  ) : null;
});

/** Each of the two stacks holds the other, as patients may change their mind at any step. */
const RegisterNavigator = () => <RegisterStack />;

export const loginScreens: ScreenTable<LoginParams> = {
  Login: { screen: LoginScreen },
  QuickLogin: {
    screen: lazyScreen(() => import("app/session/login/QuickLoginScreen").then((file) => file.QuickLoginScreen)),
  },
  BiometricLogin: {
    screen: lazyScreen(() =>
      import("app/session/login/BiometricLoginScreen").then((file) => file.BiometricLoginScreen),
    ),
  },
  EnterEmail: {
    screen: lazyScreen(() =>
      import("app/session/passwordReset/EnterEmailScreen").then((file) => file.EnterEmailScreen),
    ),
  },
  ForgotPassword: {
    screen: lazyScreen(() =>
      import("app/session/passwordReset/ForgotPasswordScreen").then((file) => file.ForgotPasswordScreen),
    ),
  },
  ResetPassword: { ...resetPasswordRow, entryAddress: "changePassword" },
  CheckTestResults: { ...checkTestResultsRow, entryAddress: "CheckTestResults" },
  WebviewLoginWk: {
    screen: lazyScreen(() =>
      import("app/session/nationalLogin/WebviewLoginWkScreen").then((file) => file.WebviewLoginWkScreen),
    ),
    options: withoutSwipeBack,
  },
  WkLoginVerificationScreen: {
    screen: lazyScreen(() =>
      import("app/session/nationalLogin/WkLoginVerificationScreen").then((file) => file.WkLoginVerificationScreen),
    ),
    options: withoutSwipeBack,
    entryAddress: "wklogin",
  },
  RegisterNavigator: { screen: RegisterNavigator },
};

export const registerScreens: ScreenTable<RegisterParams> = {
  RegisterName: {
    screen: lazyScreen(() =>
      import("app/session/registration/RegisterNameScreen").then((file) => file.RegisterNameScreen),
    ),
  },
  RegisterEnterEmail: {
    screen: lazyScreen(() =>
      import("app/session/registration/RegisterEnterEmailScreen").then((file) => file.RegisterEnterEmailScreen),
    ),
  },
  RegisterSetPassword: {
    screen: lazyScreen(() =>
      import("app/session/registration/RegisterSetPasswordScreen").then((file) => file.RegisterSetPasswordScreen),
    ),
  },
  RegisterTerms: {
    screen: lazyScreen(() =>
      import("app/session/registration/RegisterTermsScreen").then((file) => file.RegisterTermsScreen),
    ),
  },
  RegisterVerifyEmail: {
    screen: lazyScreen(() =>
      import("app/session/registration/RegisterVerifyEmailScreen").then((file) => file.RegisterVerifyEmailScreen),
    ),
  },
  RegisterWKLogin: {
    screen: lazyScreen(() =>
      import("app/session/nationalLogin/RegisterWKLoginScreen").then((file) => file.RegisterWKLoginScreen),
    ),
    options: withoutSwipeBack,
  },
  VerifyWKAccountCreation: {
    screen: lazyScreen(() =>
      import("app/session/nationalLogin/VerifyWKAccountCreationScreen").then(
        (file) => file.VerifyWKAccountCreationScreen,
      ),
    ),
    options: withoutSwipeBack,
    entryAddress: "verifyAccountCreation",
  },
  LoginNavigator: { screen: LoginNavigator },
};

const firstLoginScreens: ScreenTable<FirstLoginParams> = {
  FirstLoginWhyZel: { screen: FirstLoginWhyZelScreen },
  FirstLoginCheck: {
    screen: lazyScreen(() =>
      import("app/session/firstRun/FirstLoginCheckScreen").then((file) => file.FirstLoginCheckScreen),
    ),
  },
  RegisterNavigator: { screen: RegisterNavigator },
  LoginNavigator: { screen: LoginNavigator },
};

const LoginStack = createScreenStack(loginScreens);
const RegisterStack = createScreenStack(registerScreens);
export const FirstLoginNavigator = createScreenStack(firstLoginScreens);
