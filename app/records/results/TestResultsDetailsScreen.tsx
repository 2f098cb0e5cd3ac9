import { useState } from "react";
import { Page } from "app/components/screen/Page";
import { Text } from "app/components/texts/Text";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { TestResult } from "app/records/results/TestResult";

/** Nothing of one result may stand under another. */
export const TestResultsDetailsScreen = ({ route: { params } }: ScreenProps<"TestResultsDetails">) => (
  <Details key={params.testResultId} {...params} />
);

const Details = ({ testResultId }: { testResultId: number }) => {
  const { testResultsStore } = useStores().stores;
  // The list may move on meanwhile.
  const [result] = useState(() => testResultsStore.testResults.find(({ id }) => id === testResultId));
  return (
    <Page titleTx="testResults.title">
      {result ? <TestResult result={result} /> : <Text preset="description" tx="error.noData" />}
    </Page>
  );
};
