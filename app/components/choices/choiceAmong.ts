import type { DropDownItem, DropDownProps } from "app/components/choices/DropDown";

/** Lets a drop-down choose among records of any kind, and hands back the chosen one itself. */
export const choiceAmong = <Item>(
  records: Item[],
  current: Item | null | undefined,
  toItem: (record: Item) => DropDownItem,
  onChange?: (record: Item) => void,
): Pick<DropDownProps, "list" | "value" | "onChange"> => ({
  list: records.map(toItem),
  value: current && toItem(current),
  onChange: ({ value }) => {
    const chosen = records.find((record) => toItem(record).value === value);
    if (chosen) onChange?.(chosen);
  },
});
