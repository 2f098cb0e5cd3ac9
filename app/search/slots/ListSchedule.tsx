import { type ReactElement, useCallback, useMemo } from "react";
import { SectionList, StyleSheet } from "react-native";
import { GuardedRow } from "app/components/lists/GuardedRow";
import { useSeenEnd } from "app/components/lists/useSeenEnd";
import { wideColumn } from "app/components/screen/pageContent";
import { Heading } from "app/components/texts/Heading";
import { trackEvent } from "app/core/analytics";
import { SELF_PAYMENT_ID } from "app/core/constants";
import type { OccupationalVisitOption } from "app/core/entities/occupational";
import type { Contract, ScheduleSlot, Service } from "app/core/entities/search";
import { formatDateLabel } from "app/core/helpers/dates";
import { titleCase } from "app/core/helpers/texts";
import { color } from "app/core/theme/color";
import { spacing } from "app/core/theme/spacing";
import { ListCell } from "app/platform/listCell";
import { keyOfSlot } from "app/search/SlotStore";
import { ListItemOccupationalSchedule } from "app/search/slots/ListItemOccupationalSchedule";
import { ListItemSchedule } from "app/search/slots/ListItemSchedule";

export type FreeVisit = ScheduleSlot | OccupationalVisitOption;

export const isSlot = (visit: FreeVisit): visit is ScheduleSlot => "localId" in visit;

type ListScheduleProps = {
  scheduleArray: FreeVisit[];
  service?: Pick<Partial<Service>, "serviceGroup">;
  /** Who can pay for a visit, with prices, beginning with who does unless the patient says otherwise. */
  payersOf: (visit: ScheduleSlot) => Contract[];
  windowWidth: number;
  isChangeBooking: boolean;
  headerComponent: ReactElement;
  emptyComponent: ReactElement;
  footerComponent?: ReactElement;
  onEndReached?: () => unknown;
  onPressCard: (visit: FreeVisit) => unknown;
  navigateToPersonnel: (personnelId: number) => void;
};

/** Each day once, in the order of its first visit. */
export const groupByDay = (visits: FreeVisit[]) => {
  const days = new Map<string, FreeVisit[]>();
  for (const visit of visits) {
    const day = formatDateLabel(visit.slotStart);
    const known = days.get(day);
    if (known) known.push(visit);
    else days.set(day, [visit]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
};

/** A price of 0 is one too: the payer bears the costs. */
export const priceOf = ({ contracts }: ScheduleSlot, [payer]: Contract[]) =>
  payer?.price ?? contracts.find(({ id }) => id === SELF_PAYMENT_ID)?.price;

const keyOf = (visit: FreeVisit) => (isSlot(visit) ? keyOfSlot(visit) : visit.uuid);

/** Few enough to be drawn between two frames while scrolling. */
const CARDS_AT_ONCE = 3;

/** Free visits by day. */
export const ListSchedule = ({
  scheduleArray,
  service,
  payersOf,
  windowWidth,
  isChangeBooking,
  headerComponent,
  emptyComponent,
  footerComponent,
  onEndReached,
  onPressCard,
  navigateToPersonnel,
}: ListScheduleProps) => {
  const sections = useMemo(() => groupByDay(scheduleArray), [scheduleArray]);
  const onViewableItemsChanged = useSeenEnd(scheduleArray, onEndReached);
  const openProfile = useCallback(
    ({ personnel }: ScheduleSlot) => {
      if (personnel.id === undefined) return;
      trackEvent("schedule_open_doctors_profile");
      navigateToPersonnel(personnel.id);
    },
    [navigateToPersonnel],
  );
  const renderItem = useCallback(
    ({ item }: { item: FreeVisit }) =>
      isSlot(item) ? (
        <ListItemSchedule
          schedule={item}
          service={service}
          selectedContractPrice={priceOf(item, payersOf(item))}
          isChangeBooking={isChangeBooking}
          windowWidth={windowWidth}
          onItemPress={onPressCard}
          onPressPersonnel={openProfile}
        />
      ) : (
        <ListItemOccupationalSchedule
          item={item}
          windowWidth={windowWidth}
          onPressCard={onPressCard}
          onPressPersonnel={navigateToPersonnel}
        />
      ),
    [service, payersOf, isChangeBooking, windowWidth, onPressCard, openProfile, navigateToPersonnel],
  );
  return (
    <SectionList
      sections={sections}
      keyExtractor={keyOf}
      renderItem={(row) => <GuardedRow row={row} renderItem={renderItem} />}
      renderSectionHeader={renderDay}
      stickySectionHeadersEnabled
      CellRendererComponent={ListCell}
      initialNumToRender={CARDS_AT_ONCE}
      maxToRenderPerBatch={CARDS_AT_ONCE}
      windowSize={7}
      contentContainerStyle={wideColumn}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={headerComponent}
      ListEmptyComponent={emptyComponent}
      ListFooterComponent={footerComponent}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      onViewableItemsChanged={onViewableItemsChanged}
    />
  );
};

const renderDay = ({ section }: { section: { title: string } }) => (
  <Heading preset="bold" text={titleCase(section.title)} style={styles.day} />
);

const styles = StyleSheet.create({
  day: { paddingVertical: spacing.xxxs, paddingHorizontal: spacing.s, backgroundColor: color.background },
});
