import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { SegmentedControl } from "app/components/choices/SegmentedControl";
import { TextFieldSearch } from "app/components/fields/TextFieldSearch";
import { spacing } from "app/core/theme/spacing";
import type { ContractServicesScreenLocalStore } from "app/search/contractServices/ContractServicesScreenLocalStore";
import { CONTRACTS_TYPES } from "app/search/contractServices/contractCategories";
import { segmentFont } from "app/search/segmentFont";

/** What the patient looks for among the services of the contract. */
export const ContractServicesScreenHeader = observer(function ContractServicesScreenHeader({
  local,
}: {
  local: ContractServicesScreenLocalStore;
}) {
  const { selectContractService, selectedContractServiceIndex, typed } = local;
  return (
    <View style={styles.controls}>
      <TextFieldSearch
        value={typed.inputText}
        placeholderTx="search.searchServices"
        withFloatingPlaceholder={false}
        onChangeText={typed.setInputText}
        clearOnPress={typed.clear}
      />
      <SegmentedControl
        gridMode
        values={CONTRACTS_TYPES}
        selectedIndex={selectedContractServiceIndex}
        fontStyle={segmentFont}
        activeFontStyle={segmentFont}
        onChange={({ nativeEvent: { selectedSegmentIndex } }) => {
          if (selectedSegmentIndex !== selectedContractServiceIndex) selectContractService(selectedSegmentIndex);
        }}
      />
    </View>
  );
});

const styles = StyleSheet.create({ controls: { gap: spacing.xs, paddingVertical: spacing.s } });
