import type { UserRecord } from "app/core/entities/account";
import type { RootStore } from "app/RootStore";

type AuthStore = RootStore["stores"]["authStore"];

/** Sends the address that the record holds now. What goes wrong is told; only a success leads on. */
export const saveAddress = ({ family, profile }: AuthStore, user: UserRecord, onSuccess: () => void) => {
  const { id = 0, subAccount, territory } = user;
  return subAccount
    ? family.updateSubAccount({ id, territory }, onSuccess)
    : profile.updateUser({ territory }, onSuccess);
};
