import type { AccountOption, UserRecord } from "app/core/entities/account";
import { AccountType } from "app/core/enums";
import { fullName } from "app/core/helpers/fullName";
import { mainAccountColor, subAccountColor } from "app/core/theme/color";

const toAccountOption = (user: UserRecord, accountType: AccountType, color: string): AccountOption => ({
  id: user.id ?? 0,
  value: user.id ?? 0,
  firstName: user.firstName ?? "",
  lastName: user.lastName ?? "",
  accountType,
  label: fullName(user),
  color,
  pozDek: Boolean(user.pozDek),
  pesel: user.pesel ?? "",
  coordinatedCareServiceId: user.coordinatedCareServiceId ?? null,
});

/** The patient and their children. Colours tell the children apart, and begin anew when they run out. */
export const toAccountOptions = (user: UserRecord, children: UserRecord[]) => [
  toAccountOption(user, AccountType.ADULT, mainAccountColor),
  ...children.map((child, position) =>
    toAccountOption(child, AccountType.CHILD, subAccountColor[position % subAccountColor.length]),
  ),
];
