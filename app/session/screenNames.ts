import { toRouteNames } from "app/core/navigation/toRouteNames";

/** The routes of the sign-in tree, by stack. */
export const FirstLoginScreenName = toRouteNames(
  "FirstLoginCheck",
  "FirstLoginWhyZel",
  "LoginNavigator",
  "RegisterNavigator",
);

export const LoginScreenName = toRouteNames(
  "BiometricLogin",
  "CheckTestResults",
  "EnterEmail",
  "ForgotPassword",
  "Login",
  "QuickLogin",
  "RegisterNavigator",
  "ResetPassword",
  "WebviewLoginWk",
  "WkLoginVerificationScreen",
);

export const RegisterScreenName = toRouteNames(
  "LoginNavigator",
  "RegisterEnterEmail",
  "RegisterName",
  "RegisterSetPassword",
  "RegisterTerms",
  "RegisterVerifyEmail",
  "RegisterWKLogin",
  "VerifyWKAccountCreation",
);
