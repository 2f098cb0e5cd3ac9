import { useEffect, useRef, useState } from "react";
import {
  type FieldValues,
  type SubmitHandler,
  type UseFormHandleSubmit,
  type UseFormProps,
  useForm,
} from "react-hook-form";
import { pauseTyping } from "app/platform/pauseTyping";

const hasEmptyField = (values: object = {}) =>
  Object.values(values).some((value) => value === "" || value === null || value === undefined);

/** What is typed while the answer is on its way would be shown, but isn't sent. */
const withoutTyping =
  <Fields extends FieldValues>(onValid: SubmitHandler<Fields>): SubmitHandler<Fields> =>
  async (...typed) => {
    const answer = onValid(...typed);
    if (!(answer instanceof Promise)) return;
    const goOn = pauseTyping();
    await answer.finally(goOn);
  };

/** A form is sent once at a time, whether by its button or by the keyboard's return key. */
const useSubmitOnce = <Fields extends FieldValues>(
  handleSubmit: UseFormHandleSubmit<Fields>,
): UseFormHandleSubmit<Fields> => {
  const isSubmitting = useRef(false);
  return (onValid, onInvalid) => async (event) => {
    if (isSubmitting.current) return;
    isSubmitting.current = true;
    try {
      await handleSubmit(withoutTyping(onValid), onInvalid)(event);
    } finally {
      isSubmitting.current = false;
    }
  };
};

/** The form of a screen: everything that the form library offers, and whether a field is still empty. */
export const useAppForm = <Fields extends FieldValues>(options: UseFormProps<Fields>) => {
  const form = useForm<Fields>(options);
  const [isEmptyFields, setIsEmptyFields] = useState(() => hasEmptyField(form.getValues()));
  const { subscribe } = form;
  const handleSubmit = useSubmitOnce(form.handleSubmit);
  useEffect(
    () =>
      subscribe({
        formState: { values: true },
        callback: ({ values }) => setIsEmptyFields(hasEmptyField(values)),
      }),
    [subscribe],
  );
  return { ...form, handleSubmit, isEmptyFields };
};
