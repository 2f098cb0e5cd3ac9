/*
 * Draws one free visit as a card and reports presses on its button and on the doctor's name to the
 * parent. The doctor, price and button are built once, then placed either in a single row on wide
 * windows or under one another on narrow ones. The same card serves booking and moving a visit:
 * isChangeBooking changes the button's words and hides the price.
 */
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Separator } from "app/components/screen/Separator";
import { NamedCard } from "app/components/texts/NamedCard";
import { Text } from "app/components/texts/Text";
import { TextHint } from "app/components/texts/TextHint";
import { DateBooking } from "app/components/visits/DateBooking";
import type { ScheduleSlot, Service } from "app/core/entities/search";
import { FormatDateType } from "app/core/enums";
import { formatDate, formatDateLabel } from "app/core/helpers/dates";
import { formatFullPersonnelName } from "app/core/helpers/personnelName";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";
import { translate } from "app/core/translate";
import { SchedulePrice } from "app/search/components/SchedulePrice";
import { PersonnelLink } from "app/search/slots/PersonnelLink";
import { ServiceInfoRow } from "app/search/slots/ServiceInfoRow";

/**
 * The slot and the service may be missing, in which case nothing is drawn. Both callbacks receive
 * the slot, so a parent can pass the same two functions to every row. That matters because memo
 * compares props by identity: a function created anew on each render would make each card render
 * again.
 */
type ListItemScheduleProps = {
  schedule?: ScheduleSlot;
  service?: Pick<Partial<Service>, "serviceGroup">;
  selectedContractPrice?: number;
  isChangeBooking: boolean;
  windowWidth: number;
  onItemPress: (schedule: ScheduleSlot) => void;
  onPressPersonnel: (schedule: ScheduleSlot) => void;
};

/**
 * The row begins at 1024 inclusive, while the larger gaps need more than 1200. So 1023 is stacked,
 * 1024 and 1200 are rows with normal gaps, and 1201 is a row with large ones.
 */
const WIDE = 1024;
const VERY_WIDE = 1200;

/**
 * Empty parts are filtered out before joining, so a missing name leaves no stray comma.
 */
const nameOf = ({ slotStart, personnel: { degree, firstName, lastName }, facility }: ScheduleSlot) =>
  [
    formatDateLabel(slotStart),
    formatDate(slotStart, FormatDateType.HOURS_AND_MINUTES),
    formatFullPersonnelName(degree, firstName, lastName),
    facility.name,
  ]
    .filter(Boolean)
    .join(", ");

/** A free visit. */
export const ListItemSchedule = memo(function ListItemSchedule({
  schedule,
  service,
  selectedContractPrice,
  isChangeBooking,
  windowWidth,
  onItemPress,
  onPressPersonnel,
}: ListItemScheduleProps) {
  // The checks below rely on both being present. No hook is called in this component, so returning
  // early is allowed.
  if (!service || !schedule) return null;
  const { isExternalDoctor, firstName, lastName } = schedule.personnel;
  const isWide = windowWidth >= WIDE;

  // The link needs both names. The hint about access to the history is independent of it and
  // appears for external doctors only.
  const doctor = (
    <View style={isWide && styles.half}>
      {firstName && lastName && (
        <PersonnelLink
          schedule={schedule}
          preset={isWide ? "linkColored" : undefined}
          onPressPersonnel={() => onPressPersonnel(schedule)}
        />
      )}
      {isExternalDoctor && <TextHint title={translate("schedule.fullAccessToHistory")} />}
    </View>
  );
  // Boolean turns a price of 0 or undefined into false, which React doesn't draw, whereas a bare 0
  // would be rendered as a text outside Text and fail in React Native. So 168 is shown, 0 isn't,
  // and neither is while a visit is being moved.
  const price = Boolean(selectedContractPrice) && !isChangeBooking && (
    <View style={styles.price}>
      <SchedulePrice price={Number(selectedContractPrice)} />
    </View>
  );
  // These words begin the button's name, by which the tests tell "Umów" from "Wybierz termin".
  const button = (
    <Button
      preset="bookingPrimary"
      tx={isChangeBooking ? "schedule.selectBooking" : "schedule.book"}
      style={isWide && styles.buttonAtEnd}
      onPress={() => onItemPress(schedule)}
    />
  );
  // An external doctor's visit gets a coloured border and a band across the top in either layout.
  // The band stands outside the padded content, so it reaches both edges of the card.
  return (
    <View style={[styles.card, isExternalDoctor && styles.urgentCard]}>
      <NamedCard name={nameOf(schedule)}>
        {isExternalDoctor && (
          <View style={styles.band}>
            <Text preset="smallWhiteBold" tx="schedule.urgentConsultation" />
          </View>
        )}
        {isWide ? (
          <View style={[styles.content, styles.row, windowWidth > VERY_WIDE && styles.veryWide]}>
            <DateBooking date={schedule.slotStart} style={styles.date} />
            <View style={styles.divider} />
            <View style={styles.half}>
              <ServiceInfoRow schedule={schedule} service={service} size={18} />
            </View>
            {doctor}
            {price}
            {button}
          </View>
        ) : (
          <View style={styles.content}>
            <ServiceInfoRow schedule={schedule} service={service} />
            {doctor}
            <Separator />
            <View style={styles.dateAndPrice}>
              <DateBooking date={schedule.slotStart} />
              {price}
            </View>
            {button}
          </View>
        )}
      </NamedCard>
    </View>
  );
});

/**
 * The automatic left margin pushes the price to the far end of its line. In a row, the service and
 * the doctor share the space left by the fixed parts equally, as both use half.
 */
const styles = StyleSheet.create({
  card: {
    ...whiteCard,
    marginHorizontal: spacing.s,
    marginBottom: spacing.s,
  },
  urgentCard: { borderWidth: 1, borderColor: color.primary },
  band: {
    alignItems: "center",
    paddingVertical: spacing.xxxs,
    paddingHorizontal: spacing.s,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: color.primary,
  },
  content: { gap: spacing.xxs, padding: spacing.s },
  dateAndPrice: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: spacing.xxs },
  price: { marginLeft: "auto" },
  row: { flexDirection: "row", alignItems: "center", columnGap: spacing.s },
  veryWide: { columnGap: spacing.xl },
  // "jutro" takes as much room as a date, so that the rows are in line.
  date: { minWidth: 140 },
  divider: { alignSelf: "stretch", width: 1, backgroundColor: color.dim },
  half: { flex: 1 },
  buttonAtEnd: { minWidth: 117, marginTop: 0 },
});
