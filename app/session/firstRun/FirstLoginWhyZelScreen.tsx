/*
 * Offers three ways on, signing in, registering or entering as a guest, below a carousel whose
 * pictures are requested when the screen mounts. The first two navigate, while the third only sets
 * the guest flag in the auth store. useForwardGuest serves guests who come back: two flags in the
 * same store make the screen move on by itself to registration or login.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { AnimatedCarousel } from "app/components/media/AnimatedCarousel";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { isWeb } from "app/platform/flags";
import { AuthScreen } from "app/session/AuthScreen";

/** The tree that a guest leaves takes a moment to give way to this one. */
const FORWARDING_DELAY = 100;

/** A guest who wants an account, or has one, is led on from here. */
const useForwardGuest = () => {
  const { authStore } = useStores().stores;
  // Both flags are read while an observer component renders, so a change to either renders the
  // screen again and lets the effects see it.
  const { isGuestToRegister, isGuestToLogin } = authStore;
  useEffect(() => {
    if (!isGuestToRegister) return;
    // Clearing the flag makes the forwarding happen once, but it also runs this effect again. A
    // cleanup that cleared the timer would therefore cancel the navigation just scheduled.
    authStore.setIsGuestToRegister(false);
    setTimeout(() => navigate("RegisterNavigator"), FORWARDING_DELAY);
  }, [authStore, isGuestToRegister]);
  useEffect(() => {
    if (!isGuestToLogin) return;
    authStore.setIsGuestToLogin(false);
    setTimeout(() => navigate("LoginNavigator"), FORWARDING_DELAY);
  }, [authStore, isGuestToLogin]);
};

export const FirstLoginWhyZelScreen = observer(function FirstLoginWhyZelScreen() {
  const { authStore, startGraphicStore } = useStores().stores;
  useForwardGuest();
  useEffect(() => {
    startGraphicStore.getStartGraphics();
  }, [startGraphicStore]);

  const signUp = () => {
    trackEvent("auth_create_account");
    navigate("RegisterNavigator");
  };
  const enterAsGuest = () => {
    trackEvent("auth_open_app_as_guest");
    authStore.setGuestAccount(true);
  };

  return (
    <AuthScreen isCentered testID="FirstLoginWhyZelScreen">
      <Heading level={1} preset="header" tx="auth.whyZel" style={styles.title} />
      <AnimatedCarousel data={startGraphicStore.startGraphics} />
      <View style={styles.ways}>
        {!isWeb && <Text preset="regular" tx="auth.doYouHaveAccount" style={styles.centred} />}
        <Button tx="auth.signIn_1" onPress={() => navigate("FirstLoginCheck")} />
        <Text preset="linkColored" tx="auth.createAccount" style={styles.link} onPress={signUp} />
        <Text preset="linkColored" tx="auth.enterWithoutAccount" style={styles.link} onPress={enterAsGuest} />
      </View>
    </AuthScreen>
  );
});

const styles = StyleSheet.create({
  title: { marginBottom: spacing.l },
  ways: { gap: spacing.xs },
  centred: { textAlign: "center" },
  link: { textAlign: "center", paddingVertical: spacing.xxs },
});
