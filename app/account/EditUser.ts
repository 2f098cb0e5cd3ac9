import { BaseStore } from "app/core/BaseStore";
import type { UserRecord } from "app/core/entities/account";
import { localAddressText } from "app/core/helpers/addresses";

/** The account whose address is being completed. What is typed stays here until the backend has it. */
export class EditUser extends BaseStore {
  userToEdit: UserRecord = {};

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
}
