import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { AuthorizedPersonData } from "app/account/persons/authorizedPersonApi";
import { FormButton } from "app/components/buttons/FormButton";
import { Checkbox } from "app/components/choices/Checkbox";
import { ListDropdown } from "app/components/choices/ListDropdown";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import {
  firstNameValidationRules,
  lastNameValidationRules,
  local1ValidationRules,
  peselAndRequireAdultValidationRules,
  phoneValidationRules,
} from "app/components/fields/validationRules";
import { HeaderSection } from "app/components/screen/HeaderSection";
import { Page } from "app/components/screen/Page";
import { type AuthorizedPerson, AuthorizedPersonDocumentType } from "app/core/entities/account";
import { formatPhoneNumber } from "app/core/helpers/texts";
import { useAppForm } from "app/core/helpers/useAppForm";
import { Icons } from "app/core/icons/Icons";
import { goBack, watchLeaving } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

const TEXTS = "settings.settingsAuthorizedPersonEdit";

const { Passport, IdCard, Other } = AuthorizedPersonDocumentType;
const documentTypes = [Passport, IdCard, Other].map((type) => ({
  value: type,
  label: translate(`settings.authorizedPersonsSection.documentPickerOptions.${type}`),
}));

const toFields = ({ firstName = "", lastName = "", phone = "", pesel = "", document }: Partial<AuthorizedPerson>) => ({
  firstName,
  lastName,
  phone: formatPhoneNumber(phone),
  pesel,
  documentType: document?.type ?? Passport,
  documentNumber: document?.id ?? "",
});

type Fields = ReturnType<typeof toFields>;

const toPerson = (fields: Fields, hasNoPesel: boolean): AuthorizedPersonData => ({
  firstName: fields.firstName.trim(),
  lastName: fields.lastName.trim(),
  phone: fields.phone.replaceAll(" ", ""),
  ...(hasNoPesel
    ? { document: { id: fields.documentNumber.trim(), type: fields.documentType } }
    : { pesel: fields.pesel }),
});

/** Adds a person who may see the patient's medical records, or changes or removes one. */
export const SettingsAuthorizedPersonEditScreen = observer(function SettingsAuthorizedPersonEditScreen({
  route,
}: ScreenProps<"SettingsAuthorizedPersonEdit">) {
  const { appStore, authorizedPersonStore, modalStore } = useStores().stores;
  const person = route.params?.authorizedPerson;
  const form = useAppForm<Fields>({ defaultValues: toFields(person ?? {}) });
  const { control, setFocus, setValue } = form;
  const [hasNoPesel, setHasNoPesel] = useState(person !== undefined && !person.pesel);
  const documentType = form.watch("documentType");
  const { isDirty } = form.formState;
  const isBusy = appStore.authorizedPersonLoading;

  const leaveAfter = async (change: Promise<boolean>) => {
    const hasLeft = watchLeaving();
    if ((await change) && !hasLeft()) goBack();
  };
  const save = form.handleSubmit((fields) => {
    const data = toPerson(fields, hasNoPesel);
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
  const onPressNoPesel = (value: boolean) => {
    setHasNoPesel(value);
    setValue("pesel", "", { shouldDirty: true });
    form.clearErrors("pesel");
  };

  return (
    <Page titleTx={person ? `${TEXTS}.editAuthorizedPerson` : `${TEXTS}.addAuthorizedPerson`}>
      <HeaderSection
        icon={Icons.USER}
        titleTx={`${TEXTS}.person`}
        onPressButton={person && (() => !isBusy && askToDelete(person))}
      />
      <View>
        <ControlledTextField
          control={control}
          name="firstName"
          placeholderTx={`${TEXTS}.firstName`}
          rules={firstNameValidationRules}
          autoCapitalize="words"
          autoComplete="off"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus("lastName")}
        />
        <ControlledTextField
          control={control}
          name="lastName"
          placeholderTx={`${TEXTS}.lastName`}
          rules={lastNameValidationRules}
          autoCapitalize="words"
          autoComplete="off"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus("phone")}
        />
        <ControlledTextField
          control={control}
          name="phone"
          placeholderTx={`${TEXTS}.phone`}
          rules={phoneValidationRules}
          controlFieldValue={formatPhoneNumber}
          keyboardType="number-pad"
          autoComplete="off"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => setFocus(hasNoPesel ? "documentNumber" : "pesel")}
        />
        <ControlledTextField
          control={control}
          name="pesel"
          placeholderTx={`${TEXTS}.pesel`}
          rules={hasNoPesel ? undefined : peselAndRequireAdultValidationRules}
          editable={!hasNoPesel}
          keyboardType="number-pad"
          autoComplete="off"
          maxLength={11}
          returnKeyType="done"
        />
        <Checkbox tx={`${TEXTS}.noPesel`} multiline value={hasNoPesel} onToggle={onPressNoPesel} />
      </View>
      {hasNoPesel && (
        <View style={styles.document}>
          <ListDropdown
            list={documentTypes}
            value={documentTypes.find(({ value }) => value === documentType)}
            onChange={({ value }) => setValue("documentType", value, { shouldDirty: true })}
          />
          <ControlledTextField
            control={control}
            name="documentNumber"
            placeholderTx={`${TEXTS}.documentNumber`}
            rules={local1ValidationRules}
            autoComplete="off"
            returnKeyType="done"
          />
        </View>
      )}
      <FormButton isReady={isDirty} tx="common.accept" isLoading={isBusy} onPress={() => save()} />
    </Page>
  );
});

const styles = StyleSheet.create({ document: { gap: spacing.s } });
