import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { trackEvent } from "app/core/analytics";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";
import { openCalendarApp } from "app/platform/calendar";
import { isWeb } from "app/platform/flags";

type CalendarReminderProps = {
  /** What the reminder would be about. */
  subTx?: TxKey;
  /** Takes the place of opening the calendar app. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

const openCalendar = () => {
  trackEvent("calendar_reminder_opened");
  openCalendarApp();
};

/** Invites to put a reminder into the phone's calendar. */
export const CalendarReminder = ({ subTx, onPress = openCalendar, style }: CalendarReminderProps) =>
  isWeb ? null : (
    <View style={[styles.box, style]}>
      <Icon icon={Icons.STETHOSCOPE_TAB} size={25} style={styles.icon} />
      <Text style={styles.text}>
        <Text
          text={translate("testResults.addReminderInTheCalendar").trimEnd()}
          style={styles.link}
          onPress={onPress}
        />
        {subTx && ` ${translate(subTx)}`}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: spacing.xs,
    padding: spacing.xs,
    borderRadius: rounding.xxs,
    backgroundColor: palette.lightPink,
  },
  icon: { tintColor: color.primary },
  text: { flex: 1, lineHeight: 24 },
  link: { color: color.primary, lineHeight: 24, textDecorationLine: "underline" },
});
