import { choiceAmong } from "app/components/choices/choiceAmong";
import { DropDown, type DropDownProps } from "app/components/choices/DropDown";

/** Known by its `id`, or by its `value` where it has none. */
export type DropDownRecord = { id?: number | string; value?: number | string; label: string };

export type ListDropdownProps<Item extends DropDownRecord> = Omit<DropDownProps, "list" | "value" | "onChange"> & {
  list: Item[];
  value?: Item | null;
  onChange: (item: Item) => void;
};

const toItem = ({ id, value, label }: DropDownRecord) => ({ value: id || value || 0, label });

/** A drop-down of records that hands back the chosen one. */
export const ListDropdown = <Item extends DropDownRecord>({
  list,
  value,
  onChange,
  ...dropDown
}: ListDropdownProps<Item>) => <DropDown {...dropDown} {...choiceAmong(list, value, toItem, onChange)} />;
