import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { RowAction } from "app/components/buttons/RowAction";
import { Touchable } from "app/components/buttons/Touchable";
import { Text } from "app/components/texts/Text";
import type { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { fontSize } from "app/core/theme/fontSize";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type DropDownListItemProps = {
  label?: string;
  /** False for the current item. */
  isValueCorrect?: boolean;
  /** The two parts of a text in place of the label, the second one underlined. */
  descriptionTx?: TxKey;
  descriptionExtraTx?: TxKey;
  /** An action of its own at the end of the row. */
  rightIcon?: Icons;
  rightIconTx?: TxKey;
  onPressItem?: () => void;
  onPressRightIcon?: () => void;
  checkCoordinatedCareEligibility?: boolean;
  coordinatedCareServiceId?: number | null;
  actualMenuItemContainerStyle?: StyleProp<ViewStyle>;
  actualMenuItemTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** One row of a drop-down's menu. */
export const DropDownListItem = (props: DropDownListItemProps) => {
  const { label, isValueCorrect = true, descriptionTx, descriptionExtraTx } = props;
  const isDisabled = Boolean(props.checkCoordinatedCareEligibility && !props.coordinatedCareServiceId);
  const isCurrent = !isValueCorrect;
  return (
    <View style={[styles.row, props.style, isCurrent && props.actualMenuItemContainerStyle]}>
      <Touchable
        accessibilityRole={descriptionTx ? "button" : "radio"}
        aria-checked={descriptionTx ? undefined : isCurrent}
        disabled={isDisabled}
        style={styles.choice}
        onPress={props.onPressItem}
      >
        {Boolean(label) && (
          <Text
            preset={isCurrent ? "error" : "regular"}
            text={label}
            style={[
              styles.label,
              props.textStyle,
              isCurrent && props.actualMenuItemTextStyle,
              isDisabled && styles.disabled,
            ]}
          />
        )}
        {descriptionTx && (
          <Text preset="smallTighter" style={styles.description}>
            {translate(descriptionTx)}
            {descriptionExtraTx && (
              <Text preset="smallTighter" tx={descriptionExtraTx} style={[styles.description, styles.underlined]} />
            )}
          </Text>
        )}
      </Touchable>
      <RowAction icon={props.rightIcon} tx={props.rightIconTx} rowLabel={label} onPress={props.onPressRightIcon} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", columnGap: spacing.xxs },
  choice: { flex: 1, flexDirection: "row", alignItems: "center", minHeight: 46, paddingVertical: spacing.xxs },
  label: { flex: 1, minWidth: 0, fontSize: fontSize.regular, lineHeight: 30 },
  disabled: { color: color.dim },
  description: { flex: 1, color: color.textWhite, lineHeight: 20, textAlign: "center" },
  underlined: { textDecorationLine: "underline" },
});
