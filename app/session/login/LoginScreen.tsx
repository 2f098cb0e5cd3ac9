/*
 * Puts the sign-in screen together and carries an attempt through. The form object keeps the typed
 * text and its mistakes, and a small local store keeps whether the last answer was a refusal. The
 * button and the password field both run signIn: the form checks itself, then either names the
 * field to focus or passes the trimmed values to the auth store. What that answers decides whether
 * LoginHelp is shown.
 */
import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useRef, useState } from "react";
import { StyleSheet, type TextInputInstance, useWindowDimensions } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthLogo } from "app/session/AuthLogo";
import { AuthScreen } from "app/session/AuthScreen";
import type { AuthStore } from "app/session/AuthStore";
import { FormEmailPassword, type LoginInputs } from "app/session/login/FormEmailPassword";
import { LoginForm } from "app/session/login/LoginForm";
import { LoginHelp } from "app/session/login/LoginHelp";
import { LoginNavigation } from "app/session/login/LoginNavigation";
import { SecureLogoutModalWrapper } from "app/session/login/SecureLogoutModalWrapper";
import { useNationalLogin } from "app/session/login/useNationalLogin";

/**
 * The flag changes only when a sent attempt has been answered. Typing, or a try stopped by a
 * mistake in a field, leaves the help as it was.
 */
class LoginScreenLocalStore {
  loginError = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setLoginError(value: boolean) {
    this.loginError = value;
  }
}

/** Who has just registered, or set a PIN on this phone, needn't type the address again. */
const getKnownLogin = ({ registerUserId, user, pinExists, lastLogin }: AuthStore) => {
  // A registration ranks before the PIN: with registerUserId 7 the user's address is offered even
  // if lastLogin names another. If that user has no address the field stays empty, and lastLogin
  // is not tried.
  if (registerUserId) return user?.email ?? "";
  return pinExists ? lastLogin : "";
};

/** Here the room above the logo would push the ways in out of sight. */
const LOW_WINDOW = 700;

export const LoginScreen = observer(function LoginScreen() {
  const { authStore, layoutStore } = useStores().stores;
  const [local] = useState(() => new LoginScreenLocalStore());
  const knownLogin = getKnownLogin(authStore);
  // The initial value is read on the first render only. An address that becomes known later gets
  // in through the effect below.
  const [form] = useState(() => new LoginForm(knownLogin));
  // Only an empty field is filled, so nothing typed is lost. The form's text is no dependency, so
  // whoever clears the field by hand doesn't get the address back at once.
  useEffect(() => {
    // The form may have been there before the registration.
    if (!form.login) form.write("login", knownLogin);
  }, [form, knownLogin]);
  const login = useRef<TextInputInstance>(null);
  const password = useRef<TextInputInstance>(null);
  const inputs: LoginInputs = { login, password };
  // The text is looked at when the screen opens, not followed. Were form.login a dependency, the
  // first letter typed into the address would send the focus on to the password.
  useEffect(() => {
    // Tab would have to pass the whole page frame first. On a phone the keyboard would cover the other ways in.
    if (layoutStore.isWebAndIsLargerScreen) (form.login ? password : login).current?.focus();
  }, [form, layoutStore]);
  const openNationalLogin = useNationalLogin();
  // At a height of 699 the top padding goes, at 700 it stays.
  const isWindowLow = useWindowDimensions().height < LOW_WINDOW;

  // The reset takes the password out of a form that may outlive this visit. It leaves isSending
  // alone, which submit lowers itself when the sending has ended.
  const onSuccess = () => {
    form.reset();
    trackEvent("auth_login_by_mail");
  };
  const signIn = async () => {
    const send = async (login: string, password: string) =>
      local.setLoginError(await authStore.signIn.loginWithEmailAndPassword(login, password, onSuccess));
    // Nothing is answered when the attempt was sent, or when another is still under way, so the
    // focus then stays put. With both fields wrong the address comes first.
    const mistaken = await form.submit(send);
    if (mistaken) inputs[mistaken].current?.focus();
  };

  return (
    <SecureLogoutModalWrapper>
      <AuthScreen style={!isWindowLow && styles.content} testID="LoginScreen">
        <AuthLogo />
        <Heading level={1} preset="header" tx="auth.signIn_2" style={styles.title} />
        <FormEmailPassword form={form} inputs={inputs} onSubmit={signIn} />
        {local.loginError && <LoginHelp onNationalLogin={openNationalLogin} />}
        <Text
          preset="linkSmallColored"
          tx="auth.forgotPassword"
          style={styles.forgotPassword}
          onPress={() => navigate("EnterEmail")}
        />
        <Button tx="auth.signIn_2" onPress={signIn} />
        <Button preset="border" tx="auth.signInPZ" style={styles.nationalLogin} onPress={openNationalLogin} />
        <LoginNavigation biometric pin reset={form.reset} />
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
