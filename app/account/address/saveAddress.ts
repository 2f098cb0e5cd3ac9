import type { UserRecord } from "app/core/entities/account";
import type { RootStore } from "app/RootStore";

type AuthStore = RootStore["stores"]["authStore"];

/** Sends the address that the record holds now. Gives whether it is done; if not, the patient has been told. */
export const saveAddress = ({ family, profile }: AuthStore, user: UserRecord) => {
  const { id = 0, subAccount, territory } = user;
  return subAccount ? family.updateSubAccount({ id, territory }) : profile.updateUser({ territory });
};
