import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormNewPassword } from "app/components/fields/FormNewPassword";
import { Illustration } from "app/components/media/Illustration";
import { Heading } from "app/components/texts/Heading";
import { Icons } from "app/core/icons/Icons";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";
import { openLogin } from "app/session/openLogin";
import { useNewPasswordForm } from "app/session/useNewPasswordForm";

export const ResetPasswordScreen = observer(function ResetPasswordScreen({
  navigation,
  route,
}: ScreenProps<"ResetPassword">) {
  const { authStore } = useStores().stores;
  const { resetToken = "", verifyToken = "" } = route.params ?? {};
  // The screens below belong to what the patient did before they followed the link.
  const showLogin = () => navigation.reset({ index: 0, routes: [{ name: "Login" }] });
  const leave = authStore.isInside ? navigation.goBack : showLogin;
  const signIn = authStore.isGuestAccount ? () => openLogin(authStore) : leave;

  const { form, submit } = useNewPasswordForm(({ email, password, repeatPassword }) =>
    authStore.passwords.resetPassword(
      { email, password, password_confirmation: repeatPassword, resetToken, ...(verifyToken && { verifyToken }) },
      signIn,
    ),
  );
  return (
    <AuthScreen testID="ResetPasswordScreen">
      <AuthHeaderWithBack onPress={leave} />
      <Illustration icon={Icons.WELCOME} height={140} />
      <Heading level={1} preset="header" tx="auth.reset.title" style={styles.title} />
      <FormNewPassword withEmail form={form} onSubmit={submit} />
      <Button tx="auth.reset.button" style={styles.button} onPress={submit} />
    </AuthScreen>
  );
});

const styles = StyleSheet.create({
  title: { marginBottom: spacing.l },
  button: { marginTop: spacing.s },
});
