import { StyleSheet, View } from "react-native";
import { ButtonIcon } from "app/components/buttons/ButtonIcon";
import { Icon } from "app/components/media/Icon";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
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
  <View style={[styles.strip, isArchived && styles.past]}>
    {!vertical && <Icon icon={Icons.BOOKING_DOCTOR} size={105} />}
    {!isArchived && (
      <View style={vertical ? styles.row : styles.column}>
        <ButtonIcon
          preset="bookingCard"
          size={14}
          leftIcon={Icons.CALENDAR_CHANGE}
          tx="bookings.changeDate"
          onPress={onPressChangeDateIcon}
        />
        <ButtonIcon
          preset="bookingCard"
          size={14}
          leftIcon={Icons.CALENDAR_REMOVE}
          tx="bookings.cancel"
          onPress={onPressDeleteBookingIcon}
        />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  strip: { flexDirection: "row", alignItems: "flex-end", paddingHorizontal: spacing.s, backgroundColor: color.primary },
  past: { backgroundColor: palette.lightGrey },
  row: { flexDirection: "row", flexWrap: "wrap", columnGap: spacing.xs, paddingBottom: spacing.xxs },
  column: { alignSelf: "center", paddingBottom: spacing.xxs },
});
