import { StyleSheet, View } from "react-native";
import { ButtonIcon } from "app/components/buttons/ButtonIcon";
import { ListWithArrows } from "app/components/lists/ListWithArrows";
import { Heading } from "app/components/texts/Heading";
import { TextHint } from "app/components/texts/TextHint";
import { trackEvent } from "app/core/analytics";
import { DATA_LIMIT_XL } from "app/core/constants";
import type { FilterBadge } from "app/core/entities/search";
import { Icons } from "app/core/icons/Icons";
import { WINDOW_WIDTH } from "app/core/theme/metrics";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { ListItemScheduleHeaderFilters } from "app/search/slots/ListItemScheduleHeaderFilters";
import type { SlotListParams } from "app/search/slots/SlotListParams";

export type SummaryItem = { filterBadge: FilterBadge; onPress: () => void };

type ListScheduleHeaderFiltersProps = Pick<SlotListParams, "occupationalReferralMode" | "occupationalStep"> & {
  filters: SummaryItem[];
  isExpanded: boolean;
  setIsExpanded: () => void;
  showExpandButton: boolean;
  /** None while it isn't known. */
  scheduleTotal?: number;
};

/** Larger windows have room for all badges. */
const WIDEST_WITH_BUTTON = 1024;

const keyOf = ({ filterBadge: { id, filterName } }: SummaryItem) => `${id}-${filterName}`;

/** Above the free visits: the filters that have led to them, and how many there are. */
export const ListScheduleHeaderFilters = ({
  filters,
  isExpanded,
  setIsExpanded,
  showExpandButton,
  scheduleTotal,
  occupationalReferralMode,
  occupationalStep,
}: ListScheduleHeaderFiltersProps) => {
  const isRow = filters.length > 0 && !isExpanded;
  const renderBadge = ({ filterBadge, onPress }: SummaryItem) => (
    <ListItemScheduleHeaderFilters
      key={keyOf({ filterBadge, onPress })}
      filterBadge={filterBadge}
      isVertical={!isRow}
      onPress={() => {
        onPress();
        trackEvent("filters_popup_press", { type: filterBadge.filterName });
      }}
    />
  );
  const isLaboratory = occupationalReferralMode && occupationalStep === "laboratory";
  const isConsultation = occupationalReferralMode && occupationalStep === "consultation";
  return (
    <View>
      {isRow ? (
        <ListWithArrows
          data={filters}
          keyExtractor={keyOf}
          renderItem={({ item }) => renderBadge(item)}
          flatListStyle={styles.row}
        />
      ) : (
        <View style={styles.lines}>{filters.map(renderBadge)}</View>
      )}
      {showExpandButton && WINDOW_WIDTH <= WIDEST_WITH_BUTTON && (
        <ButtonIcon
          preset="transparent"
          tx={isExpanded ? "schedule.collapse" : "schedule.expand"}
          rightIcon={isExpanded ? Icons.UP_ARROW : Icons.DOWN_ARROW}
          aria-expanded={isExpanded}
          style={styles.expand}
          onPress={setIsExpanded}
        />
      )}
      {scheduleTotal !== undefined && (
        <Heading
          // The doctor's times come before the laboratory's, under the same title.
          level={isLaboratory ? 1 : 2}
          preset="section"
          tx={isLaboratory ? "search.availableLabAppointments" : "search.availableAppointmentsWithNumber"}
          txOptions={{ number: `(${scheduleTotal > DATA_LIMIT_XL ? `${DATA_LIMIT_XL}+` : scheduleTotal})` }}
          style={styles.title}
        />
      )}
      {isConsultation && (
        <View style={styles.hints}>
          <TextHint iconOnTop title={translate("occupationalMedicine.partnerFacilityInfo")} />
          <TextHint iconOnTop title={translate("occupationalMedicine.labInstruction")} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: "stretch", columnGap: spacing.xxs, paddingVertical: spacing.xxs, paddingHorizontal: spacing.s },
  lines: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: spacing.xxs,
    paddingTop: spacing.xxs,
    paddingHorizontal: spacing.s,
  },
  expand: { alignSelf: "flex-end", minHeight: 44, marginTop: 0, marginHorizontal: spacing.s },
  title: { paddingHorizontal: spacing.s },
  hints: { paddingHorizontal: spacing.s, paddingBottom: spacing.xxs },
});
