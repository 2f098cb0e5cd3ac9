import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { color } from "app/core/theme/color";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

export type BadgeContent = { tx: TxKey; backgroundColor: string };

type BadgeInfoProps = {
  badgeContent: BadgeContent;
  style?: StyleProp<ViewStyle>;
  textPreset?: TextPreset;
};

/** The coloured badge that tells an item's status. The words stay dark on a tint, as few of the colours can be read. */
export const BadgeInfo = ({
  badgeContent: { tx, backgroundColor },
  style,
  textPreset = "smallTighter",
}: BadgeInfoProps) => (
  <View style={[styles.badge, { backgroundColor: color.transparentHex({ hex: backgroundColor, alpha: 0.15 }) }, style]}>
    <View style={[styles.dot, { backgroundColor }]} />
    <Text preset={textPreset} tx={tx} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    columnGap: spacing.xxs,
    paddingVertical: spacing.xxxs,
    paddingHorizontal: spacing.xxs,
    borderRadius: rounding.xxs,
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
  text: { flexShrink: 1 },
});
