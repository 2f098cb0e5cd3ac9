import { useEffect, useState } from "react";
import { type FieldValues, type UseFormProps, useForm } from "react-hook-form";

const hasEmptyField = (values: object = {}) =>
  Object.values(values).some((value) => value === "" || value === null || value === undefined);

/** The form of a screen: everything that the form library offers, and whether a field is still empty. */
export const useAppForm = <Fields extends FieldValues>(options: UseFormProps<Fields>) => {
  const form = useForm<Fields>(options);
  const [isEmptyFields, setIsEmptyFields] = useState(() => hasEmptyField(form.getValues()));
  const { subscribe } = form;
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ values }) => setIsEmptyFields(hasEmptyField(values)),
      }),
    [subscribe],
  );
  return { ...form, isEmptyFields };
};
