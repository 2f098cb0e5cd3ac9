/*
 * Lists the ways in besides the password: biometrics, PIN and sign-up. A quick button shows only
 * when the parent asks for it and the auth store allows it, while the sign-up row is drawn
 * regardless. As an observer it follows the store, so a button comes or goes without the parent's
 * help.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { isAndroid } from "app/platform/flags";
import { BottomNavigationButton } from "app/session/login/BottomNavigationButton";
import { SignUpRow } from "app/session/login/SignUpRow";

/**
 * A flag left out hides its button. LoginScreen passes both, so with pinExists true and
 * isBiometricAllowed false it gets the divider and the PIN button alone.
 */
type LoginNavigationProps = { biometric?: boolean; pin?: boolean; reset: () => void };

/** The other ways in, below the sign-in form. */
export const LoginNavigation = observer(function LoginNavigation({ biometric, pin, reset }: LoginNavigationProps) {
  const { isBiometricAllowed, pinExists } = useStores().stores.authStore;
  // The form is emptied before leaving. LoginScreen fills in a newly registered address only where
  // the field is empty, so text left there would keep it out.
  const signUp = () => {
    reset();
    trackEvent("auth_create_account");
    navigate("RegisterNavigator");
  };
  return (
    <View style={styles.ways}>
      {(isBiometricAllowed || pinExists) && (
        <View style={styles.divider}>
          <View style={styles.line} />
          <Text preset="italic" tx="auth.orSomeOtherWay" />
          <View style={styles.line} />
        </View>
      )}
      <BottomNavigationButton
        hideButton={!biometric || !isBiometricAllowed}
        icon={Icons.FINGERPRINT}
        tx={isAndroid ? "auth.loginWithBiometrics" : "auth.loginWithFaceId"}
        onPress={() => navigate("BiometricLogin")}
      />
      <BottomNavigationButton
        hideButton={!pin || !pinExists}
        icon={Icons.LOCK}
        tx="auth.loginWithYourPin"
        onPress={() => navigate("QuickLogin")}
      />
      <SignUpRow onPress={signUp} />
    </View>
  );
});

const styles = StyleSheet.create({
  ways: { marginTop: spacing.l, gap: spacing.s },
  divider: { flexDirection: "row", alignItems: "center", gap: spacing.xs },
  line: { flex: 1, height: 1, backgroundColor: color.dim },
});
