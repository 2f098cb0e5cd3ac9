import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import type { ShortAddress } from "app/core/entities/search";
import { townAndStreetText } from "app/core/helpers/addresses";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

type FacilityInfoRowProps = {
  facility: { name: string; address: ShortAddress };
  /** From the patient, who looks for what is near. */
  distance?: string | null;
};

/** Where a visit takes place. */
export const FacilityInfoRow = ({ facility: { name, address }, distance }: FacilityInfoRowProps) => (
  <View style={styles.facility}>
    <Text preset="regularBoldTighter" text={name} />
    <Text preset="smallTighter" text={townAndStreetText(address)} />
    {Boolean(distance) && (
      <View style={styles.distance}>
        <Icon icon={Icons.LOCATION} size={20} style={styles.pin} />
        <Text preset="smallTighter" text={distance} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  facility: { flexShrink: 1 },
  distance: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxxs },
  pin: { tintColor: color.primary },
});
