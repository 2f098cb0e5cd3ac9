import { type FieldValues, FormProvider, type UseFormReturn } from "react-hook-form";
import { FormRowTwoColumn, type FormRowTwoColumnProps } from "app/components/FormRowTwoColumn";
import { emailValidationRules } from "app/components/validationRules";

type FormEmailProps<Fields extends FieldValues> = {
  /** Holds the field `email`. */
  form: UseFormReturn<Fields>;
  /** What the keyboard's return key does besides closing the keyboard. */
  onSubmit?: () => unknown;
};

export const EmailRow = (props: Partial<FormRowTwoColumnProps>) => (
  <FormRowTwoColumn
    name="email"
    labelTx="auth.email"
    placeholderTx="auth.EmailAddress"
    keyboardType="email-address"
    autoComplete="email"
    autoCorrect={false}
    rules={emailValidationRules}
    {...props}
  />
);

export const FormEmail = <Fields extends FieldValues>({ form, onSubmit }: FormEmailProps<Fields>) => (
  <FormProvider {...form}>
    <EmailRow returnKeyType="done" onSubmitEditing={onSubmit && (() => onSubmit())} />
  </FormProvider>
);
