import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { firstNameValidationRules, lastNameValidationRules } from "app/components/fields/validationRules";

type NameRowsProps = {
  /** Whether the keyboard may offer the names of the phone's owner. */
  isOwnName?: boolean;
  /** The field that follows. */
  next: string;
};

/** The fields `firstName` and `lastName` of the surrounding form. */
export const NameRows = ({ isOwnName = false, next }: NameRowsProps) => (
  <>
    <FormRowTwoColumn
      name="firstName"
      labelTx="auth.firstName"
      placeholderTx="auth.firstName"
      autoCapitalize="words"
      autoComplete={isOwnName ? "given-name" : "off"}
      rules={firstNameValidationRules}
      next="lastName"
    />
    <FormRowTwoColumn
      name="lastName"
      labelTx="auth.lastName"
      placeholderTx="auth.lastName"
      autoCapitalize="words"
      autoComplete={isOwnName ? "family-name" : "off"}
      rules={lastNameValidationRules}
      next={next}
    />
  </>
);
