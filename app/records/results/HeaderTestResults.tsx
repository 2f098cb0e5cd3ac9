import { ListDropdownArchivedTypes } from "app/components/choices/ListDropdownArchivedTypes";
import { RecordListHeader } from "app/components/records/RecordListHeader";
import { translate } from "app/core/translate";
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
export const HeaderTestResults = ({ selectedType, onChangeType }: HeaderTestResultsProps) => (
  <RecordListHeader>
    <ListDropdownArchivedTypes
      titleTx="modalList.testResult"
      list={testResultTypes}
      value={selectedType}
      onChange={onChangeType}
    />
  </RecordListHeader>
);
