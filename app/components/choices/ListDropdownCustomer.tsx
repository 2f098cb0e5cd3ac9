import { choiceAmong } from "app/components/choices/choiceAmong";
import { DropDown, type DropDownProps } from "app/components/choices/DropDown";
import type { AccountOption } from "app/core/entities/account";
import { Icons } from "app/core/icons/Icons";

type ListDropdownCustomerProps = Omit<DropDownProps, "list" | "value" | "onChange"> & {
  options: AccountOption[];
  currentOption?: AccountOption | null;
  isGuest?: boolean;
  onChangeAccount?: (account: AccountOption) => void;
};

const toItem = ({ id, value, label, firstName, lastName, coordinatedCareServiceId }: AccountOption) => ({
  value: id || value,
  label: label || (firstName && lastName ? `${firstName} ${lastName}` : ""),
  coordinatedCareServiceId,
});

/** The account switcher: the signed-in patient and the children whose accounts they look after. */
export const ListDropdownCustomer = ({
  options,
  currentOption,
  isGuest,
  onChangeAccount,
  ...dropDown
}: ListDropdownCustomerProps) => (
  <DropDown
    titleTx="modalList.customer"
    icon={Icons.USER}
    footerTx={isGuest ? "guest.selectAccountHint" : "settings.selectAccountHint"}
    footerExtraTx={isGuest ? "guest.selectAccountHintHere" : "settings.selectAccountHintHere"}
    {...dropDown}
    {...choiceAmong(options, currentOption, toItem, onChangeAccount)}
  />
);
