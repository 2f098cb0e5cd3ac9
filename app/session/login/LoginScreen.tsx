import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { useAppForm } from "app/core/helpers/useAppForm";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthLogo } from "app/session/AuthLogo";
import { AuthScreen } from "app/session/AuthScreen";
import { FormEmailPassword, type LoginFields } from "app/session/login/FormEmailPassword";
import { LoginHelp } from "app/session/login/LoginHelp";
import { LoginNavigation } from "app/session/login/LoginNavigation";
import { SecureLogoutModalWrapper } from "app/session/login/SecureLogoutModalWrapper";
import { useNationalLogin } from "app/session/login/useNationalLogin";

class LoginScreenLocalStore {
  loginError = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setLoginError(value: boolean) {
    this.loginError = value;
  }
}

/** Here the room above the logo would push the ways in out of sight. */
const LOW_WINDOW = 700;

export const LoginScreen = observer(function LoginScreen() {
  const { authStore } = useStores().stores;
  const [local] = useState(() => new LoginScreenLocalStore());
  const { control, handleSubmit, reset, setFocus } = useAppForm<LoginFields>({
    defaultValues: { login: "", password: "" },
  });
  const openNationalLogin = useNationalLogin();
  const isWindowLow = useWindowDimensions().height < LOW_WINDOW;

  const onSuccess = () => {
    local.setLoginError(false);
    reset();
    trackEvent("auth_login_by_mail");
  };
  const signIn = handleSubmit(({ login, password }) =>
    authStore.signIn.loginWithEmailAndPassword(login.trim(), password.trim(), onSuccess, local.setLoginError),
  );

  return (
    <SecureLogoutModalWrapper>
      <AuthScreen style={!isWindowLow && styles.content} testID="LoginScreen">
        <AuthLogo />
        <Text preset="header" accessibilityRole="header" tx="auth.signIn_2" style={styles.title} />
        <FormEmailPassword control={control} setFocus={setFocus} onSubmit={signIn} />
        {local.loginError && <LoginHelp onNationalLogin={openNationalLogin} />}
        <Text
          preset="linkSmallColored"
          tx="auth.forgotPassword"
          style={styles.forgotPassword}
          onPress={() => navigate("EnterEmail")}
        />
        <Button tx="auth.signIn_2" onPress={() => signIn()} />
        <Button preset="border" tx="auth.signInPZ" style={styles.nationalLogin} onPress={openNationalLogin} />
        <LoginNavigation biometric pin reset={reset} />
      </AuthScreen>
    </SecureLogoutModalWrapper>
  );
});

const styles = StyleSheet.create({
  // Not in the middle: the form would jump whenever a message comes.
  content: { paddingTop: spacing.xlPlus },
  title: { marginTop: spacing.l, marginBottom: spacing.l },
  forgotPassword: {
    alignSelf: "flex-end",
    paddingVertical: spacing.xxs,
    marginTop: -spacing.xxs,
    marginBottom: spacing.xxs,
  },
  nationalLogin: { marginTop: spacing.xs },
});
