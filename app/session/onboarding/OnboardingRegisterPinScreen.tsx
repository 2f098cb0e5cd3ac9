import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { PinCodeField } from "app/components/fields/PinCodeField";
import { SimpleModal } from "app/components/modals/SimpleModal";
import { trackEvent } from "app/core/analytics";
import { MODAL_DELAY, PIN_LENGTH } from "app/core/constants";
import { delay } from "app/core/helpers/timing";
import { goBack, navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { AuthHeaderWithBack } from "app/session/AuthHeaderWithBack";
import { AuthScreen } from "app/session/AuthScreen";

class OnboardingRegisterPinScreenLocalStore {
  showModal = false;
  newPin = "";
  confirmPin = "";

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get canFocusConfirmPin() {
    return this.newPin.length === PIN_LENGTH;
  }

  get areComplete() {
    return this.canFocusConfirmPin && this.confirmPin.length === PIN_LENGTH;
  }

  setShowModal(value: boolean) {
    this.showModal = value;
  }

  setNewPin(value: string) {
    this.newPin = value;
  }

  setConfirmPin(value: string) {
    this.confirmPin = value;
  }
}

export const OnboardingRegisterPinScreen = observer(function OnboardingRegisterPinScreen() {
  const { authStore, modalStore } = useStores().stores;
  const [local] = useState(() => new OnboardingRegisterPinScreenLocalStore());
  const { areComplete, newPin, confirmPin } = local;

  const celebrate = async () => {
    local.setShowModal(true);
    await delay(MODAL_DELAY);
    trackEvent("auth_set_pin_onboarding");
    navigate("OnboardingWelcomeBiometric");
    local.setShowModal(false);
  };
  const save = () => {
    if (newPin === confirmPin)
      return authStore.shortcuts.savePin(newPin, celebrate, () => modalStore.handleErrorMessage());
    modalStore.openSimpleInfoModal("settings.pinMismatchError");
    return undefined;
  };

  return (
    <AuthScreen style={styles.content} testID="OnboardingRegisterPinScreen">
      <AuthHeaderWithBack onPress={goBack} />
      <PinCodeField
        autoFocus
        labelTx="auth.setNewPin"
        value={newPin}
        setValue={local.setNewPin}
        withBlurOnFulfill={false}
      />
      <PinCodeField
        labelTx="auth.repeatNewPin"
        value={confirmPin}
        setValue={local.setConfirmPin}
        withFocus={local.canFocusConfirmPin}
      />
      <Button
        tx="auth.setPin"
        preset={areComplete ? "primary" : "neutralDisabled"}
        disabled={!areComplete}
        onPress={save}
      />
      <SimpleModal show={local.showModal} tx="auth.setPINDone" />
    </AuthScreen>
  );
});

const styles = StyleSheet.create({ content: { gap: spacing.xl } });
