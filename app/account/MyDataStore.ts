import { BaseStore } from "app/core/BaseStore";
import type { UserRecord } from "app/core/entities/account";
import { FormatDateType } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { translate } from "app/core/translate";

/** Whose data are looked at, and whether the address is being changed. */
export class MyDataStore extends BaseStore {
  isEditing = false;
  userId?: number = undefined;

  /** As the profile has it now, whoever has changed it. */
  get userToEdit() {
    return this.rootStore.stores.authStore.allUsers.find(({ id }) => id === this.userId) ?? null;
  }

  get birthDateText() {
    return (
      formatDate(this.userToEdit?.birthDate, FormatDateType.DATE_WITH_DASHES_FORMAT) || translate("details.notFound")
    );
  }

  setIsEditing(value: boolean) {
    this.isEditing = value;
  }

  setUserToEdit(user: UserRecord | null) {
    this.userId = user?.id;
  }
}
