import { observer } from "mobx-react-lite";
import { Button } from "app/components/buttons/Button";
import { FormEmail } from "app/components/fields/FormEmail";
import { Page } from "app/components/screen/Page";
import { useAppForm } from "app/core/helpers/useAppForm";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";

/** Changes the address that the patient signs in with. */
export const UpdateEmailScreen = observer(function UpdateEmailScreen({ navigation }: ScreenProps<"UpdateEmail">) {
  const { profile, user } = useStores().stores.authStore;
  const form = useAppForm({ defaultValues: { email: user?.email ?? "" } });
  // Keyboards put a blank behind what they complete.
  const save = form.handleSubmit(async ({ email }) => {
    if (await profile.updateUser({ email: email.trim() })) navigation.goBack();
  });
  return (
    <Page titleTx="settings.enterEmail">
      <FormEmail form={form} onSubmit={save} />
      <Button preset="secondary" tx="common.save" onPress={() => save()} />
    </Page>
  );
});
