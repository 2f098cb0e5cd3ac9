import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type DropDownButtonProps = {
  /** What is chosen here, for screen readers. */
  titleTx?: TxKey;
  text?: string;
  icon?: Icons;
  /** The menu is open. */
  visible?: boolean;
  /** Without it, the button only tells the choice. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const DropDownButton = ({ titleTx, text = "", icon, visible = false, onPress, style }: DropDownButtonProps) => {
  const choice = (
    <View style={styles.choice}>
      <Icon icon={icon} size={16} />
      <Text preset="regularTighter" text={text} style={styles.text} />
    </View>
  );
  if (!onPress) return <View style={[styles.button, style]}>{choice}</View>;
  return (
    <Touchable
      accessibilityLabel={[translate(titleTx).replace(/:$/, ""), text].filter(Boolean).join(": ")}
      aria-expanded={visible}
      style={[styles.button, style]}
      onPress={onPress}
    >
      {choice}
      <Icon icon={visible ? Icons.UP_ARROW : Icons.DOWN_ARROW} size={16} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    columnGap: spacing.xxs,
    minHeight: 46,
    paddingHorizontal: 12,
    paddingVertical: spacing.xxs,
    borderRadius: 6,
    backgroundColor: palette.lightPink,
  },
  choice: { flexDirection: "row", alignItems: "center", flexShrink: 1, columnGap: spacing.xxs },
  text: { flexShrink: 1, minWidth: 0 },
});
