import { observer } from "mobx-react-lite";
import { ListDropdownCustomer } from "app/components/choices/ListDropdownCustomer";
import { useStores } from "app/core/useStores";

/** Whose record a page shows. */
export const RecordOwner = observer(function RecordOwner({ accountId }: { accountId?: number }) {
  const { allRealAccounts, findAccount } = useStores().stores.accountStore;
  const account = findAccount(accountId);
  return account && <ListDropdownCustomer showOnly options={allRealAccounts} currentOption={account} />;
});
