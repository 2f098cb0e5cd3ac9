import type { FieldErrors } from "react-hook-form";
import { useAppForm } from "app/core/helpers/useAppForm";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

export type NewPasswordFields = { email: string; password: string; repeatPassword: string };

/** The form of a new password, whose checklist needs every broken rule at every change. */
export const useNewPasswordForm = (onSubmit: (fields: NewPasswordFields) => unknown) => {
  const { modalStore } = useStores().stores;
  const form = useAppForm<NewPasswordFields>({
    mode: "onChange",
    criteriaMode: "all",
    defaultValues: { email: "", password: "", repeatPassword: "" },
  });
  const explain = ({ email, password }: FieldErrors<NewPasswordFields>) =>
    modalStore.handleErrorMessage(
      password ? translate("auth.passwordNotSecure") : (email?.message ?? translate("error.passwordNotMatched")),
    );
  const submit = form.handleSubmit(onSubmit, explain);
  return { form, submit: () => submit() };
};
