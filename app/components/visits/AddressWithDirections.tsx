import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { navigateToFacility } from "app/components/visits/navigateToFacility";
import type { VisitFacility } from "app/core/entities/search";
import { fullAddressText } from "app/core/helpers/addresses";
import { hasPosition } from "app/core/helpers/hasPosition";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

type AddressWithDirectionsProps = {
  facility?: Pick<VisitFacility, "name" | "address">;
  /** Shown when there is no facility. */
  name?: string;
  style?: StyleProp<ViewStyle>;
};

/** Where a visit takes place, with the way there. */
export const AddressWithDirections = ({ facility, name, style }: AddressWithDirectionsProps) => {
  return (
    <View style={[styles.row, style]}>
      <Icon icon={Icons.HOME} size={16} style={styles.icon} containerStyle={styles.iconArea} />
      <Text preset="small" style={styles.text}>
        {facility ? fullAddressText(facility) : name}
        {facility && hasPosition(facility.address) && (
          <>
            {"  "}
            <Text
              preset="linkSmallColored"
              tx="map.navigate"
              style={styles.link}
              onPress={() => navigateToFacility(facility)}
            />
          </>
        )}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", columnGap: spacing.xxs },
  iconArea: { marginTop: spacing.xxxs },
  icon: { tintColor: color.primary },
  text: { flex: 1 },
  link: { lineHeight: 24 },
});
