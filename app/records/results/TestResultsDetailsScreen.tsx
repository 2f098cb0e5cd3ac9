import { useEffect, useState } from "react";
import { Page } from "app/components/screen/Page";
import { navigate } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { TestResult } from "app/records/results/TestResult";

/** One result out of the list. */
export const TestResultsDetailsScreen = ({ route }: ScreenProps<"TestResultsDetails">) => {
  const { testResultsStore } = useStores().stores;
  // The list may move on meanwhile.
  const [result] = useState(() => testResultsStore.findResult(route.params.testResultId));
  // The browser's forward button may lead here when the list holds others by now.
  useEffect(() => {
    if (!result) navigate("TestResults");
  }, [result]);
  return <Page titleTx="testResults.title">{result && <TestResult result={result} />}</Page>;
};
