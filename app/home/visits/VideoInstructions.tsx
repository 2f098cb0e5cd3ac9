import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Separator } from "app/components/screen/Separator";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { VideoPreparations } from "app/components/visits/VideoPreparations";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";

/** How to get to a visit that takes place on the screen, and what to have ready. */
export const VideoInstructions = () => (
  <View style={styles.card}>
    <View style={styles.heading}>
      <Icon icon={Icons.WIDEO} size={20} style={styles.icon} />
      <Heading preset="regularBoldTighter" tx="search.videoConsultation" />
    </View>
    <Separator />
    <Text preset="small" tx="bookings.videoCallInstruction" />
    <VideoPreparations titlePreset="smallBold" preset="small" />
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
