import { observer } from "mobx-react-lite";
import { type RefObject, useRef } from "react";
import type { ScrollViewInstance } from "react-native";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { MissingProfile } from "app/components/lists/MissingProfile";
import { Page } from "app/components/screen/Page";
import { Spinner } from "app/components/screen/Spinner";
import type { RecentDrugRecord } from "app/core/entities/prescription";
import { translate } from "app/core/translate";
import { useLoadedValue } from "app/core/useLoadedValue";
import { useStores } from "app/core/useStores";
import { DrugOrderForm } from "app/records/prescriptions/DrugOrderForm";
import { DrugOrderHint } from "app/records/prescriptions/DrugOrderHint";

/** Orders drugs that a person has been taking lately. */
export const PrescriptionOrderScreen = observer(function PrescriptionOrderScreen() {
  const { accountStore, prescriptionStore } = useStores().stores;
  const person = accountStore.isAllAccount ? undefined : accountStore.currentAccount;
  const scroll = useRef<ScrollViewInstance>(null);
  return (
    <Page endMatters titleTx="drugOrder.order" scrollRef={scroll}>
      <ListDropdownCustomer
        options={prescriptionStore.allRealAccountsAllowedToOrder}
        currentOption={person}
        emptyListText={translate("prescription.selectForWhoOrder")}
        showOnly={!accountStore.hasSubAccounts}
        onChangeAccount={accountStore.chooseAccount}
      />
      <DrugOrderHint accountId={person?.id} />
      <MissingProfile />
      {/* Nothing that was chosen, typed or confirmed for one person may go out for another. */}
      {person && <RecentDrugs key={person.id} userId={person.id} scroll={scroll} />}
    </Page>
  );
});

type RecentDrugsProps = { userId: number; scroll: RefObject<ScrollViewInstance | null> };

const RecentDrugs = observer(function RecentDrugs({ userId, scroll }: RecentDrugsProps) {
  const { recentDrugs } = useStores().stores.prescriptionStore;
  const { load, state, value } = useLoadedValue<RecentDrugRecord[]>([], () => recentDrugs.get(userId));
  if (state === "loading") return <Spinner />;
  if (state === "failed") return <FailedLoad onRetry={load} />;
  return <DrugOrderForm userId={userId} recentDrugs={value} scroll={scroll} />;
});
