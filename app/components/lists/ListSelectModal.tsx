import { ChoiceList } from "app/components/choices/ChoiceList";
import { ListItemSelect, type ListItemSelectProps } from "app/components/lists/ListItemSelect";

type SelectEntry = { value: number | string; label: string; coordinatedCareServiceId?: number | null };

type ListSelectModalProps<Entry extends SelectEntry> = Pick<
  ListItemSelectProps,
  "icon" | "rightIcon" | "rightIconTx" | "showSelectedIcon" | "checkCoordinatedCareEligibility"
> & {
  list: Entry[];
  currentItem?: Pick<Entry, "value"> | null;
  onPressItem: (entry: Entry) => void;
  onPressRight?: (entry: Entry) => void;
};

/** The choices of a dialog, for entries of any kind. */
export const ListSelectModal = <Entry extends SelectEntry>({
  list,
  currentItem,
  onPressItem,
  onPressRight,
  showSelectedIcon = true,
  ...row
}: ListSelectModalProps<Entry>) => (
  <ChoiceList
    list={list}
    extraData={currentItem}
    keyOf={({ value }) => value}
    renderItem={({ item }) => (
      <ListItemSelect
        {...row}
        showSelectedIcon={showSelectedIcon}
        label={item.label}
        isSelected={item.value === currentItem?.value}
        coordinatedCareServiceId={item.coordinatedCareServiceId}
        onPress={() => onPressItem(item)}
        onPressRightIcon={() => onPressRight?.(item)}
      />
    )}
  />
);
