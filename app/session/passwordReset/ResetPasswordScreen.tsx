import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormNewPassword } from "app/components/fields/FormNewPassword";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";
import { Illustration } from "app/session/Illustration";
import { LoginScreenName } from "app/session/screenNames";
import { useNewPasswordForm } from "app/session/useNewPasswordForm";

export const ResetPasswordScreen = observer(function ResetPasswordScreen() {
  const { authStore } = useStores().stores;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { resetToken = "", verifyToken = "" } = (useRoute().params ?? {}) as Record<string, string | undefined>;
  // The screens below belong to what the patient did before they followed the link.
  const showLogin = () => navigation.reset({ index: 0, routes: [{ name: LoginScreenName.Login }] });

  const { form, submit } = useNewPasswordForm(({ email, password, repeatPassword }) =>
    authStore.passwords.resetPassword(
      { email, password, password_confirmation: repeatPassword, resetToken, ...(verifyToken && { verifyToken }) },
      showLogin,
    ),
  );
  return (
    <AuthScreen testID="ResetPasswordScreen">
      <AuthHeaderWithBack onPress={showLogin} />
      <Illustration icon={Icons.WELCOME} height={140} />
      <Text preset="header" accessibilityRole="header" tx="auth.reset.title" style={styles.title} />
      <FormNewPassword withEmail form={form} onSubmit={submit} />
      <Button tx="auth.reset.button" style={styles.button} onPress={submit} />
    </AuthScreen>
  );
});

const styles = StyleSheet.create({
  title: { marginBottom: spacing.l },
  button: { marginTop: spacing.s },
});
