import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { Button } from "app/components/buttons/Button";
import { PinCodeField } from "app/components/fields/PinCodeField";
import { PIN_LENGTH } from "app/core/constants";
import { useStores } from "app/core/useStores";

class FormNewPinLocalStore {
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

  setNewPin(value: string) {
    this.newPin = value;
  }

  setConfirmPin(value: string) {
    this.confirmPin = value;
  }
}

/** Asks twice for a PIN, and keeps it once both are the same. */
export const FormNewPin = observer(function FormNewPin({ onDone }: { onDone: () => void }) {
  const { authStore, modalStore } = useStores().stores;
  const [local] = useState(() => new FormNewPinLocalStore());
  const { areComplete, newPin, confirmPin } = local;
  const save = async () => {
    if (newPin !== confirmPin) modalStore.openSimpleInfoModal("settings.pinMismatchError");
    else if (await authStore.shortcuts.savePin(newPin)) {
      await modalStore.showNotice({ tx: "auth.setPINDone" });
      onDone();
    } else modalStore.handleErrorMessage();
  };
  return (
    <>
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
    </>
  );
});
