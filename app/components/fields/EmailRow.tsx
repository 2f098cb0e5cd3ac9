import { FormRowTwoColumn, type FormRowTwoColumnProps } from "app/components/fields/FormRowTwoColumn";
import { emailValidationRules } from "app/components/fields/validationRules";

/** The field `email` of the surrounding form. */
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
