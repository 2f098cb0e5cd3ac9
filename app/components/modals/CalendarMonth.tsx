import { useEffect, useMemo, useRef } from "react";
import { PanResponder, StyleSheet, useWindowDimensions, View, type ViewInstance } from "react-native";
import { Icon } from "app/components/media/Icon";
import { CalendarDay } from "app/components/modals/CalendarDay";
import type { DayMark } from "app/components/modals/CalendarModalLocalStore";
import { addDays, addMonths, getWeeks } from "app/components/modals/monthGrid";
import { Announcement } from "app/components/texts/Announcement";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { moveFocus } from "app/platform/moveFocus";
import { walkThroughDays } from "app/platform/pressWithKeys";

type CalendarMonthProps = {
  /** A day of the month to show, from which keys go on. */
  currentDate: string;
  markedDates: Record<string, DayMark>;
  minDate: string;
  maxDate: string;
  onChangeMonth: (day: string) => void;
  onDayPress: (day: string) => void;
};

const SWIPE = 40;

/** One month as a grid of days; a swipe turns the page. */
export const CalendarMonth = ({
  currentDate,
  markedDates,
  minDate,
  maxDate,
  onChangeMonth,
  onDayPress,
}: CalendarMonthProps) => {
  const { panHandlers } = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
        onPanResponderRelease: (_, { dx }) => {
          if (Math.abs(dx) > SWIPE) onChangeMonth(addMonths(currentDate, dx < 0 ? 1 : -1));
        },
      }),
    [currentDate, onChangeMonth],
  );
  const { stop, day: dayOfStop, keys } = useDayKeys(currentDate, minDate, maxDate, onChangeMonth);
  return (
    <View {...panHandlers} style={styles.month}>
      <MonthHeader currentDate={currentDate} onChangeMonth={onChangeMonth} />
      <Weekdays />
      {getWeeks(currentDate).map((week, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: weeks stay in their places
        <View key={index} {...keys} style={styles.week}>
          {week.map((day, weekday) =>
            day ? (
              <CalendarDay
                key={day}
                ref={day === dayOfStop ? stop : undefined}
                day={day}
                mark={markedDates[day]}
                isDisabled={day < minDate || day > maxDate}
                onPress={onDayPress}
              />
            ) : (
              // biome-ignore lint/suspicious/noArrayIndexKey: an empty place has nothing else
              <View key={weekday} style={styles.empty} />
            ),
          )}
        </View>
      ))}
    </View>
  );
};

/** In a browser a month is one stop of Tab, and the arrow keys lead from day to day, into other months too. */
const useDayKeys = (currentDate: string, minDate: string, maxDate: string, onChange: (day: string) => void) => {
  const stop = useRef<ViewInstance>(null);
  const isWalking = useRef(false);
  const toOpenDay = (day: string) => (day < minDate ? minDate : day > maxDate ? maxDate : day);
  const day = toOpenDay(currentDate);
  useEffect(() => {
    if (isWalking.current) moveFocus(stop.current);
    isWalking.current = false;
  });
  const keys = walkThroughDays((days) => {
    const next = toOpenDay(addDays(day, days));
    isWalking.current = next !== day;
    onChange(next);
  });
  return { stop, day, keys };
};

const MonthHeader = ({ currentDate, onChangeMonth }: Pick<CalendarMonthProps, "currentDate" | "onChangeMonth">) => {
  const month = translate("months")[Number(currentDate.slice(5, 7)) - 1];
  const arrow = (step: number) => (
    <Icon
      icon={Icons.UP_ARROW_BROWN}
      size={18}
      accessibilityLabel={translate(step < 0 ? "overlays.previousMonth" : "overlays.nextMonth")}
      style={{ transform: [{ rotate: `${90 * step}deg` }] }}
      containerStyle={styles.arrow}
      onPress={() => onChangeMonth(addMonths(currentDate, step))}
    />
  );
  return (
    <View style={styles.header}>
      {arrow(-1)}
      <Announcement onlyChanges text={`${month} ${currentDate.slice(0, 4)}`} style={styles.name} />
      {arrow(1)}
    </View>
  );
};

/** The longest short name of a weekday, in letters of the usual size. */
const NAME_WIDTH = 36;

const Weekdays = () => {
  const { width, fontScale } = useWindowDimensions();
  const hasRoom = (width - 2 * spacing.xl) / 7 >= NAME_WIDTH * fontScale;
  const [sunday, ...others] = translate(hasRoom ? "weekdaysShort" : "overlays.weekdaysShortest");
  return (
    <View style={styles.week}>
      {[...others, sunday].map((name) => (
        <Text key={name} preset="smallerMinus" text={name} style={styles.weekday} />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  // Six weeks for every month, so that nothing below moves when the page turns.
  month: { minHeight: 330 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  arrow: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  name: { flexShrink: 1, textAlign: "center" },
  week: { flexDirection: "row" },
  weekday: { flex: 1, textAlign: "center", paddingVertical: spacing.xxxs },
  empty: { flex: 1, height: 44 },
});
