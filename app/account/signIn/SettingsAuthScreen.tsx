import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ButtonMenu } from "app/components/buttons/ButtonMenu";
import { SwitchRow } from "app/components/choices/SwitchRow";
import { Page } from "app/components/screen/Page";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";
import { isIOS, isWeb } from "app/platform/flags";

/** With what the patient signs in. */
export const SettingsAuthScreen = observer(function SettingsAuthScreen() {
  const { isFull } = useStores().stores.authStore;
  return (
    <Page titleTx="settings.login">
      <View>
        <Heading preset="regularBoldTighter" tx="auth.password" />
        <ButtonMenu showRightIcon tx="settings.changePassword" onPress={() => navigate("SettingsChangePassword")} />
      </View>
      {!isWeb && (
        <>
          <Separator />
          <PinSettings />
          <Separator />
          <BiometricSetting />
        </>
      )}
      {!isFull(true) && (
        <>
          <Separator />
          <View>
            <Heading preset="regularBoldTighter" tx="settings.validateAccountTitle" />
            <ButtonMenu
              showRightIcon
              tx="settings.validateAccount"
              onPress={() => navigate("SettingsAccountValidation")}
            />
          </View>
        </>
      )}
    </Page>
  );
});

const PinSettings = observer(function PinSettings() {
  const { authStore, modalStore } = useStores().stores;
  const { lastLogin, pinExists, shortcuts } = authStore;
  const setPin = () => navigate("SettingsSetPin");

  const togglePinSwitch = async () => {
    if (!pinExists) setPin();
    else if (await shortcuts.removePin()) modalStore.openSimpleInfoModal("alerts.loginByPinDisabled", "common.ok");
    else {
      modalStore.handleErrorMessage();
      // The switch must not say that a PIN is gone which still opens the app.
      shortcuts.checkIfPinExists(lastLogin);
    }
  };
  return (
    <View>
      <SwitchRow titleTx="settings.loginWithPin" value={pinExists} onToggle={togglePinSwitch} />
      <ButtonMenu showRightIcon tx="settings.setPin" onPress={setPin} />
    </View>
  );
});

const BiometricSetting = observer(function BiometricSetting() {
  const { authStore, modalStore } = useStores().stores;
  const { isBiometricAllowed, setIsBiometricAllowed, shortcuts } = authStore;
  const toggleBiometricSwitch = async () => {
    if (isBiometricAllowed) setIsBiometricAllowed(false);
    else if ((await shortcuts.turnOnBiometric()) === "error") modalStore.noBiometricEnrolledModal();
  };
  return (
    <SwitchRow
      titleTx="settings.biometricData"
      descriptionTx={isIOS ? "settings.faceScanLogin" : "settings.biometricLogin"}
      value={isBiometricAllowed}
      onToggle={toggleBiometricSwitch}
    />
  );
});
