import { useState } from "react";
import { Page } from "app/components/screen/Page";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { TestResult } from "app/records/results/TestResult";

/** One result out of the list. */
export const TestResultsDetailsScreen = ({ route }: ScreenProps<"TestResultsDetails">) => {
  const { accountStore, testResultsStore } = useStores().stores;
  // The list may move on meanwhile.
  const [result] = useState(() =>
    testResultsStore.lists.of(accountStore).items.find(({ id }) => id === route.params.testResultId),
  );
  return <Page titleTx="testResults.title">{result && <TestResult result={result} />}</Page>;
};
