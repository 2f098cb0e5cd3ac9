import { useEffect, useState } from "react";
import { SelectUserModal } from "app/components/modals/SelectUserModal";
import type { TxKey } from "app/core/translate";
import { useStores } from "app/core/useStores";

/**
 * For what is looked up for one account at a time, at the opening and after each other choice. While all accounts are
 * chosen, a `dialog` first asks for whom. Whoever has nobody to choose from needs no `userId`.
 */
export const useOneAccount = (titleTx: TxKey, load: (userId?: number) => unknown) => {
  const { allRealAccounts, chooseAccount, isAllAccount, chosenUserId: userId } = useStores().stores.accountStore;
  const [isAsking, setIsAsking] = useState(false);

  useEffect(() => {
    setIsAsking(isAllAccount);
    if (!isAllAccount) load(userId);
  }, [load, isAllAccount, userId]);

  const dialog = (
    <SelectUserModal
      show={isAsking}
      titleTx={titleTx}
      list={allRealAccounts}
      onPressItem={chooseAccount}
      onPressClose={(account) => {
        setIsAsking(false);
        if (!account) load();
      }}
    />
  );
  return { userId, dialog };
};
