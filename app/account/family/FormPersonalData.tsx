import { FormProvider, type UseFormReturn } from "react-hook-form";
import { NameRows } from "app/components/fields/NameRows";
import { PeselRow } from "app/components/fields/PeselRow";
import { peselAndAdultValidationRules } from "app/components/fields/validationRules";
import type { SubAccountDraft } from "app/core/entities/account";

export type PersonalFields = Pick<SubAccountDraft, "firstName" | "lastName" | "pesel">;

type FormPersonalDataProps = {
  personalForm: UseFormReturn<PersonalFields>;
  /** What the keyboard's last return key does. */
  onSubmit: () => unknown;
};

/** Who a child is. */
export const FormPersonalData = ({ personalForm, onSubmit }: FormPersonalDataProps) => (
  <FormProvider {...personalForm}>
    <NameRows next="pesel" />
    <PeselRow returnKeyType="done" rules={peselAndAdultValidationRules} onSubmitEditing={() => onSubmit()} />
  </FormProvider>
);
