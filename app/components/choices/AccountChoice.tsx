import { observer } from "mobx-react-lite";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { useStores } from "app/core/useStores";

type AccountChoiceProps = {
  /** Leaves out the choice of all accounts. */
  isSingle?: boolean;
  checkCoordinatedCareEligibility?: boolean;
};

/** For whom a screen is: one account, or all. */
export const AccountChoice = observer(function AccountChoice({ isSingle = false, ...dropDown }: AccountChoiceProps) {
  const { accountStore } = useStores().stores;
  return (
    <ListDropdownCustomer
      {...dropDown}
      options={isSingle ? accountStore.allRealAccounts : accountStore.allFilterAccounts}
      currentOption={isSingle ? accountStore.currentAccount : accountStore.chosenAccount}
      showOnly={!accountStore.hasSubAccounts}
      onChangeAccount={accountStore.chooseAccount}
    />
  );
});
