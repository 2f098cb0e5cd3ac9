import { observer } from "mobx-react-lite";
import { useEffect, useRef } from "react";
import type { ScrollViewInstance } from "react-native";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Page } from "app/components/screen/Page";
import { Spinner } from "app/components/screen/Spinner";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { DrugOrderForm } from "app/records/prescriptions/DrugOrderForm";
import { DrugOrderHint } from "app/records/prescriptions/DrugOrderHint";

/** Orders drugs that a person has been taking lately. */
export const PrescriptionOrderScreen = observer(function PrescriptionOrderScreen() {
  const { authStore, prescriptionStore } = useStores().stores;
  const { chosenUserId, currentAccount, hasSubAccounts, setCurrentAndFilterAccount } = authStore;
  const { allRealAccountsAllowedToOrder, recentDrugs } = prescriptionStore;
  const scroll = useRef<ScrollViewInstance>(null);
  useEffect(() => {
    if (chosenUserId !== undefined) prescriptionStore.getRecentDrugs();
  }, [prescriptionStore, chosenUserId]);
  return (
    <Page endMatters titleTx="drugOrder.order" scrollRef={scroll}>
      <ListDropdownCustomer
        options={allRealAccountsAllowedToOrder}
        currentOption={chosenUserId === undefined ? undefined : currentAccount}
        emptyListText={translate("prescription.selectForWhoOrder")}
        showOnly={!hasSubAccounts}
        onChangeAccount={setCurrentAndFilterAccount}
      />
      <DrugOrderHint />
      {chosenUserId !== undefined && recentDrugs.state === "loading" && <Spinner />}
      {recentDrugs.state === "failed" && <FailedLoad onRetry={recentDrugs.tryAgain} />}
      {chosenUserId !== undefined && recentDrugs.isReady && (
        // Nothing that was chosen, typed or confirmed for one person may go out for another.
        <DrugOrderForm key={chosenUserId} userId={chosenUserId} recentDrugs={recentDrugs.items} scroll={scroll} />
      )}
    </Page>
  );
});
