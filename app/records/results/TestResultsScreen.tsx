import { observer } from "mobx-react-lite";
import { useCallback, useState } from "react";
import { ValidateAccountButton } from "app/components/buttons/ValidateAccountButton";
import { PagedCards } from "app/components/lists/PagedCards";
import { useFreshList } from "app/components/lists/useFreshList";
import { FeatureScreen } from "app/components/screen/FeatureScreen";
import type { ScreenProps } from "app/core/navigation/ScreenTable";
import { useStores } from "app/core/useStores";
import { HeaderTestResults, testResultTypes } from "app/records/results/HeaderTestResults";
import { ListItemTestResults } from "app/records/results/ListItemTestResults";

/** The results of the patient and of those they look after, newest first. */
export const TestResultsScreen = observer(function TestResultsScreen({ navigation }: ScreenProps<"TestResults">) {
  const { accountStore, authStore, testResultsStore } = useStores().stores;
  const isClosed = !authStore.isFull(true);
  const [selectedType, setSelectedType] = useState(testResultTypes[0]);

  const list = testResultsStore.lists.of(accountStore);
  const load = useCallback(() => list.load({ category: selectedType.type }), [list, selectedType]);
  useFreshList(list, load);

  return (
    <FeatureScreen titleTx="testResults.title" footer={isClosed && <ValidateAccountButton />}>
      <PagedCards
        list={list}
        header={<HeaderTestResults selectedType={selectedType} onChangeType={setSelectedType} />}
        renderCard={(result) => (
          <ListItemTestResults
            showUserName
            item={result}
            onPress={({ id }) =>
              navigation.navigate("TestResultsDetails", { accountId: accountStore.chosenAccount?.id, testResultId: id })
            }
          />
        )}
        onRefresh={load}
        // Without a confirmed identity the backend hands out no results, though there may be some.
        emptyTx={isClosed ? "error.incompleteTestResults" : "testResults.emptyListInfo"}
      />
    </FeatureScreen>
  );
});
