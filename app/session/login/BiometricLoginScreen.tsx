/*
 * Starts a biometric sign-in when the screen gains focus, unless the person has just signed out,
 * and again when the sensor area is pressed. Both paths call createSignature, which runs the
 * prompt, presents the stored token and has failures shown through the modal store, so the screen
 * handles no result. A PIN button joins the other ways in while pinExists is true.
 */
import { useFocusEffect } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { isAndroid } from "app/platform/flags";
import { AuthScreen } from "app/session/AuthScreen";
import { OtherWaysIn } from "app/session/login/OtherWaysIn";
import { SecureLogoutModalWrapper } from "app/session/login/SecureLogoutModalWrapper";

export const BiometricLoginScreen = observer(function BiometricLoginScreen() {
  const { authStore } = useStores().stores;

  // useCallback keeps the function the same between renders; a new one each time would make
  // useFocusEffect run again and reopen the prompt. The sign-out flag is read inside the effect,
  // so a change to it doesn't start a prompt by itself while the screen stays in focus.
  useFocusEffect(
    useCallback(() => {
      // Who has just signed out doesn't want to be asked back in at once.
      if (!authStore.userInitiatedLogout) authStore.signIn.createSignature();
    }, [authStore]),
  );

  return (
    <SecureLogoutModalWrapper>
      <AuthScreen isCentered testID="BiometricLoginScreen">
        <Heading level={1} preset="header" tx="auth.signIn_2" />
        <Touchable style={styles.sensor} onPress={() => authStore.signIn.createSignature()}>
          <Icon
            icon={isAndroid ? Icons.BIOMETRIC : Icons.FACE_ID}
            size={isAndroid ? 224 : undefined}
            style={styles.icon}
          />
          <Text preset="regular" tx={isAndroid ? "auth.loginWithBiometrics" : "auth.faceId"} style={styles.centred} />
        </Touchable>
        <OtherWaysIn>
          {authStore.pinExists && <Button tx="auth.loginByPIN" onPress={() => navigate("QuickLogin")} />}
        </OtherWaysIn>
      </AuthScreen>
    </SecureLogoutModalWrapper>
  );
});

const styles = StyleSheet.create({
  sensor: { alignItems: "center", gap: spacing.s, marginVertical: spacing.xl },
  icon: { tintColor: color.primary },
  centred: { textAlign: "center" },
});
