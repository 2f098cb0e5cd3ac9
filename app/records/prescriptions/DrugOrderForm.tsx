import { observer } from "mobx-react-lite";
import { useState } from "react";
import { FormProvider } from "react-hook-form";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { getMinTextLengthValidationRules } from "app/components/fields/validationRules";
import { MAX_TEXT_LENGTH_LONG } from "app/core/constants";
import type { RecentDrugRecord } from "app/core/entities/prescription";
import { useAppForm } from "app/core/helpers/useAppForm";
import { navigate } from "app/core/navigation/navigationService";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { DrugOrderApprovals, noApprovals } from "app/records/prescriptions/DrugOrderApprovals";
import { DrugOrderLocalStore } from "app/records/prescriptions/DrugOrderLocalStore";
import { DrugSelector } from "app/records/prescriptions/DrugSelector";

const commentRules = {
  ...getMinTextLengthValidationRules(),
  maxLength: {
    value: MAX_TEXT_LENGTH_LONG,
    message: `${translate("error.max")} ${MAX_TEXT_LENGTH_LONG} ${translate("error.chars")}`,
  },
};

type DrugOrderFormProps = { userId: number; recentDrugs: RecentDrugRecord[] };

/** What one person orders. */
export const DrugOrderForm = observer(function DrugOrderForm({ userId, recentDrugs }: DrugOrderFormProps) {
  const { prescriptionStore } = useStores().stores;
  const [local] = useState(() => new DrugOrderLocalStore(recentDrugs));
  const form = useAppForm({ defaultValues: { comment: "", ...noApprovals } });
  const drugs = local.selectedMedications;
  return (
    <FormProvider {...form}>
      {local.pickers.map((_, picker) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a picker is known by its place only
        <DrugSelector key={picker} local={local} picker={picker} />
      ))}
      {local.canAddPicker && (
        <Button
          preset="transparent"
          tx="drugOrder.addAnotherDrug"
          style={styles.add}
          onPress={local.addMedicationPicker}
        />
      )}
      <ControlledTextField
        control={form.control}
        name="comment"
        rules={commentRules}
        multiline
        autoCapitalize="sentences"
        placeholderTx="drugOrder.commentDrugOrderPlaceholder"
      />
      <View>
        <DrugOrderApprovals />
      </View>
      <Button
        preset={drugs.length ? "secondary" : "secondaryDisabled"}
        tx="common.next"
        disabled={drugs.length === 0}
        onPress={form.handleSubmit(({ comment }) => {
          prescriptionStore.setNewDrugOrder({ drugs, comment, userId });
          navigate("PrescriptionConfirmation");
        })}
      />
    </FormProvider>
  );
});

const styles = StyleSheet.create({ add: { alignSelf: "flex-end", paddingVertical: spacing.xxs } });
