/*
 * Signs somebody in by PIN with no button to confirm: each change of the field goes to changePin,
 * which starts the check once the PIN is full. The local store holds the digits, whether they were
 * found wrong and whether a check is running, and the field and the message are drawn from it. A
 * wrong PIN stays in view with its message until the next change.
 */
import { useIsFocused } from "@react-navigation/native";
import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { PinCodeField } from "app/components/fields/PinCodeField";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { PIN_LENGTH } from "app/core/constants";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { AuthLogo } from "app/session/AuthLogo";
import { AuthScreen } from "app/session/AuthScreen";
import { OtherWaysIn } from "app/session/login/OtherWaysIn";
import { SecureLogoutModalWrapper } from "app/session/login/SecureLogoutModalWrapper";

/**
 * While isWrongPIN is false the PIN is merely not known to be wrong: it may be unfinished, under
 * check, or unchecked for want of a connection.
 */
class QuickLoginScreenLocalStore {
  pin = "";
  isWrongPIN = false;
  isChecking = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setPin(value: string) {
    this.pin = value;
  }

  setIsWrongPin(value: boolean) {
    this.isWrongPIN = value;
  }

  setIsChecking(value: boolean) {
    this.isChecking = value;
  }
}

export const QuickLoginScreen = observer(function QuickLoginScreen() {
  const { authStore } = useStores().stores;
  const [local] = useState(() => new QuickLoginScreenLocalStore());
  const isShown = useIsFocused();

  const changePin = async (pin: string) => {
    // A value the field merely repeats must not wipe the message or start a second check. Typing
    // during a check is dropped, so the digits shown stay those that were sent.
    if (pin === local.pin || local.isChecking) return;
    local.setPin(pin);
    local.setIsWrongPin(false);
    // With a PIN of four digits, "258" is only kept, while "2580" goes on to the check.
    if (pin.length !== PIN_LENGTH) return;
    local.setIsChecking(true);
    // The last callback writes isWrongPIN. It has to be called before the promise settles, because
    // the flag is read right after to decide whether the digits stay.
    await authStore.signIn.loginByPin(pin, () => trackEvent("auth_login_by_pin"), local.setIsWrongPin);
    local.setIsChecking(false);
    // Without a connection the right PIN opens nothing. It can be typed again as soon as there is one.
    if (!local.isWrongPIN) local.setPin("");
  };
  const forgetPin = () => {
    // Noted before leaving, so that the sign-in by password can lead on to setting a new PIN.
    authStore.setForgotPIN(true);
    navigate("Login");
  };
  useEffect(() => {
    if (isShown) return;
    // Who comes back starts anew.
    local.setPin("");
    // isChecking is not touched: a check still under way lowers it when it ends, and until then
    // changePin has to go on refusing digits.
    local.setIsWrongPin(false);
  }, [isShown, local]);

  // The field gets the focus only while this screen is in front and no notice of an ended session
  // is waiting.
  return (
    <SecureLogoutModalWrapper>
      <AuthScreen isCentered style={styles.content} testID="QuickLoginScreen">
        <AuthLogo />
        <PinCodeField
          labelTx="auth.enterPin"
          value={local.pin}
          setValue={changePin}
          withMask={false}
          withBlurOnFulfill={false}
          withFocus={isShown && !authStore.shouldSecurelyLogOut}
          typesOver={local.isWrongPIN}
        />
        <View style={styles.message}>
          <Announcement
            preset="error"
            text={local.isWrongPIN ? translate("auth.wrongPin") : ""}
            style={styles.centred}
          />
        </View>
        <Text preset="linkSmallColored" tx="auth.forgotPin" style={styles.forgotPin} onPress={forgetPin} />
        <OtherWaysIn>
          {authStore.isBiometricAllowed && <Button tx="auth.loginByBio" onPress={() => navigate("BiometricLogin")} />}
        </OtherWaysIn>
      </AuthScreen>
    </SecureLogoutModalWrapper>
  );
});

const styles = StyleSheet.create({
  content: { gap: spacing.xs },
  // Kept free, so that nothing moves when the message comes.
  message: { minHeight: 38, justifyContent: "center", marginTop: spacing.xs },
  centred: { textAlign: "center" },
  forgotPin: { alignSelf: "center", paddingVertical: spacing.xxs, marginTop: -spacing.xxs, marginBottom: spacing.s },
});
