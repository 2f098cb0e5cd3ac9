import { observer } from "mobx-react-lite";
import { Page } from "app/components/screen/Page";
import { PhoneEditor } from "app/components/visits/PhoneEditor";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** Changes the number that the centre calls. */
export const UpdatePhoneNumberScreen = observer(function UpdatePhoneNumberScreen({
  navigation,
}: ScreenProps<"UpdatePhoneNumber">) {
  const { authStore, modalStore } = useStores().stores;
  const { profile, user } = authStore;
  const save = async (phone: string) => {
    if (!(await profile.updateUser({ phone }))) return;
    await modalStore.showNotice({ tx: "settings.setPhoneNumberSuccess" });
    navigation.goBack();
  };
  return (
    <Page titleTx="settings.enterPhoneNumber">
      <PhoneEditor phone={user?.phone ?? ""} labelTx="auth.phoneNumber" buttonPreset="secondary" onSave={save} />
    </Page>
  );
});
