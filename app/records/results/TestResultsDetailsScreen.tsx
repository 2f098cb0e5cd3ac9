import { useState } from "react";
import { pageContent } from "app/components/screen/pageContent";
import { Screen } from "app/components/screen/Screen";
import { Text } from "app/components/texts/Text";
import { goBack } from "app/core/navigation/navigationService";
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
    <Screen
      preset="scroll"
      unsafe
      safeAreaEdges={["bottom"]}
      headerOptions={{ headerTx: "testResults.title", fixed: true, onLeftPress: goBack }}
      childContainerStyle={pageContent}
    >
      {result ? <TestResult result={result} /> : <Text preset="description" tx="error.noData" />}
    </Screen>
  );
};
