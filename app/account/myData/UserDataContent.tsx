import { useNavigation, usePreventRemove } from "@react-navigation/native";
import { observer } from "mobx-react-lite";
import { useEffect, useState } from "react";
import { toAddressFields, toTerritory } from "app/account/address/addressFields";
import { saveAddress } from "app/account/address/saveAddress";
import { openDiscardChangesAlert, openSaveChangesAlert } from "app/account/askAboutChanges";
import { AddressRows } from "app/account/myData/AddressRows";
import { ContactSection } from "app/account/myData/ContactSection";
import { DataSection } from "app/account/myData/DataSection";
import { PersonalSection } from "app/account/myData/PersonalSection";
import { FormButton } from "app/components/buttons/FormButton";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { FormAddress } from "app/components/fields/FormAddress";
import { TwoColumns } from "app/components/screen/TwoColumns";
import { trackEvent } from "app/core/analytics";
import type { UserRecord } from "app/core/entities/account";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { announce } from "app/platform/announce";
import { askBeforeReload } from "app/platform/page";

const myDataTypes = [
  { label: translate("myData.preview"), value: "preview" },
  { label: translate("myData.edit"), value: "edit" },
] as const;

/** Shows an account's data, and lets the address be changed in place. */
export const UserDataContent = observer(function UserDataContent({ userToEdit }: { userToEdit: UserRecord }) {
  const { appStore, authStore, modalStore } = useStores().stores;
  const [isEditing, setIsEditing] = useState(false);
  const navigation = useNavigation();
  const form = useAppForm({ mode: "onTouched", defaultValues: toAddressFields(userToEdit.territory) });
  const { isDirty } = form.formState;
  const isChanged = isEditing && isDirty;

  const save = async (goOn: () => void) => {
    if (!(await saveAddress(authStore, { ...userToEdit, territory: toTerritory(form.getValues()) }))) return;
    goOn();
    announce(translate("details.addressSaved"));
    trackEvent("settings_edit_save");
  };
  const askToSave = (goOn: () => void) => openSaveChangesAlert(modalStore, () => save(goOn), goOn);

  /** For whoever goes elsewhere without having saved. */
  const askAboutChanges = async (goOn: () => void) => {
    if (await form.trigger()) askToSave(goOn);
    else openDiscardChangesAlert(modalStore, goOn);
  };
  useEffect(() => (isChanged ? askBeforeReload() : undefined), [isChanged]);
  usePreventRemove(isChanged, ({ data }) => {
    // Whoever has just asked to save them isn't asked again.
    if (!appStore.appLoading) askAboutChanges(() => navigation.dispatch(data.action));
  });

  const switchTo = (isOn: boolean) => {
    if (isOn) form.reset(toAddressFields(userToEdit.territory));
    setIsEditing(isOn);
  };
  return (
    <>
      <TwoColumns>
        <SegmentedControl
          values={myDataTypes}
          selectedIndex={Number(isEditing)}
          onChange={({ nativeEvent }) => {
            const isOn = nativeEvent.selectedSegmentIndex === 1;
            if (isOn === isEditing) return;
            if (isChanged) askAboutChanges(() => switchTo(isOn));
            else switchTo(isOn);
          }}
        />
      </TwoColumns>
      <TwoColumns>
        <PersonalSection userToEdit={userToEdit} />
        <ContactSection isEditing={isEditing} userToEdit={userToEdit} />
        <DataSection icon={Icons.HOME} tx="details.homeAddress">
          {isEditing ? <FormAddress form={form} /> : <AddressRows territory={userToEdit.territory} />}
        </DataSection>
      </TwoColumns>
      {isEditing && (
        <FormButton
          isReady={isDirty}
          tx="details.saveDataShort"
          onPress={form.handleSubmit(() => askToSave(() => switchTo(false)))}
        />
      )}
    </>
  );
});
