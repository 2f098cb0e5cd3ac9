import { choiceAmong } from "app/components/choices/choiceAmong";
import { DropDown, type DropDownProps } from "app/components/choices/DropDown";
import { Text } from "app/components/texts/Text";
import type { PozPersonnel } from "app/core/entities/declaration";
import { fullName } from "app/core/helpers/fullName";
import { Icons } from "app/core/icons/Icons";
import type { TxKey } from "app/core/translate";

type ListDropdownPersonnelProps = Omit<DropDownProps, "list" | "value" | "onChange"> & {
  options: PozPersonnel[];
  currentOption?: PozPersonnel | null;
  emptyTx?: TxKey;
  onChangePersonnel?: (person: PozPersonnel) => void;
  onSeeProfile?: (personnelId: number) => void;
};

const toItem = ({ id, ...person }: PozPersonnel) => ({ value: id, label: fullName(person) });

/** The choice of a doctor, a nurse or a midwife, each with a way to their profile. */
export const ListDropdownPersonnel = ({
  options,
  currentOption,
  emptyTx,
  onChangePersonnel,
  onSeeProfile,
  ...dropDown
}: ListDropdownPersonnelProps) =>
  options.length === 0 && emptyTx ? (
    <Text preset="description" tx={emptyTx} />
  ) : (
    <DropDown
      scrollEnabled
      numOfElements={5}
      // The menu also leads to the profile of the only one.
      disableIfOneOption={false}
      rightIcon={Icons.USER}
      rightIconTx="declaration.seeProfile"
      {...dropDown}
      {...choiceAmong(options, currentOption, toItem, onChangePersonnel)}
      onPressRight={(value) => onSeeProfile?.(Number(value))}
    />
  );
