/*
 * Draws one examination that an employee can choose, as a card with the facility, a timeline of
 * its parts and a button. It keeps no state: the window's width decides the layout, and presses
 * are handed to the parent's callbacks.
 */
import { StyleSheet, View } from "react-native";
import { Button } from "app/components/buttons/Button";
import { Separator } from "app/components/screen/Separator";
import { StepIndicatorVertical } from "app/components/screen/StepIndicatorVertical";
import { NamedCard } from "app/components/texts/NamedCard";
import { MEDIUM_SCREEN_MIN_WIDTH } from "app/core/constants";
import type { OccupationalVisitOption } from "app/core/entities/occupational";
import { FormatDateType } from "app/core/enums";
import { formatDate, formatDateLabel } from "app/core/helpers/dates";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { whiteCard } from "app/core/theme/surfaces";
import { FacilityInfoRow } from "app/search/slots/FacilityInfoRow";

/**
 * The width is passed in, so the card doesn't measure the window itself. The whole item goes back
 * through onPressCard, while onPressPersonnel gets just an id.
 */
type ListItemOccupationalScheduleProps = {
  item: OccupationalVisitOption;
  windowWidth: number;
  onPressCard: (item: OccupationalVisitOption) => unknown;
  onPressPersonnel: (personnelId: number) => void;
};

/**
 * Day, hour and facility, in this order, tell apart cards whose buttons all have the same words.
 */
const nameOf = ({ slotStart, facility }: OccupationalVisitOption) =>
  [formatDateLabel(slotStart), formatDate(slotStart, FormatDateType.HOURS_AND_MINUTES), facility.name].join(", ");

/** An employee's examination, which can have several parts. */
export const ListItemOccupationalSchedule = ({
  item,
  windowWidth,
  onPressCard,
  onPressPersonnel,
}: ListItemOccupationalScheduleProps) => {
  // A window of exactly the minimum width already counts as wide. The facility is blanked in the
  // timeline's data because it has a place of its own on the card. A part without a personnel id
  // reacts to no press, as the callback is skipped for it.
  const isWide = windowWidth >= MEDIUM_SCREEN_MIN_WIDTH;
  return (
    <View style={[styles.card, isWide && styles.row]}>
      <NamedCard name={nameOf(item)}>
        <View style={isWide && styles.quarter}>
          <FacilityInfoRow facility={item.facility} />
        </View>
        {!isWide && <Separator />}
        <StepIndicatorVertical
          data={{ ...item, facility: undefined }}
          forceDateWithDots
          mainContainer={isWide && styles.timeline}
          onPressPersonnel={(id) => id && onPressPersonnel(id)}
        />
        <Button preset="bookingPrimary" tx="common.select" style={styles.button} onPress={() => onPressCard(item)} />
      </NamedCard>
    </View>
  );
};

/**
 * In a row the facility takes a quarter of the width and the timeline, with flex 1, whatever the
 * button leaves.
 */
const styles = StyleSheet.create({
  card: {
    ...whiteCard,
    gap: spacing.xs,
    marginHorizontal: spacing.s,
    marginBottom: spacing.s,
    padding: spacing.s,
  },
  row: { flexDirection: "row", alignItems: "center" },
  quarter: { width: "25%" },
  timeline: { flex: 1, paddingRight: spacing.s, borderRightWidth: 1, borderRightColor: color.dim },
  button: { minWidth: 117 },
});
