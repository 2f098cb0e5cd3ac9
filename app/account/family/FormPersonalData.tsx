import { FormProvider, type UseFormReturn } from "react-hook-form";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import {
  firstNameValidationRules,
  lastNameValidationRules,
  peselAndAdultValidationRules,
} from "app/components/fields/validationRules";
import type { SubAccountDraft } from "app/core/entities/account";

export type PersonalFields = Pick<SubAccountDraft, "firstName" | "lastName" | "pesel">;

type FormPersonalDataProps = {
  personalForm: UseFormReturn<PersonalFields>;
  /** What the keyboard's last return key does. */
  onSubmit: () => unknown;
};

const isPeselAccepted = (pesel: string) =>
  Object.values(peselAndAdultValidationRules.validate).every((rule) => rule(pesel) === true);

/** Who a child is. */
export const FormPersonalData = ({ personalForm, onSubmit }: FormPersonalDataProps) => (
  <FormProvider {...personalForm}>
    <FormRowTwoColumn
      name="firstName"
      labelTx="auth.firstName"
      placeholderTx="auth.firstName"
      autoCapitalize="words"
      autoComplete="off"
      submitBehavior="submit"
      rules={firstNameValidationRules}
      onSubmitEditing={() => personalForm.setFocus("lastName")}
    />
    <FormRowTwoColumn
      name="lastName"
      labelTx="auth.lastName"
      placeholderTx="auth.lastName"
      autoCapitalize="words"
      autoComplete="off"
      submitBehavior="submit"
      rules={lastNameValidationRules}
      onSubmitEditing={() => personalForm.setFocus("pesel")}
    />
    <FormRowTwoColumn
      name="pesel"
      labelTx="auth.pesel"
      placeholderTx="auth.pesel"
      keyboardType="number-pad"
      autoComplete="off"
      maxLength={11}
      returnKeyType="done"
      iconMode="correctFail"
      correctRuleFunction={isPeselAccepted}
      rules={peselAndAdultValidationRules}
      onSubmitEditing={() => onSubmit()}
    />
  </FormProvider>
);
