import { observer } from "mobx-react-lite";
import { useState } from "react";
import { ScrollView, StyleSheet, useWindowDimensions } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { MoreBelow } from "app/components/lists/MoreBelow";
import {
  type CalendarAnswer,
  CalendarModalLocalStore,
  getToday,
  toDay,
} from "app/components/modals/CalendarModalLocalStore";
import { CalendarMonth } from "app/components/modals/CalendarMonth";
import { ModalCard } from "app/components/modals/ModalCard";
import { SelectButtons } from "app/components/modals/SelectButtons";
import { Announcement } from "app/components/texts/Announcement";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import { addTimeToDate, type DateValue } from "app/core/helpers/dates";
import { palette } from "app/core/theme/palette";
import { SHADOW_NORMAL } from "app/core/theme/shadows";
import { spacing } from "app/core/theme/spacing";
import { type TxKey, translate } from "app/core/translate";

type CalendarModalProps = {
  show: boolean;
  onPressSubmit: (answer: CalendarAnswer) => void;
  onPressCancel: () => void;
  /** A range that is already chosen. */
  calendarItem?: { startDate?: DateValue; endDate?: DateValue } | null;
  /** The first and last day that can be chosen, as "yyyy-MM-dd" texts. */
  minDate?: string;
  maxDate?: string;
  /** False for a single day. */
  multiselect?: boolean;
  /** A range needs both ends. */
  onlyMultiselect?: boolean;
  title?: string;
  titleTx?: TxKey;
};

const inOneYear = () => toDay(addTimeToDate(getToday(), { years: 1 }));

/** Asks for a range of days, or for one day. */
export const CalendarModal = ({
  show,
  title = translate("calendar.title"),
  titleTx,
  ...calendar
}: CalendarModalProps) => {
  const { width, height } = useWindowDimensions();
  const question = titleTx ? translate(titleTx) : title;
  return (
    <ModalCard
      visible={show}
      label={question}
      style={[styles.card, { width: width - 2 * spacing.s, minHeight: Math.min(570, height * 0.9) }]}
    >
      <Calendar question={question} {...calendar} />
    </ModalCard>
  );
};

type CalendarProps = Omit<CalendarModalProps, "show" | "title" | "titleTx"> & { question: string };

/** Comes anew with each opening of the dialog. */
const Calendar = observer(function Calendar({
  question,
  onPressSubmit,
  onPressCancel,
  calendarItem,
  minDate = getToday(),
  maxDate = inOneYear(),
  multiselect = true,
  onlyMultiselect = false,
}: CalendarProps) {
  const [local] = useState(() => new CalendarModalLocalStore(multiselect, onlyMultiselect, calendarItem));
  useEveryMinute(local.followDay);
  return (
    <>
      <MoreBelow style={styles.scroll}>
        <ScrollView contentContainerStyle={styles.content}>
          {Boolean(question) && <Heading level={1} text={question} style={styles.title} />}
          <Announcement onlyChanges preset="description" text={local.selectedDatesInfo} style={styles.range} />
          <CalendarMonth
            currentDate={local.currentDate}
            markedDates={local.markedDates}
            minDate={minDate}
            maxDate={maxDate}
            onChangeMonth={local.setCurrentDate}
            onDayPress={local.onDayPress}
          />
          <Touchable style={styles.clear} onPress={local.clearDates}>
            <Text preset="bold" tx="calendar.clear" style={styles.clearLabel} />
          </Touchable>
        </ScrollView>
      </MoreBelow>
      <SelectButtons
        isReady={!local.disabledButtonSelect}
        style={styles.buttons}
        onCancel={onPressCancel}
        onSelect={() => local.submitDate(onPressSubmit)}
      />
    </>
  );
});

const styles = StyleSheet.create({
  card: { ...SHADOW_NORMAL, maxWidth: 480 },
  scroll: { flexGrow: 1 },
  content: { padding: spacing.s, paddingBottom: 0 },
  title: { textAlign: "center" },
  range: { minHeight: 50, paddingVertical: spacing.xs },
  clear: { alignSelf: "flex-start", minHeight: 44, justifyContent: "center" },
  clearLabel: { color: palette.brown },
  buttons: { padding: spacing.s },
});
