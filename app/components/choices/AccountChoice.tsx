import { observer } from "mobx-react-lite";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { useStores } from "app/core/useStores";

/** Whose records a screen shows: those of one account, or of all. */
export const AccountChoice = observer(function AccountChoice() {
  const { allFilterAccounts, filterAccount, hasSubAccounts, setCurrentAndFilterAccount } = useStores().stores.authStore;
  return (
    <ListDropdownCustomer
      options={allFilterAccounts}
      currentOption={filterAccount}
      showOnly={!hasSubAccounts}
      onChangeAccount={setCurrentAndFilterAccount}
    />
  );
});
