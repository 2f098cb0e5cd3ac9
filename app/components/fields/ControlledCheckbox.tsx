import { type FieldPath, type FieldValues, type UseControllerProps, useController } from "react-hook-form";
import { Checkbox, type CheckboxProps } from "app/components/choices/Checkbox";
import { useShownFault } from "app/components/fields/useShownFault";

export type ControlledCheckboxProps<Fields extends FieldValues> = Omit<
  CheckboxProps,
  "value" | "onToggle" | "isRequired" | "isError"
> &
  Pick<UseControllerProps<Fields, FieldPath<Fields>>, "control" | "name" | "rules"> & {
    /** What the form keeps for the new state. */
    controlFieldValue?: (value: boolean) => unknown;
  };

/** A box of a form; one that has to be ticked shows it by its colour alone. */
export const ControlledCheckbox = <Fields extends FieldValues>({
  control,
  name,
  rules,
  controlFieldValue = (value) => value,
  ...checkbox
}: ControlledCheckboxProps<Fields>) => {
  const { field, fieldState } = useController({ control, name, rules });
  const box = useShownFault(field.ref);
  return (
    <Checkbox
      {...checkbox}
      ref={box}
      value={Boolean(field.value)}
      isRequired={Boolean(rules?.required)}
      isError={Boolean(fieldState.error)}
      onToggle={(value) => field.onChange(controlFieldValue(value))}
    />
  );
};
