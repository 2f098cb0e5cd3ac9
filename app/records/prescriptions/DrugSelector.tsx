import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { choiceAmong } from "app/components/choices/choiceAmong";
import { DropDown } from "app/components/choices/DropDown";
import { Text } from "app/components/texts/Text";
import type { RecentDrugRecord } from "app/core/entities/prescription";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import type { DrugOrderLocalStore } from "app/records/prescriptions/DrugOrderLocalStore";
import { MedicationQuantitySelector } from "app/records/prescriptions/MedicationQuantitySelector";

const toItem = ({ id, name }: RecentDrugRecord) => ({ value: id, label: name });

/** One drug of an order, and how much of it. */
export const DrugSelector = observer(function DrugSelector({
  local,
  picker,
}: {
  local: DrugOrderLocalStore;
  picker: number;
}) {
  const drug = local.drugs.find(({ id }) => id === local.pickers[picker]);
  return (
    <View style={styles.selector}>
      <Text preset="regularTighter" tx="drugOrder.drug" />
      <DropDown
        titleTx="drugOrder.drug"
        {...choiceAmong(local.getOptions(picker), drug, toItem, ({ id }) => local.setDrug(picker, id))}
        emptyListText={translate(local.drugs.length ? "drugOrder.selectDrug" : "drugOrder.noRecentDrugs")}
        disableIfOneOption={false}
        scrollEnabled
        numOfElements={5}
      />
      {drug && (
        <MedicationQuantitySelector
          drug={drug}
          updateLagForMedication={local.updateLagForMedication}
          onPressRemove={local.isSinglePicker ? undefined : () => local.removeMedicationPicker(picker)}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({ selector: { gap: spacing.xxs } });
