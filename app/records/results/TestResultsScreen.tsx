import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { Button } from "app/components/buttons/Button";
import { PagedCards } from "app/components/lists/PagedCards";
import { Screen } from "app/components/screen/Screen";
import { Level } from "app/core/enums";
import { goBack } from "app/core/navigation/navigationService";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { HeaderTestResults, testResultTypes } from "app/records/results/HeaderTestResults";
import { ListItemTestResults } from "app/records/results/ListItemTestResults";

/** The results of the patient and of those they look after, newest first. */
export const TestResultsScreen = observer(function TestResultsScreen({ navigation }: ScreenProps<"TestResults">) {
  const { authStore, layoutStore, testResultsStore } = useStores().stores;
  const [selectedType, setSelectedType] = useState(testResultTypes[0]);
  const { chosenUserId, user } = authStore;
  const isBasic = user?.level === Level.INCOMPLETE;

  const load = useCallback(() => testResultsStore.getTestResults(selectedType.type), [testResultsStore, selectedType]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each account has results of its own
  useEffect(() => {
    load();
  }, [load, chosenUserId]);

  return (
    <>
      <Screen
        preset="fixed"
        unsafe
        headerOptions={{
          headerTx: "testResults.title",
          fixed: true,
          hideBackIcon: layoutStore.isWebAndIsLargerScreen,
          onLeftPress: goBack,
        }}
      >
        <PagedCards
          list={testResultsStore.list}
          header={<HeaderTestResults selectedType={selectedType} onChangeType={setSelectedType} />}
          renderCard={(result) => (
            <ListItemTestResults
              showUserName
              item={result}
              onPress={({ id }) => navigation.navigate("TestResultsDetails", { testResultId: id })}
            />
          )}
          onRefresh={load}
          // Without a confirmed identity the backend hands out no results, though there may be some.
          emptyTx={isBasic ? "error.incompleteTestResults" : "testResults.emptyListInfo"}
        />
      </Screen>
      {isBasic && (
        <Button
          preset="footer"
          tx="accountValidation.validateAccount"
          onPress={() => navigation.navigate("SettingsAccountValidation")}
        />
      )}
    </>
  );
});
