import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormNewPassword } from "app/components/fields/FormNewPassword";
import { Page } from "app/components/screen/Page";
import { Announcement } from "app/components/texts/Announcement";
import { useAppForm } from "app/core/helpers/useAppForm";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

class NewPasswordLocalStore {
  isSamePasswordError = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setSamePasswordError(value: boolean) {
    this.isSamePasswordError = value;
  }
}

export const SettingsChangePasswordScreen = observer(function SettingsChangePasswordScreen({
  navigation,
}: ScreenProps<"SettingsChangePassword">) {
  const { authStore, modalStore } = useStores().stores;
  const [local] = useState(() => new NewPasswordLocalStore());
  const form = useAppForm({
    mode: "onChange",
    criteriaMode: "all",
    defaultValues: { currentPassword: "", password: "", repeatPassword: "" },
  });

  const send = form.handleSubmit(async ({ currentPassword, password }) => {
    const isSame = currentPassword === password;
    local.setSamePasswordError(isSame);
    if (isSame) return;
    const { kind } = await authStore.passwords.changePassword(currentPassword, password);
    if (kind === "unknown") {
      modalStore.openFailureModal(translate("settings.passwordUnconfirmed"));
      return;
    }
    form.reset();
    if (kind === "refused") {
      modalStore.handleErrorMessage(translate("error.checkIfPasswordIsCorrect"));
      return;
    }
    await modalStore.showNotice({ tx: "auth.setPasswordDone" });
    navigation.goBack();
  });
  const submit = () => send();

  return (
    <Page endMatters titleTx="settings.setNewPassword">
      <View>
        <FormNewPassword withCurrentPassword form={form} onSubmit={submit} />
      </View>
      {local.isSamePasswordError && <Announcement isAlert preset="error" tx="error.samePassword" />}
      <Button tx="auth.setPassword" onPress={submit} />
    </Page>
  );
});
