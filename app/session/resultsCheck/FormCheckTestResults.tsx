import { FormProvider, type UseFormReturn } from "react-hook-form";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { checkTestResultsValidationRules, peselValidationRules } from "app/components/fields/validationRules";
import type { Sample } from "app/session/resultsCheck/checkTestResultsApi";

type FormCheckTestResultsProps = { form: UseFormReturn<Sample>; onSubmit: () => unknown };

const isPeselCorrect = (pesel: string) => peselValidationRules.validate.isCorrectPesel(pesel) === true;

/** What stands on the slip from the collection point. */
export const FormCheckTestResults = ({ form, onSubmit }: FormCheckTestResultsProps) => (
  <FormProvider {...form}>
    <FormRowTwoColumn
      name="pesel"
      labelTx="testResultsDownload.pesel"
      placeholderTx="testResultsDownload.pesel"
      keyboardType="number-pad"
      autoComplete="off"
      maxLength={11}
      iconMode="correctFail"
      correctRuleFunction={isPeselCorrect}
      submitBehavior="submit"
      rules={peselValidationRules}
      onSubmitEditing={() => form.setFocus("sampleNo")}
    />
    <FormRowTwoColumn
      name="sampleNo"
      labelTx="testResultsDownload.sampleNo"
      placeholderTx="testResultsDownload.sampleNo"
      keyboardType="number-pad"
      autoComplete="off"
      returnKeyType="done"
      rules={checkTestResultsValidationRules}
      onSubmitEditing={onSubmit}
    />
  </FormProvider>
);
