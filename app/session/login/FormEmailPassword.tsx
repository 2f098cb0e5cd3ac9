import type { Control, UseFormSetFocus } from "react-hook-form";
import type { TextInputProps } from "react-native";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { currentPasswordValidationRules, emailValidationRules } from "app/components/fields/validationRules";

export type LoginFields = { login: string; password: string };

type FormEmailPasswordProps = {
  control: Control<LoginFields>;
  setFocus: UseFormSetFocus<LoginFields>;
  onSubmit: () => void;
};

/** Several patients often share a device, so nobody's data is offered to the next. */
const withoutAutofill: TextInputProps = {
  autoComplete: "off",
  importantForAutofill: "no",
  textContentType: "none",
  autoCapitalize: "none",
  autoCorrect: false,
};

export const FormEmailPassword = ({ control, setFocus, onSubmit }: FormEmailPasswordProps) => (
  <>
    <ControlledTextField
      {...withoutAutofill}
      control={control}
      name="login"
      placeholderTx="auth.EmailAddress"
      keyboardType="email-address"
      returnKeyType="next"
      submitBehavior="submit"
      rules={emailValidationRules}
      onSubmitEditing={() => setFocus("password")}
    />
    <ControlledTextField
      {...withoutAutofill}
      control={control}
      name="password"
      placeholderTx="auth.enterPassword"
      isSecure
      returnKeyType="done"
      rules={currentPasswordValidationRules}
      onSubmitEditing={onSubmit}
    />
  </>
);
