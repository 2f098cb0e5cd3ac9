import { useState } from "react";
import { SelectUserModal } from "app/components/modals/SelectUserModal";
import { useStores } from "app/core/useStores";

/**
 * For a button that starts an order of drugs, which is only for patients who have proved who they are. While all accounts
 * are chosen it first asks for whom, in a `dialog` that the screen shows; `openOrder` then leads on. It holds up nobody
 * but whoever is chosen at the press.
 */
export const useOrderStart = (openOrder: (accountId?: number) => Promise<unknown>) => {
  const { accountStore, authStore, modalStore } = useStores().stores;
  const { allRealAccounts, chosenAccount } = accountStore;
  const [isChoosing, setIsChoosing] = useState(false);
  const [startingId, setStartingId] = useState<number>();
  const open = async (accountId?: number) => {
    const id = chosenAccount?.id;
    setStartingId(id);
    await openOrder(accountId);
    setStartingId((newest) => (newest === id ? undefined : newest));
  };
  const start = async () => {
    if (!(await authStore.profile.needUserData())) return;
    if (!authStore.isFull(false)) modalStore.onlyAvailableForFullLevelAccount();
    else if (accountStore.isAllAccount) setIsChoosing(true);
    else open(accountStore.currentAccount?.id);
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
