import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormNewPassword } from "app/components/fields/FormNewPassword";
import { Illustration } from "app/components/media/Illustration";
import { Heading } from "app/components/texts/Heading";
import { Icons } from "app/core/icons/Icons";
import { goBack, navigationRef, resetRoute } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";
import { getLoginRoute, openLogin } from "app/session/openLogin";
import { type NewPasswordFields, useNewPasswordForm } from "app/session/useNewPasswordForm";

/** What is typed and not yet sent, by link: the form is drawn anew when the session is found to be over. */
const drafts = new Map<string, NewPasswordFields>();

export const ResetPasswordScreen = ({ route }: ScreenProps<"ResetPassword">) => {
  const { authStore } = useStores().stores;
  const { resetToken = "", verifyToken = "" } = route.params ?? {};
  // A visitor's screens below belong to what they did before they followed the link.
  const leave = () => (authStore.isInside ? goBack() : resetRoute(0, [getLoginRoute()]));
  const signIn = () => {
    // Not by the screen's own navigation: a session that has ended meanwhile leaves the form, but in another stack.
    if (navigationRef.getCurrentRoute()?.name !== "ResetPassword") return;
    if (authStore.isGuestAccount) openLogin(authStore);
    else leave();
  };

  const { form, submit } = useNewPasswordForm(({ email, password, repeatPassword }) => {
    drafts.delete(resetToken);
    return authStore.passwords.resetPassword(
      { email, password, password_confirmation: repeatPassword, resetToken, ...(verifyToken && { verifyToken }) },
      signIn,
    );
  });
  const { reset, subscribe } = form;
  useEffect(() => {
    const { isInside } = authStore;
    const draft = drafts.get(resetToken);
    if (draft) reset(draft, { keepDefaultValues: true });
    const stop = subscribe({ formState: { values: true }, callback: ({ values }) => drafts.set(resetToken, values) });
    return () => {
      stop();
      const isFoundOver = isInside && authStore.shouldSecurelyLogOut;
      if (!isFoundOver) drafts.delete(resetToken);
    };
  }, [authStore, reset, resetToken, subscribe]);
  return (
    <AuthScreen testID="ResetPasswordScreen">
      <AuthHeaderWithBack onPress={leave} />
      <Illustration icon={Icons.WELCOME} height={140} />
      <Heading level={1} preset="header" tx="auth.reset.title" style={styles.title} />
      <FormNewPassword withEmail form={form} onSubmit={submit} />
      <Button tx="auth.reset.button" style={styles.button} onPress={submit} />
    </AuthScreen>
  );
};

const styles = StyleSheet.create({
  title: { marginBottom: spacing.l },
  button: { marginTop: spacing.s },
});
