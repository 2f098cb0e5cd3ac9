import type { ReactElement } from "react";
import { ChoiceList } from "app/components/choices/ChoiceList";
import { ListItemSelect } from "app/components/lists/ListItemSelect";
import type { AccountOption } from "app/core/entities/account";
import { Icons } from "app/core/icons/Icons";

export type ListSelectUserProps = {
  list: AccountOption[];
  currentItem?: Pick<AccountOption, "id"> | null;
  onPressItem: (account: AccountOption) => void;
  checkCoordinatedCareEligibility?: boolean;
  header?: ReactElement;
};

export const ListSelectUser = ({
  list,
  currentItem,
  onPressItem,
  checkCoordinatedCareEligibility,
  header,
}: ListSelectUserProps) => (
  <ChoiceList
    list={list}
    header={header}
    extraData={currentItem}
    keyOf={({ id }) => id}
    renderItem={({ item }) => (
      <ListItemSelect
        showSelectedIcon
        icon={Icons.USER}
        label={item.label}
        isSelected={item.id === currentItem?.id}
        checkCoordinatedCareEligibility={checkCoordinatedCareEligibility}
        coordinatedCareServiceId={item.coordinatedCareServiceId}
        onPress={() => onPressItem(item)}
      />
    )}
  />
);
