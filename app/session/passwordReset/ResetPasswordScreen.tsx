import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { Button } from "app/components/Button";
import { FormNewPassword } from "app/components/FormNewPassword";
import { Icon } from "app/components/Icon";
import { Text } from "app/components/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";
import { LoginScreenName } from "app/session/screenNames";
import { useNewPasswordForm } from "app/session/useNewPasswordForm";

export const ResetPasswordScreen = observer(function ResetPasswordScreen() {
  const { authStore } = useStores().stores;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { resetToken = "", verifyToken = "" } = (useRoute().params ?? {}) as Record<string, string | undefined>;
  // The screens below belong to what the patient did before they followed the link.
  const showLogin = () => navigation.reset({ index: 0, routes: [{ name: LoginScreenName.Login }] });

  const { form, submit } = useNewPasswordForm(({ email, password, repeatPassword }) =>
    authStore.resetPassword(
      { email, password, password_confirmation: repeatPassword, resetToken, ...(verifyToken && { verifyToken }) },
      showLogin,
    ),
  );
  return (
    <AuthScreen testID="ResetPasswordScreen">
      <AuthHeaderWithBack onPress={showLogin} />
      <Icon icon={Icons.WELCOME} style={styles.picture} containerStyle={styles.pictureRow} />
      <Text preset="header" accessibilityRole="header" tx="auth.reset.title" style={styles.title} />
      <FormNewPassword withEmail form={form} onSubmit={submit} />
      <Button tx="auth.reset.button" style={styles.button} onPress={submit} />
    </AuthScreen>
  );
});

const styles = StyleSheet.create({
  pictureRow: { alignItems: "center", marginBottom: spacing.s },
  picture: { height: 140, width: 220 },
  title: { marginBottom: spacing.l },
  button: { marginTop: spacing.s },
});
