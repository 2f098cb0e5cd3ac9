import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { RowAction } from "app/components/buttons/RowAction";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

export type ListItemSelectProps = {
  label: string;
  isSelected?: boolean;
  onPress?: () => unknown;
  icon?: Icons;
  showSelectedIcon?: boolean;
  /** An action of its own at the end of the row. */
  rightIcon?: Icons;
  rightIconTx?: TxKey;
  onPressRightIcon?: () => unknown;
  /** Only an account with a coordinated-care service can be chosen. */
  checkCoordinatedCareEligibility?: boolean;
  coordinatedCareServiceId?: number | null;
  isButton?: boolean;
  labelExtra?: string;
};

/** One choice of a list. */
export const ListItemSelect = (props: ListItemSelectProps) => {
  const { label, isSelected = false, onPress, icon, showSelectedIcon } = props;
  if (props.isButton) return <ListButton {...props} />;

  const isDisabled = Boolean(props.checkCoordinatedCareEligibility && !props.coordinatedCareServiceId);
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityRole="radio"
        accessibilityLabel={label}
        aria-checked={isSelected}
        disabled={isDisabled}
        style={styles.choice}
        onPress={onPress}
      >
        <Icon icon={icon} size={20} style={isDisabled && styles.faded} containerStyle={styles.icon} />
        <Text text={label} style={[styles.label, isSelected && styles.selected, isDisabled && styles.disabled]} />
        {showSelectedIcon && isSelected && <Icon icon={Icons.CHECK} size={20} />}
      </Touchable>
      <RowAction icon={props.rightIcon} tx={props.rightIconTx} rowLabel={label} onPress={props.onPressRightIcon} />
    </View>
  );
};

const ListButton = ({ label, labelExtra, onPress }: ListItemSelectProps) => (
  <Button onPress={onPress}>
    <Text style={styles.buttonLabel}>
      {label}
      {labelExtra && <Text text={labelExtra} style={[styles.buttonLabel, styles.underlined]} />}
    </Text>
  </Button>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xs },
  choice: { flex: 1, flexDirection: "row", alignItems: "center", minHeight: 46, paddingVertical: spacing.xxs },
  icon: { marginRight: spacing.xs },
  faded: { opacity: 0.3 },
  label: { flex: 1, minWidth: 0 },
  selected: { color: color.primary },
  disabled: { color: color.dim },
  buttonLabel: { color: color.textWhite, textAlign: "center" },
  underlined: { textDecorationLine: "underline" },
});
