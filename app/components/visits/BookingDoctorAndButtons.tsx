import { StyleSheet, View } from "react-native";
import { ButtonIcon } from "app/components/buttons/ButtonIcon";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { fontSize } from "app/core/theme/fontSize";
import { spacing } from "app/core/theme/spacing";

type BookingDoctorAndButtonsProps = {
  /** What is over can't be changed any more. */
  isArchived: boolean;
  vertical: boolean;
  onPressChangeDateIcon: () => void;
  onPressDeleteBookingIcon: () => void;
};

export const BookingDoctorAndButtons = ({
  isArchived,
  vertical,
  onPressChangeDateIcon,
  onPressDeleteBookingIcon,
}: BookingDoctorAndButtonsProps) => (
  <View style={styles.strip}>
    {!vertical && <Icon icon={Icons.BOOKING_DOCTOR} size={98} />}
    {!isArchived && (
      <View style={vertical ? styles.row : styles.column}>
        <ButtonIcon
          preset="bookingCard"
          size={14}
          leftIcon={Icons.CALENDAR_CHANGE}
          tx="bookings.changeDate"
          textStyle={styles.label}
          style={vertical ? styles.wide : styles.full}
          onPress={onPressChangeDateIcon}
        />
        <ButtonIcon
          preset="bookingCard"
          size={14}
          leftIcon={Icons.CALENDAR_REMOVE}
          tx="bookings.cancel"
          textStyle={styles.label}
          style={vertical ? styles.wide : styles.full}
          onPress={onPressDeleteBookingIcon}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  strip: { flexDirection: "row", alignItems: "flex-end", paddingHorizontal: spacing.s },
  row: { flex: 1, flexDirection: "row", flexWrap: "wrap", columnGap: spacing.xs },
  column: { flex: 1, alignSelf: "center" },
  label: { fontSize: fontSize.small },
  wide: { flexGrow: 1 },
  // On wider phones, with their larger text, the words need all of it.
  full: { width: "100%" },
});
