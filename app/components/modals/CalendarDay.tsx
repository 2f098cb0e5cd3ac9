import type { Ref } from "react";
import { StyleSheet, View, type ViewInstance } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import type { DayMark } from "app/components/modals/CalendarModalLocalStore";
import { Text } from "app/components/texts/Text";
import { formatDate } from "app/core/helpers/dates";
import { palette } from "app/core/theme/palette";
import { type TxKey, translate } from "app/core/translate";
import { stopTab } from "app/platform/pressWithKeys";

type CalendarDayProps = {
  /** Of the day at which Tab stops. */
  ref?: Ref<ViewInstance>;
  day: string;
  mark?: DayMark;
  isDisabled: boolean;
  onPress: (day: string) => void;
};

const spokenMarks: Record<DayMark, TxKey> = {
  today: "calendar.today",
  single: "overlays.chosenDay",
  start: "overlays.firstDay",
  end: "overlays.lastDay",
  between: "overlays.dayBetween",
};

const nameOf = (day: string, mark?: DayMark) =>
  [formatDate(day, "EEEE, d MMMM yyyy"), mark && translate(spokenMarks[mark])].filter(Boolean).join(", ");

export const CalendarDay = ({ ref, day, mark, isDisabled, onPress }: CalendarDayProps) => (
  <Touchable
    ref={ref}
    {...stopTab(ref !== undefined)}
    accessibilityLabel={nameOf(day, mark)}
    disabled={isDisabled}
    style={styles.day}
    onPress={() => onPress(day)}
  >
    <View style={[styles.period, mark && styles[mark]]}>
      <Text
        preset="small"
        text={String(Number(day.slice(-2)))}
        style={[mark === "today" && styles.todayNumber, isDisabled && styles.disabledNumber]}
      />
    </View>
  </Touchable>
);

const RADIUS = 18;
const roundedStart = { borderTopStartRadius: RADIUS, borderBottomStartRadius: RADIUS };
const roundedEnd = { borderTopEndRadius: RADIUS, borderBottomEndRadius: RADIUS };

const styles = StyleSheet.create({
  day: { flex: 1, height: 44, justifyContent: "center" },
  period: { height: 2 * RADIUS, alignItems: "center", justifyContent: "center" },
  // Only framed: filled is what is chosen.
  today: { ...roundedStart, ...roundedEnd, borderWidth: 1, borderColor: palette.brown },
  single: { ...roundedStart, ...roundedEnd, backgroundColor: palette.orange },
  start: { ...roundedStart, backgroundColor: palette.orange },
  end: { ...roundedEnd, backgroundColor: palette.orange },
  between: { backgroundColor: palette.orangeOpacity },
  todayNumber: { color: palette.brown },
  disabledNumber: { color: palette.lightGrey2 },
});
