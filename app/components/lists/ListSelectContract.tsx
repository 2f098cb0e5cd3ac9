import { ChoiceList } from "app/components/choices/ChoiceList";
import { ListItemSelect } from "app/components/lists/ListItemSelect";
import type { Contract } from "app/core/entities/search";
import { formatPriceWithCurrency } from "app/core/helpers/formatPriceWithCurrency";

export type ListSelectContractProps = {
  list: Contract[];
  currentItem?: Pick<Contract, "id"> | null;
  onPressItem: (contract: Contract) => void;
  showSelectedIcon?: boolean;
};

export const contractLabel = ({ name, price = 0 }: Contract) =>
  price > 0 ? `${name}  ${formatPriceWithCurrency(price)}` : name;

export const ListSelectContract = ({
  list,
  currentItem,
  onPressItem,
  showSelectedIcon = true,
}: ListSelectContractProps) => (
  <ChoiceList
    list={list}
    extraData={currentItem}
    keyOf={({ id }) => id}
    renderItem={({ item }) => (
      <ListItemSelect
        label={contractLabel(item)}
        isSelected={item.id === currentItem?.id}
        showSelectedIcon={showSelectedIcon}
        onPress={() => onPressItem(item)}
      />
    )}
  />
);
