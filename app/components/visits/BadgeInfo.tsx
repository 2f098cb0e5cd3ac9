import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "app/components/texts/Text";
import type { TextPreset } from "app/components/texts/textPresets";
import { color } from "app/core/theme/color";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import type { TxKey } from "app/core/translate";

type BadgeInfoProps = {
  badgeContent: { tx: TxKey; backgroundColor: string };
  style?: StyleProp<ViewStyle>;
  textPreset?: TextPreset;
};

/** The coloured badge that tells an item's status. */
export const BadgeInfo = ({
  badgeContent: { tx, backgroundColor },
  style,
  textPreset = "smallWhite",
}: BadgeInfoProps) => (
  <View style={[styles.badge, style, { backgroundColor }]}>
    <Text preset={textPreset} tx={tx} />
  </View>
);

const styles = StyleSheet.create({
  badge: {
    flexDirection: "row",
    alignSelf: "flex-start",
    padding: spacing.xxxs,
    borderRadius: rounding.xxxs,
    backgroundColor: color.success,
  },
});
