/*
 * Draws the address and password fields of the sign-in form. Both take their props from one
 * binder, which reads the text and its mistake from the form object handed in, so the observer
 * redraws them when either changes. What is typed goes back through form.write. The refs belong to
 * the caller, which can so move the focus to a field that has to be mended.
 */
import { observer } from "mobx-react-lite";
import type { RefObject } from "react";
import type { TextInputInstance, TextInputProps } from "react-native";
import { TextField } from "app/components/fields/TextField";
import { useStores } from "app/core/useStores";
import type { LoginField, LoginForm } from "app/session/login/LoginForm";

/**
 * The keys come from the rules in LoginForm, so a field added there needs a ref here before the
 * code compiles.
 */
export type LoginInputs = Record<LoginField, RefObject<TextInputInstance | null>>;

type FormEmailPasswordProps = { form: LoginForm; inputs: LoginInputs; onSubmit: () => void };

/** Several patients often share a device, so nobody's data is offered to the next. */
const withoutAutofill: TextInputProps = {
  autoComplete: "off",
  importantForAutofill: "no",
  textContentType: "none",
  autoCapitalize: "none",
  autoCorrect: false,
};

export const FormEmailPassword = observer(function FormEmailPassword({
  form,
  inputs,
  onSubmit,
}: FormEmailPasswordProps) {
  const { wayIn } = useStores().stores.authStore;
  // Status and helper hang on the same answer, so a field marked as wrong also says why.
  const bind = (field: LoginField) => {
    const mistake = form.getMistake(field);
    return {
      ...withoutAutofill,
      ref: inputs[field],
      value: form[field],
      isRequired: true,
      status: mistake ? ("error" as const) : undefined,
      helper: mistake,
      onChangeText: (text: string) => {
        form.write(field, text);
        // Nobody is let in by an address that they have corrected since.
        wayIn.giveUp();
      },
    };
  };
  return (
    <>
      <TextField
        {...bind("login")}
        placeholderTx="auth.EmailAddress"
        keyboardType="email-address"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => inputs.password.current?.focus()}
      />
      <TextField
        {...bind("password")}
        placeholderTx="auth.enterPassword"
        isSecure
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </>
  );
});
