import { useState } from "react";
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "app/components/texts/Text";
import { DateBooking } from "app/components/visits/DateBooking";
import { MARKS_WIDTH, type PricePosition, StepEvent } from "app/components/visits/StepEvent";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import type { BookedPersonnel } from "app/core/entities/booking";
import type { ShortAddress } from "app/core/entities/search";
import { FormatDateType } from "app/core/enums";
import { townAndStreetText } from "app/core/helpers/addresses";
import { formatDate, formatDateLabel } from "app/core/helpers/dates";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";
import { palette } from "app/core/theme/palette";
import { spacing } from "app/core/theme/spacing";
import { isWeb } from "app/platform/flags";

type VisitPlan = {
  slotStart: string;
  /** None where the place is told elsewhere. */
  facility?: { name: string; address: ShortAddress };
  schedules: {
    name: string;
    time?: string;
    price?: number | null;
    personnel?: Pick<BookedPersonnel, "id" | "degree" | "firstName" | "lastName">;
  }[];
};

type StepIndicatorVerticalProps = {
  data: VisitPlan;
  /** Writes the day as a date even when it is today or tomorrow. */
  forceDateWithDots?: boolean;
  pricePosition?: PricePosition;
  onPressPersonnel?: (personnelId?: number) => void;
  mainContainer?: StyleProp<ViewStyle>;
};

/** The plan of a visit as a timeline: the day, the place, and each service in its turn. */
export const StepIndicatorVertical = ({
  data: { slotStart, facility, schedules },
  forceDateWithDots = false,
  pricePosition = "time",
  onPressPersonnel,
  mainContainer,
}: StepIndicatorVerticalProps) => {
  useEveryMinute();
  const [lastRowHeight, setLastRowHeight] = useState(0);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setLastRowHeight(nativeEvent.layout.height);
  const day = forceDateWithDots
    ? formatDate(slotStart, FormatDateType.DATE_WITH_DOTS_FORMAT)
    : formatDateLabel(slotStart);
  return (
    <View style={mainContainer}>
      <View style={[styles.line, { bottom: lastRowHeight - 4 }]} />
      <View style={styles.row}>
        <DateBooking style={styles.marks} />
        <Text preset={isWeb ? "regularPrimary" : "smallPrimary"} text={day} />
      </View>
      {facility && (
        <View style={styles.facility}>
          <Text preset="regularBold" text={facility.name} />
          <Text preset="small" text={townAndStreetText(facility.address)} />
        </View>
      )}
      {schedules.map(({ name, time, price, personnel }, index) => (
        <StepEvent
          // biome-ignore lint/suspicious/noArrayIndexKey: a visit can hold the same service twice
          key={index}
          names={[name]}
          time={time}
          price={price}
          pricePosition={pricePosition}
          personnelId={personnel?.id}
          doctor={formatFullPersonnelName(personnel?.degree, personnel?.firstName, personnel?.lastName)}
          onPressPersonnel={onPressPersonnel}
          onLayout={index === schedules.length - 1 ? measure : undefined}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { position: "absolute", top: 10, left: MARKS_WIDTH / 2 - 1, width: 2, backgroundColor: palette.brown42 },
  row: { flexDirection: "row", alignItems: "center" },
  marks: { width: MARKS_WIDTH, justifyContent: "center" },
  facility: { marginLeft: MARKS_WIDTH, marginTop: spacing.xxs },
});
