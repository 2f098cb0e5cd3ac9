import { observer } from "mobx-react-lite";
import { type RefObject, useRef, useState } from "react";
import { FormProvider } from "react-hook-form";
import { type ScrollViewInstance, StyleSheet, type TextInputInstance, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { FormButton } from "app/components/buttons/FormButton";
import { ControlledTextField } from "app/components/fields/ControlledTextField";
import { getMinTextLengthValidationRules } from "app/components/fields/validationRules";
import type { RecentDrugRecord } from "app/core/entities/prescription";
import { useAppForm } from "app/core/helpers/useAppForm";
import { navigate } from "app/core/navigation/navigationService";
import { WINDOW_HEIGHT } from "app/core/theme/metrics";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { DrugOrderApprovals, noApprovals } from "app/records/prescriptions/DrugOrderApprovals";
import { DrugOrderLocalStore } from "app/records/prescriptions/DrugOrderLocalStore";
import { DrugSelector } from "app/records/prescriptions/DrugSelector";
import { scrollToMultilineInputOnFocus } from "app/records/prescriptions/scrollToMultilineInputOnFocus";

const MAX_TEXT_LENGTH_LONG = 500;

const commentRules = {
  ...getMinTextLengthValidationRules(),
  maxLength: {
    value: MAX_TEXT_LENGTH_LONG,
    message: `${translate("error.max")}${MAX_TEXT_LENGTH_LONG}${translate("error.chars")}`,
  },
};

type DrugOrderFormProps = {
  userId: number;
  recentDrugs: RecentDrugRecord[];
  /** Of the screen around the form. */
  scroll: RefObject<ScrollViewInstance | null>;
};

/** What one person orders. */
export const DrugOrderForm = observer(function DrugOrderForm({ userId, recentDrugs, scroll }: DrugOrderFormProps) {
  const [local] = useState(() => new DrugOrderLocalStore(recentDrugs));
  const form = useAppForm({ defaultValues: { comment: "", ...noApprovals } });
  const comment = useRef<TextInputInstance>(null);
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
        ref={comment}
        control={form.control}
        name="comment"
        rules={commentRules}
        multiline
        autoCapitalize="sentences"
        placeholderTx="drugOrder.commentDrugOrderPlaceholder"
        onFocus={() => scrollToMultilineInputOnFocus(scroll.current, comment.current, WINDOW_HEIGHT * 0.3)}
      />
      <View>
        <DrugOrderApprovals />
      </View>
      <FormButton
        isReady={drugs.length > 0}
        tx="common.next"
        onPress={form.handleSubmit(({ comment: words }) =>
          navigate("PrescriptionConfirmation", { order: { drugs, comment: words, userId } }),
        )}
      />
    </FormProvider>
  );
});

const styles = StyleSheet.create({ add: { alignSelf: "flex-end", paddingVertical: spacing.xxs } });
