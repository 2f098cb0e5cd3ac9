import { StyleSheet, useWindowDimensions } from "react-native";
import { ListSelectUser, type ListSelectUserProps } from "app/components/lists/ListSelectUser";
import { SelectModalWrapper, type SelectModalWrapperProps } from "app/components/modals/SelectModalWrapper";
import { TextHint } from "app/components/texts/TextHint";
import type { AccountOption } from "app/core/entities/account";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

type SelectUserModalProps = Pick<SelectModalWrapperProps, "show" | "titleTx"> &
  ListSelectUserProps & {
    /** With the chosen account, or without one when the dialog is only closed. */
    onPressClose?: (account?: AccountOption) => void;
  };

/** Asks for whom of the family something is done. */
export const SelectUserModal = ({
  show,
  titleTx,
  onPressItem,
  onPressClose,
  checkCoordinatedCareEligibility = false,
  ...list
}: SelectUserModalProps) => {
  const { height } = useWindowDimensions();
  return (
    <SelectModalWrapper
      show={show}
      titleTx={titleTx}
      style={{ maxHeight: height * 0.6 }}
      onPressClose={() => onPressClose?.()}
    >
      <ListSelectUser
        {...list}
        checkCoordinatedCareEligibility={checkCoordinatedCareEligibility}
        header={
          checkCoordinatedCareEligibility ? (
            <TextHint title={translate("search.coordinatedCareEligibilityHint")} containerStyle={styles.hint} />
          ) : undefined
        }
        onPressItem={(account) => {
          onPressItem(account);
          onPressClose?.(account);
        }}
      />
    </SelectModalWrapper>
  );
};

const styles = StyleSheet.create({ hint: { marginBottom: spacing.s } });
