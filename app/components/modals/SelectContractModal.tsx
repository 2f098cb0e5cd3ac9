import { ListSelectContract, type ListSelectContractProps } from "app/components/lists/ListSelectContract";
import { SelectModalWrapper, type SelectModalWrapperProps } from "app/components/modals/SelectModalWrapper";

type SelectContractModalProps = Pick<SelectModalWrapperProps, "show" | "titleTx"> &
  Pick<ListSelectContractProps, "list" | "currentItem" | "onPressItem"> & { onPressClose?: () => void };

/** Asks who pays for a visit. */
export const SelectContractModal = ({
  show,
  titleTx,
  list,
  currentItem,
  onPressItem,
  onPressClose,
}: SelectContractModalProps) => (
  <SelectModalWrapper show={show} titleTx={titleTx} onPressClose={onPressClose}>
    <ListSelectContract
      list={list}
      currentItem={currentItem}
      onPressItem={(contract) => {
        onPressItem(contract);
        onPressClose?.();
      }}
    />
  </SelectModalWrapper>
);
