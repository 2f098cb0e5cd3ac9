import { BaseStore } from "app/core/BaseStore";
import type { SubAccountDraft, UserRecord } from "app/core/entities/account";
import { EMPTY_TERRITORY } from "app/core/entities/emptyAddress";
import { localAddressText } from "app/core/helpers/addresses";

const EMPTY_SUB_ACCOUNT: SubAccountDraft = {
  email: "",
  firstName: "",
  lastName: "",
  pesel: "",
  document: { type: "None" },
  territory: EMPTY_TERRITORY,
  consentTypes: [],
  subAccount: true,
};

/** An address that is being completed, and a child that is being added. What is typed stays here until it is saved. */
export class EditUser extends BaseStore {
  userToEdit: UserRecord = {};
  subAccount = EMPTY_SUB_ACCOUNT;

  get firstAndLastName() {
    const { firstName, lastName } = this.userToEdit;
    return [firstName, lastName].filter(Boolean).join(" ");
  }

  get addressFirstRow() {
    const { name, local1 = "", local2 } = this.userToEdit.territory?.street ?? {};
    return [name, localAddressText(local1, local2)].filter(Boolean).join(" ");
  }

  get addressSecondRow() {
    const { city, code } = this.userToEdit.territory ?? {};
    return [city?.name, code].filter(Boolean).join(", ");
  }

  setUserToEdit(user: UserRecord) {
    this.userToEdit = user;
  }

  updateUserAddress(patch: Pick<UserRecord, "territory">) {
    this.userToEdit = { ...this.userToEdit, ...patch };
  }

  clearSubAccount() {
    this.subAccount = EMPTY_SUB_ACCOUNT;
  }

  setSubAccountData(patch: Partial<SubAccountDraft>) {
    this.subAccount = { ...this.subAccount, ...patch };
  }
}
