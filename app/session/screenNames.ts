const routes = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Name]: Key };

/** The routes of the sign-in tree, by stack. */
export const FirstLoginScreenName = routes(
  "FirstLoginCheck",
  "FirstLoginWhyZel",
  "LoginNavigator",
  "RegisterNavigator",
);

export const LoginScreenName = routes(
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

export const RegisterScreenName = routes(
  "LoginNavigator",
  "RegisterEnterEmail",
  "RegisterName",
  "RegisterSetPassword",
  "RegisterTerms",
  "RegisterVerifyEmail",
  "RegisterWKLogin",
  "VerifyWKAccountCreation",
);
