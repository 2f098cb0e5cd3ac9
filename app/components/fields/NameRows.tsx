import { useFormContext } from "react-hook-form";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { firstNameValidationRules, lastNameValidationRules } from "app/components/fields/validationRules";

type NameRowsProps = {
  /** Whether the keyboard may offer the names of the phone's owner. */
  isOwnName?: boolean;
  /** The field that follows. */
  next: string;
};

/** The fields `firstName` and `lastName` of the surrounding form. */
export const NameRows = ({ isOwnName = false, next }: NameRowsProps) => {
  const { setFocus } = useFormContext();
  return (
    <>
      <FormRowTwoColumn
        name="firstName"
        labelTx="auth.firstName"
        placeholderTx="auth.firstName"
        autoCapitalize="words"
        autoComplete={isOwnName ? "given-name" : "off"}
        submitBehavior="submit"
        rules={firstNameValidationRules}
        onSubmitEditing={() => setFocus("lastName")}
      />
      <FormRowTwoColumn
        name="lastName"
        labelTx="auth.lastName"
        placeholderTx="auth.lastName"
        autoCapitalize="words"
        autoComplete={isOwnName ? "family-name" : "off"}
        submitBehavior="submit"
        rules={lastNameValidationRules}
        onSubmitEditing={() => setFocus(next)}
      />
    </>
  );
};
