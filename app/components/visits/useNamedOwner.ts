import { palette } from "app/core/theme/palette";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";

/**
 * The account that an entry of a list belongs to, where it could be another one; nobody for a record that names none. A
 * shared list holds the records of every account, whichever one is chosen.
 */
export const useNamedOwner = (accountId?: number, isShared = false) => {
  const { findAccount, hasSubAccounts, isAllAccount } = useStores().stores.accountStore;
  if (accountId === undefined || (!isAllAccount && !(isShared && hasSubAccounts))) return undefined;
  const account = findAccount(accountId);
  return { name: account?.firstName || translate("error.unknownUser"), color: account?.color ?? palette.grey2 };
};
