import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { observer } from "mobx-react-lite";
import { lazyScreen } from "app/components/screen/lazyScreen";
import { plainScreen } from "app/components/screen/plainScreen";
import { stackOptions } from "app/core/navigation/stackOptions";
import { useStores } from "app/core/useStores";
import { LoginScreen } from "app/session/login/LoginScreen";
import { LoginScreenName, RegisterScreenName } from "app/session/screenNames";

/** A half-finished check of who someone is must not be left by an accidental swipe. */
const withoutSwipeBack = { gestureEnabled: false };

export const LoginStack = createNativeStackNavigator();
export const RegisterStack = createNativeStackNavigator();

const QuickLoginScreen = lazyScreen(() =>
  import("app/session/login/QuickLoginScreen").then((file) => file.QuickLoginScreen),
);
const BiometricLoginScreen = lazyScreen(() =>
  import("app/session/login/BiometricLoginScreen").then((file) => file.BiometricLoginScreen),
);
const EnterEmailScreen = lazyScreen(() =>
  import("app/session/passwordReset/EnterEmailScreen").then((file) => file.EnterEmailScreen),
);
const ForgotPasswordScreen = lazyScreen(() =>
  import("app/session/passwordReset/ForgotPasswordScreen").then((file) => file.ForgotPasswordScreen),
);
const ResetPasswordScreen = lazyScreen(() =>
  import("app/session/passwordReset/ResetPasswordScreen").then((file) => file.ResetPasswordScreen),
);
const CheckTestResultsScreen = plainScreen("testResultsDownload.title");
const WebviewLoginWkScreen = lazyScreen(() =>
  import("app/session/nationalLogin/WebviewLoginWkScreen").then((file) => file.WebviewLoginWkScreen),
);
const WkLoginVerificationScreen = lazyScreen(() =>
  import("app/session/nationalLogin/WkLoginVerificationScreen").then((file) => file.WkLoginVerificationScreen),
);
const RegisterNameScreen = lazyScreen(() =>
  import("app/session/registration/RegisterNameScreen").then((file) => file.RegisterNameScreen),
);
const RegisterEnterEmailScreen = lazyScreen(() =>
  import("app/session/registration/RegisterEnterEmailScreen").then((file) => file.RegisterEnterEmailScreen),
);
const RegisterSetPasswordScreen = lazyScreen(() =>
  import("app/session/registration/RegisterSetPasswordScreen").then((file) => file.RegisterSetPasswordScreen),
);
const RegisterTermsScreen = lazyScreen(() =>
  import("app/session/registration/RegisterTermsScreen").then((file) => file.RegisterTermsScreen),
);
const RegisterVerifyEmailScreen = lazyScreen(() =>
  import("app/session/registration/RegisterVerifyEmailScreen").then((file) => file.RegisterVerifyEmailScreen),
);
const RegisterWKLoginScreen = lazyScreen(() =>
  import("app/session/nationalLogin/RegisterWKLoginScreen").then((file) => file.RegisterWKLoginScreen),
);
const VerifyWKAccountCreationScreen = lazyScreen(() =>
  import("app/session/nationalLogin/VerifyWKAccountCreationScreen").then((file) => file.VerifyWKAccountCreationScreen),
);

export const LoginNavigator = observer(function LoginNavigator() {
  const { areSignInShortcutsKnown, initialRouteName } = useStores().stores.authStore;
  // The stack keeps the first screen that it is given, and nobody should see a password form where a PIN will do.
  if (!areSignInShortcutsKnown) return null;
  return (
    <LoginStack.Navigator initialRouteName={initialRouteName} screenOptions={stackOptions}>
      <LoginStack.Screen name={LoginScreenName.Login} component={LoginScreen} />
      <LoginStack.Screen name={LoginScreenName.QuickLogin} component={QuickLoginScreen} />
      <LoginStack.Screen name={LoginScreenName.BiometricLogin} component={BiometricLoginScreen} />
      <LoginStack.Screen name={LoginScreenName.EnterEmail} component={EnterEmailScreen} />
      <LoginStack.Screen name={LoginScreenName.ForgotPassword} component={ForgotPasswordScreen} />
      <LoginStack.Screen name={LoginScreenName.ResetPassword} component={ResetPasswordScreen} />
      <LoginStack.Screen name={LoginScreenName.CheckTestResults} component={CheckTestResultsScreen} />
      <LoginStack.Screen
        name={LoginScreenName.WebviewLoginWk}
        component={WebviewLoginWkScreen}
        options={withoutSwipeBack}
      />
      <LoginStack.Screen
        name={LoginScreenName.WkLoginVerificationScreen}
        component={WkLoginVerificationScreen}
        options={withoutSwipeBack}
      />
      <LoginStack.Screen name={LoginScreenName.RegisterNavigator} component={RegisterNavigator} />
    </LoginStack.Navigator>
  );
});

/** Each of the two stacks holds the other, as patients may change their mind at any step. */
export const RegisterNavigator = () => (
  <RegisterStack.Navigator initialRouteName={RegisterScreenName.RegisterName} screenOptions={stackOptions}>
    <RegisterStack.Screen name={RegisterScreenName.RegisterName} component={RegisterNameScreen} />
    <RegisterStack.Screen name={RegisterScreenName.RegisterEnterEmail} component={RegisterEnterEmailScreen} />
    <RegisterStack.Screen name={RegisterScreenName.RegisterSetPassword} component={RegisterSetPasswordScreen} />
    <RegisterStack.Screen name={RegisterScreenName.RegisterTerms} component={RegisterTermsScreen} />
    <RegisterStack.Screen name={RegisterScreenName.RegisterVerifyEmail} component={RegisterVerifyEmailScreen} />
    <RegisterStack.Screen
      name={RegisterScreenName.RegisterWKLogin}
      component={RegisterWKLoginScreen}
      options={withoutSwipeBack}
    />
    <RegisterStack.Screen
      name={RegisterScreenName.VerifyWKAccountCreation}
      component={VerifyWKAccountCreationScreen}
      options={withoutSwipeBack}
    />
    <RegisterStack.Screen name={RegisterScreenName.LoginNavigator} component={LoginNavigator} />
  </RegisterStack.Navigator>
);
