import { createContext, use } from "react";
import type { AccountOption } from "app/core/entities/account";
import { useStores } from "app/core/useStores";

export const OwnAccount = createContext<AccountOption | null>(null);

/**
 * For whom a screen with `keepsAccount` is. It stays so while others are looked at above the screen, so what is begun
 * there goes by this and not by the account that is chosen in the app.
 */
export const useOwnAccount = () => {
  const { currentAccount } = useStores().stores.accountStore;
  return use(OwnAccount) ?? currentAccount;
};
