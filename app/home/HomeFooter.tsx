import { StyleSheet, View, type ViewStyle } from "react-native";
import { Button } from "app/components/buttons/Button";
import { gradientFooterColors } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";

/** The web version has no tab bar to book from. */
export const HomeFooter = ({ onPressBooking }: { onPressBooking: () => void }) => (
  <View style={styles.bar}>
    <Button preset="secondary" tx="schedule.bookRegistration" style={styles.button} onPress={onPressBooking} />
  </View>
);

export const HOME_FOOTER_HEIGHT = 144;

const styles = StyleSheet.create({
  bar: {
    position: "absolute",
    bottom: 0,
    left: 0,
    right: 0,
    flexDirection: "row",
    justifyContent: "center",
    alignItems: "flex-end",
    gap: spacing.s,
    height: HOME_FOOTER_HEIGHT,
    padding: spacing.l,
    pointerEvents: "box-none",
    backgroundImage: `linear-gradient(${gradientFooterColors.join()})`,
  } as ViewStyle,
  button: { flexGrow: 1, maxWidth: 300 },
});
