import { useState } from "react";
import { SelectUserModal } from "app/components/modals/SelectUserModal";
import { useStores } from "app/core/useStores";

/**
 * For a button that starts an order of drugs. While all accounts are chosen it first asks for whom, in a `dialog` that
 * the screen shows; `openOrder` then leads on. It holds up nobody but whoever is chosen at the press.
 */
export const useOrderStart = (openOrder: (accountId?: number) => Promise<unknown>) => {
  const { allRealAccounts, chosenAccount, currentAccount, isAllAccount } = useStores().stores.accountStore;
  const [isChoosing, setIsChoosing] = useState(false);
  const [startingId, setStartingId] = useState<number>();
  const open = async (accountId?: number) => {
    const id = chosenAccount?.id;
    setStartingId(id);
    await openOrder(accountId);
    setStartingId((newest) => (newest === id ? undefined : newest));
  };
  const start = () => {
    if (isAllAccount) setIsChoosing(true);
    else open(currentAccount?.id);
  };
  const dialog = (
    <SelectUserModal
      show={isChoosing}
      titleTx="prescription.selectForWhoOrder"
      list={allRealAccounts}
      onPressItem={({ id }) => open(id)}
      onPressClose={() => setIsChoosing(false)}
    />
  );
  const isStarting = startingId !== undefined && startingId === chosenAccount?.id;
  return { start, isStarting, dialog };
};
