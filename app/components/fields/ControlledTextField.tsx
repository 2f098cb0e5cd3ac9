import { useEffect } from "react";
import { type FieldPath, type FieldValues, type UseControllerProps, useController } from "react-hook-form";
import { TextField, type TextFieldProps } from "app/components/fields/TextField";
import { useInputRef } from "app/components/fields/useInputRef";

type ControlledTextFieldProps<Fields extends FieldValues> = Omit<TextFieldProps, "value"> &
  Pick<UseControllerProps<Fields, FieldPath<Fields>>, "control" | "name" | "rules"> & {
    /** What the form keeps for the typed text. */
    controlFieldValue?: (text: string) => unknown;
    showError?: boolean;
  };

/** Lets a screen finish its entrance before the keyboard comes. */
const FOCUS_DELAY = 300;

/** A text field of a form: shows the field's value and, under it, which rule the value breaks. */
export const ControlledTextField = <Fields extends FieldValues>({
  ref,
  control,
  name,
  rules,
  controlFieldValue = (text) => text,
  showError = true,
  autoFocus = false,
  status,
  helper,
  onChangeText,
  onBlur,
  ...rest
}: ControlledTextFieldProps<Fields>) => {
  const { field, fieldState } = useController({ control, name, rules });
  const { error } = fieldState;
  const input = useInputRef(ref, field.ref);

  useEffect(() => {
    if (!autoFocus) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, [autoFocus, input]);

  return (
    <TextField
      {...rest}
      ref={input}
      value={field.value ?? ""}
      status={error ? "error" : status}
      isRequired={Boolean(rules?.required)}
      helper={helper || (showError ? error?.message : undefined)}
      onChangeText={(text) => {
        field.onChange(controlFieldValue(text));
        onChangeText?.(text);
      }}
      onBlur={(event) => {
        field.onBlur();
        onBlur?.(event);
      }}
    />
  );
};
