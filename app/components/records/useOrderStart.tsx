import { useState } from "react";
import { SelectUserModal } from "app/components/modals/SelectUserModal";
import type { AccountOption } from "app/core/entities/account";
import { useStores } from "app/core/useStores";

/**
 * For a button that starts an order of drugs. While all accounts are chosen it first asks for whom, in a `dialog` that
 * the screen shows; `openOrder` then leads on for the current account. It holds up nobody but whom it is for.
 */
export const useOrderStart = (openOrder: () => Promise<unknown>) => {
  const { accountStore } = useStores().stores;
  const [isChoosing, setIsChoosing] = useState(false);
  const [startingId, setStartingId] = useState<number>();
  const open = async () => {
    const id = accountStore.currentAccount?.id;
    setStartingId(id);
    await openOrder();
    setStartingId((newest) => (newest === id ? undefined : newest));
  };
  const start = () => {
    if (accountStore.isAllAccount) setIsChoosing(true);
    else open();
  };
  const orderFor = (account: AccountOption) => {
    accountStore.chooseAccount(account);
    open();
  };
  const dialog = (
    <SelectUserModal
      show={isChoosing}
      titleTx="prescription.selectForWhoOrder"
      list={accountStore.allRealAccounts}
      onPressItem={orderFor}
      onPressClose={() => setIsChoosing(false)}
    />
  );
  const isStarting = startingId !== undefined && startingId === accountStore.currentAccount?.id;
  return { start, isStarting, dialog };
};
