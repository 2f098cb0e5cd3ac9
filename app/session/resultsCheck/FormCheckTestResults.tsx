import { FormProvider, type UseFormReturn } from "react-hook-form";
import { FormRowTwoColumn } from "app/components/fields/FormRowTwoColumn";
import { PeselRow } from "app/components/fields/PeselRow";
import { checkTestResultsValidationRules, peselValidationRules } from "app/components/fields/validationRules";
import type { Sample } from "app/session/resultsCheck/checkTestResultsApi";

type FormCheckTestResultsProps = { form: UseFormReturn<Sample>; onSubmit: () => unknown };

/** What stands on the slip from the collection point. */
export const FormCheckTestResults = ({ form, onSubmit }: FormCheckTestResultsProps) => (
  <FormProvider {...form}>
    <PeselRow
      labelTx="testResultsDownload.pesel"
      placeholderTx="testResultsDownload.pesel"
      rules={peselValidationRules}
      next="sampleNo"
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
