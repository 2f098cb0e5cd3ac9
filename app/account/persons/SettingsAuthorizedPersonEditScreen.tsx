import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FormAuthorizedPerson } from "app/account/persons/FormAuthorizedPerson";
import { toPersonData, toPersonFields } from "app/account/persons/personFields";
import { FormButton } from "app/components/buttons/FormButton";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { Page } from "app/components/screen/Page";
import type { AuthorizedPerson } from "app/core/entities/account";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

const TEXTS = "settings.settingsAuthorizedPersonEdit";

/** Adds a person who may see the patient's medical records, or changes or removes one. */
export const SettingsAuthorizedPersonEditScreen = observer(function SettingsAuthorizedPersonEditScreen({
  navigation,
  route,
}: ScreenProps<"SettingsAuthorizedPersonEdit">) {
  const { appStore, authorizedPersonStore, modalStore } = useStores().stores;
  const person = route.params?.authorizedPerson;
  const form = useAppForm({ defaultValues: toPersonFields(person) });
  const [hasNoPesel, setHasNoPesel] = useState(person !== undefined && !person.pesel);
  const { isDirty } = form.formState;
  const isBusy = appStore.authorizedPersonLoading;

  const leaveAfter = async (change: Promise<boolean>) => {
    if (await change) navigation.goBack();
  };
  const save = form.handleSubmit((fields) => {
    const data = toPersonData(fields, hasNoPesel);
    return leaveAfter(
      person
        ? authorizedPersonStore.updateAuthorizedPerson(person.id, data)
        : authorizedPersonStore.saveAuthorizedPerson(data),
    );
  });
  const askToDelete = ({ id }: AuthorizedPerson) =>
    modalStore.openAlert({
      onlyTitle: true,
      title: translate(`${TEXTS}.confirmDeleteMessage`),
      buttons: [
        {
          title: translate("common.delete"),
          onPress: () => modalStore.hideThen(() => leaveAfter(authorizedPersonStore.deleteAuthorizedPerson(id))),
        },
        { title: translate("common.cancel"), preset: "border" },
      ],
    });
  const toggleNoPesel = (value: boolean) => {
    setHasNoPesel(value);
    form.setValue("pesel", "", { shouldDirty: true });
    form.clearErrors("pesel");
  };

  return (
    <Page
      endMatters
      titleTx={person ? `${TEXTS}.editAuthorizedPerson` : `${TEXTS}.addAuthorizedPerson`}
      isSending={isBusy}
    >
      <HeaderSection
        icon={Icons.USER}
        titleTx={`${TEXTS}.person`}
        onPressButton={person && (() => askToDelete(person))}
      />
      <FormAuthorizedPerson
        form={form}
        hasNoPesel={hasNoPesel}
        onToggleNoPesel={toggleNoPesel}
        onSubmit={() => isDirty && save()}
      />
      <FormButton isReady={isDirty} tx="common.accept" isLoading={isBusy} onPress={() => save()} />
    </Page>
  );
});
