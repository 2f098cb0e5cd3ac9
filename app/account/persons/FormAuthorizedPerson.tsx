import { type UseFormReturn, useWatch } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import type { PersonFields } from "app/account/persons/personFields";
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
import { AuthorizedPersonDocumentType } from "app/core/entities/account";
import { formatPhoneNumber } from "app/core/helpers/texts";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

const TEXTS = "settings.settingsAuthorizedPersonEdit";

const { Passport, IdCard, Other } = AuthorizedPersonDocumentType;
const documentTypes = [Passport, IdCard, Other].map((type) => ({
  value: type,
  label: translate(`settings.authorizedPersonsSection.documentPickerOptions.${type}`),
}));

type FormAuthorizedPersonProps = {
  form: UseFormReturn<PersonFields>;
  /** Then a document says who the person is. */
  hasNoPesel: boolean;
  onToggleNoPesel: (value: boolean) => void;
  onSubmit: () => unknown;
};

export const FormAuthorizedPerson = ({ form, hasNoPesel, onToggleNoPesel, onSubmit }: FormAuthorizedPersonProps) => {
  const { control, setFocus, setValue } = form;
  const documentType = useWatch({ control, name: "documentType" });
  const submitTo = (next: keyof PersonFields) => ({
    returnKeyType: "next" as const,
    submitBehavior: "submit" as const,
    onSubmitEditing: () => setFocus(next),
  });
  return (
    <>
      <View>
        <ControlledTextField
          control={control}
          name="firstName"
          placeholderTx={`${TEXTS}.firstName`}
          rules={firstNameValidationRules}
          autoCapitalize="words"
          autoComplete="off"
          {...submitTo("lastName")}
        />
        <ControlledTextField
          control={control}
          name="lastName"
          placeholderTx={`${TEXTS}.lastName`}
          rules={lastNameValidationRules}
          autoCapitalize="words"
          autoComplete="off"
          {...submitTo("phone")}
        />
        <ControlledTextField
          control={control}
          name="phone"
          placeholderTx={`${TEXTS}.phone`}
          rules={phoneValidationRules}
          controlFieldValue={formatPhoneNumber}
          keyboardType="number-pad"
          autoComplete="off"
          {...submitTo(hasNoPesel ? "documentNumber" : "pesel")}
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
          onSubmitEditing={onSubmit}
        />
        <Checkbox tx={`${TEXTS}.noPesel`} multiline value={hasNoPesel} onToggle={onToggleNoPesel} />
      </View>
      {hasNoPesel && (
        <View style={styles.document}>
          <ListDropdown
            titleTx={`${TEXTS}.documentType`}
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
            onSubmitEditing={onSubmit}
          />
        </View>
      )}
    </>
  );
};

const styles = StyleSheet.create({ document: { gap: spacing.s } });
