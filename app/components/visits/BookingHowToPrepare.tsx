import { StyleSheet, View } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";

/** Leads to what the patient has to do before the visit. */
export const BookingHowToPrepare = ({ onPressHowToPrepare }: { onPressHowToPrepare: () => void }) => (
  <View style={styles.row}>
    <Icon icon={Icons.INFO} size={18} style={styles.icon} />
    <Text preset="smallTighter" style={styles.text}>
      {`${translate("bookings.prepareForYourVisit")} `}
      <Text preset="linkSmallColored" tx="bookings.checkHowToPrepare" onPress={onPressHowToPrepare} />
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.xxs },
  icon: { tintColor: color.secondary },
  text: { flex: 1 },
});
