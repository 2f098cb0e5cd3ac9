import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Separator } from "app/components/screen/Separator";
import { FormattedTextItem } from "app/components/texts/FormattedTextItem";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";

const PREPARATIONS = [
  "bookings.prepareToVideoCall_1",
  "bookings.prepareToVideoCall_2",
  "bookings.prepareToVideoCall_3",
] as const;

/** How to get to a visit that takes place on the screen, and what to have ready. */
export const VideoInstructions = () => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <Icon icon={Icons.WIDEO} size={20} style={styles.icon} />
      <Text preset="regularBoldTighter" accessibilityRole="header" aria-level={2} tx="search.videoConsultation" />
    </View>
    <Separator />
    <Text preset="small" tx="bookings.videoCallInstruction" />
    <Text preset="smallBold" tx="bookings.howToPrepareToVideoCall" />
    {PREPARATIONS.map((tx) => (
      <FormattedTextItem key={tx} preset="small" tx={tx} color={color.secondary} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...SHADOW_LIGHT,
    gap: spacing.xxs,
    padding: spacing.s,
    borderRadius: rounding.xs,
    backgroundColor: palette.white,
  },
  heading: { flexDirection: "row", alignItems: "center", columnGap: spacing.xs },
  icon: { tintColor: color.primary },
});
