import { type DropDownRecord, ListDropdown, type ListDropdownProps } from "app/components/choices/ListDropdown";

/** Chooses which part of an archive a list shows. */
export const ListDropdownArchivedTypes = <Item extends DropDownRecord>(props: ListDropdownProps<Item>) => (
  <ListDropdown {...props} />
);
