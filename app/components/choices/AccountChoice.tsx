import { observer } from "mobx-react-lite";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { useStores } from "app/core/useStores";

type AccountChoiceProps = {
  checkCoordinatedCareEligibility?: boolean;
};

/** For whom a screen is. One that has an account of its own is for one person at a time, the others can be for all. */
export const AccountChoice = observer(function AccountChoice(dropDown: AccountChoiceProps) {
  const { accountStore } = useStores().stores;
  const { isOwn } = accountStore;
  return (
    <ListDropdownCustomer
      {...dropDown}
      options={isOwn ? accountStore.allRealAccounts : accountStore.allFilterAccounts}
      currentOption={isOwn ? accountStore.currentAccount : accountStore.chosenAccount}
      showOnly={!accountStore.hasSubAccounts}
      onChangeAccount={accountStore.chooseAccount}
    />
  );
});
