import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import { FormatDateType } from "app/core/enums";
import { type DateValue, formatDate, formatDateLabel } from "app/core/helpers/dates";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";

type DateBookingProps = {
  date?: DateValue;
  /** Greys what is over. */
  isEnded?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The calendar badge with the time and the day. */
export const DateBooking = ({ date, isEnded, style }: DateBookingProps) => {
  useEveryMinute();
  const grey = isEnded && styles.greyText;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.badge}>
        <Icon icon={Icons.CALENDAR} size={16} style={{ tintColor: isEnded ? palette.lightGrey : color.primary }} />
      </View>
      {date && (
        <View style={styles.texts}>
          <Text preset="big" text={formatDate(date, FormatDateType.HOURS_AND_MINUTES)} style={[styles.time, grey]} />
          <Text text={formatDateLabel(date)} style={[styles.day, grey]} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  badge: {
    ...SHADOW_LIGHT,
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: palette.white,
  },
  texts: { marginLeft: spacing.xs },
  time: { textAlign: "left" },
  day: { color: color.link, lineHeight: 20 },
  greyText: { color: palette.grey3 },
});
