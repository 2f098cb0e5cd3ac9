import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormNewPassword } from "app/components/fields/FormNewPassword";
import { SimpleModal } from "app/components/modals/SimpleModal";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { RegistrationStep } from "app/session/registration/RegistrationStep";
import { useCorrections } from "app/session/useCorrections";
import { useNewPasswordForm } from "app/session/useNewPasswordForm";

class RegisterSetPasswordScreenLocalStore {
  showModal = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setShowModal(value: boolean) {
    this.showModal = value;
  }
}

export const RegisterSetPasswordScreen = observer(function RegisterSetPasswordScreen({
  navigation,
}: ScreenProps<"RegisterSetPassword">) {
  const { authStore } = useStores().stores;
  const [local] = useState(() => new RegisterSetPasswordScreenLocalStore());
  const { form, submit } = useNewPasswordForm(async ({ password }) => {
    authStore.setUser({ password });
    local.setShowModal(true);
    const isAwaited = await authStore.registration.loadConsents();
    local.setShowModal(false);
    if (!isAwaited) return;
    form.reset();
    navigation.navigate("RegisterTerms");
  });
  useCorrections(form);
  return (
    <RegistrationStep step={3} titleTx="auth.setPassword" testID="RegisterSetPasswordScreen">
      <FormNewPassword form={form} onSubmit={submit} />
      <Button tx="auth.setPassword" style={styles.button} onPress={submit} />
      <SimpleModal show={local.showModal} tx="auth.setPasswordDone" />
    </RegistrationStep>
  );
});

const styles = StyleSheet.create({ button: { marginTop: spacing.s } });
