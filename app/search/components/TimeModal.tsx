import { makeAutoObservable } from "mobx";
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ModalCard } from "app/components/modals/ModalCard";
import { SelectButtons } from "app/components/modals/SelectButtons";
import { Announcement } from "app/components/texts/Announcement";
import { Heading } from "app/components/texts/Heading";
import { Text } from "app/components/texts/Text";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { formatDate } from "app/core/helpers/dates";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { typography } from "app/core/theme/typography";
import { type TxKey, translate } from "app/core/translate";
import { TimeInput } from "app/platform/timeInput";
import { END_OF_DAY } from "app/search/filters/daysAndHours";

/** Times are texts such as "08:05", which sort as the clock runs. */
class TimeModalLocalStore {
  /** A full hour, as visits are, and never the last minute of the day. */
  startTime = formatDate(new Date(), "HH:00");
  endTime = END_OF_DAY;

  constructor(timeRange: FilterBadge["timeRange"]) {
    if (timeRange) {
      this.startTime = timeRange.start;
      this.endTime = timeRange.end;
    }
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Hardly any visit begins in one given minute. */
  get isError() {
    return this.startTime >= this.endTime;
  }

  onConfirmStartTime(time: string) {
    this.startTime = time;
  }

  onConfirmEndTime(time: string) {
    this.endTime = time;
  }

  submitTimeFilter(onSubmit: (badge: FilterBadge) => void) {
    onSubmit({
      id: CUSTOM_TIME_ID,
      title: `${this.startTime} - ${this.endTime}`,
      timeRange: { start: this.startTime, end: this.endTime },
      customType: true,
      filterName: Filters.TIME,
    });
  }
}

/** The rows that are always there have lower ids. */
const CUSTOM_TIME_ID = 6;

type TimeModalProps = {
  show: boolean;
  /** The patient's own hours, if there are any already. */
  customTimeFilter?: FilterBadge;
  onPressCancel: () => void;
  onPressSubmit: (badge: FilterBadge) => void;
};

/** Asks for a range of hours. */
export const TimeModal = ({ show, ...dialog }: TimeModalProps) => (
  <ModalCard visible={show} label={translate("timeModal.selectHours")} onRequestClose={dialog.onPressCancel}>
    <TimeRange {...dialog} />
  </ModalCard>
);

/** Comes anew with each opening of the dialog. */
const TimeRange = observer(function TimeRange({
  customTimeFilter,
  onPressCancel,
  onPressSubmit,
}: Omit<TimeModalProps, "show">) {
  const [local] = useState(() => new TimeModalLocalStore(customTimeFilter?.timeRange));
  return (
    <View style={styles.content}>
      <Heading level={1} preset="section" tx="timeModal.selectHours" style={styles.centred} />
      <View style={styles.row}>
        <Time labelTx="timeModal.from" time={local.startTime} onChange={local.onConfirmStartTime} />
        <Time labelTx="timeModal.to" time={local.endTime} onChange={local.onConfirmEndTime} />
      </View>
      {local.isError && <Announcement isAlert preset="error" tx="error.wrongTimeRange" style={styles.centred} />}
      <SelectButtons
        isReady={!local.isError}
        onCancel={onPressCancel}
        onSelect={() => local.submitTimeFilter(onPressSubmit)}
      />
    </View>
  );
});

type TimeProps = { labelTx: TxKey; time: string; onChange: (time: string) => void };

const Time = ({ labelTx, time, onChange }: TimeProps) => (
  <View style={styles.half}>
    <Text preset="small" tx={labelTx} />
    <View style={styles.frame}>
      <TimeInput label={translate(labelTx)} time={time} style={styles.time} onChange={onChange} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { padding: spacing.s, gap: spacing.s },
  centred: { textAlign: "center" },
  row: { flexDirection: "row", columnGap: spacing.s },
  half: { flex: 1 },
  frame: { borderWidth: 1, borderRadius: 6, borderColor: palette.pink },
  time: { padding: spacing.xs, color: color.text, fontFamily: typography.regular, fontSize: 16 },
});
