import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { Facility } from "app/core/entities/search";
import { fullAddressText } from "app/core/helpers/addresses";
import { Icons } from "app/core/icons/Icons";
import { palette } from "app/core/theme/palette";
import { SHADOW_BIG } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";

/** Where a facility is. */
export const FacilityDetails = ({ facility }: { facility: Facility }) => (
  <View style={styles.card}>
    <Text preset="regularBoldTighter" text={facility.name} />
    <Text preset="regularTighter" text={fullAddressText(facility, true)} />
    {facility.parkingAvailable && (
      <View style={styles.parking}>
        <Icon icon={Icons.INFO} size={20} />
        <Text preset="smallGray" tx="details.parkingAvailableOnFacility" style={styles.parkingText} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { ...SHADOW_BIG, padding: spacing.s, borderRadius: 12, backgroundColor: palette.white },
  parking: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  parkingText: { flexShrink: 1 },
});
