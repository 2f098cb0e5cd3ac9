import { useId } from "react";
import { type FieldValues, FormProvider, type UseFormReturn, useFormState, useWatch } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { EmailRow } from "app/components/fields/EmailRow";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { PasswordChecklist } from "app/components/fields/PasswordChecklist";
import {
  currentPasswordValidationRules,
  newPasswordValidationRules,
  requiredRuleBasic,
} from "app/components/fields/validationRules";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type NewPasswordFields = { password: string; repeatPassword: string };

type FormNewPasswordProps<Fields extends FieldValues> = {
  /** Holds `password` and `repeatPassword`, and `currentPassword` and `email` where these are shown. */
  form: UseFormReturn<Fields>;
  withCurrentPassword?: boolean;
  withEmail?: boolean;
  /** What the keyboard's return key does in the last field besides closing the keyboard. */
  onSubmit?: () => unknown;
};

export const FormNewPassword = <Fields extends FieldValues>({
  form,
  withCurrentPassword = false,
  withEmail = false,
  onSubmit,
}: FormNewPasswordProps<Fields>) => {
  const { control, getValues, trigger } = form as unknown as UseFormReturn<NewPasswordFields>;
  const password = useWatch({ control, name: "password" });
  const { isDirty } = useFormState({ control });
  const checklistId = useId();

  const isRepeated = (value: string) => value === getValues("password") || translate("error.passwordNotMatched");
  // Otherwise a message would go on about a difference that is gone.
  const judgeRepetition = () => getValues("repeatPassword") && trigger("repeatPassword");

  return (
    <FormProvider {...form}>
      {withCurrentPassword && (
        <FormRowTwoColumn
          name="currentPassword"
          labelTx="settings.currentPassword"
          iconMode="password"
          textContentType="password"
          autoComplete="current-password"
          defaultValue=""
          rules={currentPasswordValidationRules}
          next="password"
        />
      )}
      {withEmail && <EmailRow defaultValue="" next="password" />}
      <FormRowTwoColumn
        name="password"
        labelTx="auth.newPassword"
        iconMode="password"
        textContentType="newPassword"
        autoComplete="new-password"
        defaultValue=""
        rules={newPasswordValidationRules}
        faultsId={checklistId}
        extraOnChange={judgeRepetition}
        next="repeatPassword"
      />
      <View id={checklistId} style={styles.checklist}>
        <PasswordChecklist password={isDirty ? password : ""} />
      </View>
      <FormRowTwoColumn
        name="repeatPassword"
        labelTx="auth.repeatNewPassword"
        iconMode="password"
        // Keeps the phone from offering one more new password here.
        textContentType="oneTimeCode"
        autoComplete="new-password"
        returnKeyType="done"
        defaultValue=""
        rules={{ ...requiredRuleBasic, validate: { isRepeated } }}
        onSubmitEditing={onSubmit && (() => onSubmit())}
      />
    </FormProvider>
  );
};

const styles = StyleSheet.create({ checklist: { marginVertical: spacing.xs } });
