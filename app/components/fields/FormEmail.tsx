import { type FieldValues, FormProvider, type UseFormReturn } from "react-hook-form";
import { EmailRow } from "app/components/fields/EmailRow";

type FormEmailProps<Fields extends FieldValues> = {
  /** Holds the field `email`. */
  form: UseFormReturn<Fields>;
  /** What the keyboard's return key does besides closing the keyboard. */
  onSubmit?: () => unknown;
};

export const FormEmail = <Fields extends FieldValues>({ form, onSubmit }: FormEmailProps<Fields>) => (
  <FormProvider {...form}>
    <EmailRow returnKeyType="done" onSubmitEditing={onSubmit && (() => onSubmit())} />
  </FormProvider>
);
