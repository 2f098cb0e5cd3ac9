/*
 * Draws a pressable row with a label that fills the width and an icon after it. The caller's style
 * and textStyle come last in their arrays, so they override the card's own values.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

/**
 * tx and text are both optional and both are handed to Text, so the type doesn't force a caller to
 * give a label.
 */
type BottomNavigationButtonProps = {
  tx?: TxKey;
  text?: string;
  icon: Icons;
  size?: number;
  numberOfLines?: number;
  hideButton?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/** A white card that leads to another way of signing in. */
export const BottomNavigationButton = ({
  tx,
  text,
  icon,
  size = 25,
  numberOfLines,
  hideButton,
  onPress,
  style,
  textStyle,
  testID,
}: BottomNavigationButtonProps) => {
  // Returning null leaves no empty card or gap of its own behind.
  if (hideButton) return null;
  return (
    <Touchable testID={testID} style={[styles.card, style]} onPress={onPress}>
      <Text preset="regular" tx={tx} text={text} numberOfLines={numberOfLines} style={[styles.text, textStyle]} />
      <Icon icon={icon} size={size} style={styles.icon} />
    </Touchable>
  );
};

/**
 * minHeight instead of a fixed height lets the card grow when the label wraps, and flex: 1 keeps
 * the icon at the far edge.
 */
const styles = StyleSheet.create({
  card: {
    ...SHADOW_LIGHT,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.xs,
    minHeight: 56,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
    borderRadius: 14,
    backgroundColor: palette.white,
  },
  text: { flex: 1, lineHeight: 24 },
  icon: { tintColor: color.primary },
});
