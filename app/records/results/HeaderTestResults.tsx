import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ListDropdownArchivedTypes } from "app/components/choices/ListDropdownArchivedTypes";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { TestResultType } from "app/records/results/testResultsApi";

type TestResultTypeOption = { id: number; value: number; label: string; type?: TestResultType };

export const testResultTypes: TestResultTypeOption[] = [
  { id: 1, value: 1, label: translate("testResults.allTestResults") },
  { id: 2, value: 2, label: translate("testResults.laboratoryTests"), type: TestResultType.LAB },
  { id: 3, value: 3, label: translate("testResults.imagingTests"), type: TestResultType.USG_RTG },
  { id: 4, value: 4, label: translate("testResults.otherTests"), type: TestResultType.OTHER },
];

type HeaderTestResultsProps = {
  selectedType: TestResultTypeOption;
  onChangeType: (type: TestResultTypeOption) => void;
};

/** Says whose results are listed, and which. */
export const HeaderTestResults = observer(function HeaderTestResults({
  selectedType,
  onChangeType,
}: HeaderTestResultsProps) {
  const { allFilterAccounts, filterAccount, hasSubAccounts, setCurrentAndFilterAccount } = useStores().stores.authStore;
  return (
    <View style={styles.header}>
      <ListDropdownCustomer
        options={allFilterAccounts}
        currentOption={filterAccount}
        showOnly={!hasSubAccounts}
        onChangeAccount={setCurrentAndFilterAccount}
      />
      <ListDropdownArchivedTypes
        titleTx="modalList.testResult"
        list={testResultTypes}
        value={selectedType}
        onChange={onChangeType}
      />
    </View>
  );
});

const styles = StyleSheet.create({ header: { gap: spacing.xs } });
