import { reaction } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { getToday } from "app/components/modals/CalendarModalLocalStore";
import { Spinner } from "app/components/screen/Spinner";
import { useEveryMinute } from "app/components/visits/useEveryMinute";
import { Filters } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { isDateAfter } from "app/core/helpers/dates";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { NothingFree } from "app/search/components/NothingFree";
import {
  handleOccupationalConsultation,
  handleOccupationalLaboratory,
  handleStandardBooking,
  LABORATORY,
} from "app/search/slots/chooseVisit";
import { type FreeVisit, isSlot, ListSchedule } from "app/search/slots/ListSchedule";
import { ListScheduleHeaderFilters } from "app/search/slots/ListScheduleHeaderFilters";
import { NoExaminations } from "app/search/slots/NoExaminations";
import { NoLaboratoryTests } from "app/search/slots/NoLaboratoryTests";
import { SearchedAccount } from "app/search/slots/SearchedAccount";
import type { SlotListParams } from "app/search/slots/SlotListParams";

/** What the list holds and tells, by what it is for. */
const useVisits = ({ occupationalReferralMode, occupationalStep }: SlotListParams) => {
  const { filterStore, examinationStore, slotStore } = useStores().stores;
  const search = {
    visits: slotStore.schedules as FreeVisit[],
    total: slotStore.isTotalOutdated ? undefined : slotStore.scheduleTotal,
    service: filterStore.selectedOf(Filters.SERVICES)[0],
  };
  if (slotStore.moved) {
    return { ...search, service: slotStore.moved.service, badges: filterStore.selectedFiltersScheduleChangeBooking };
  }
  if (!occupationalReferralMode) return { ...search, badges: filterStore.selectedFiltersSchedule };
  if (occupationalStep === "laboratory") return { ...search, service: LABORATORY, badges: [] };
  const { hasVisitSearchFailed, occupationalVisitSchedule } = examinationStore;
  const now = backendNow();
  const visits = occupationalVisitSchedule.filter(({ slotStart }) => isDateAfter(slotStart, now));
  const total = hasVisitSearchFailed ? undefined : visits.length;
  return { ...search, visits, total, badges: filterStore.selectedFiltersOccupationalReferral };
};

/** Free visits to choose from. */
export const FiltersListSchedule = observer(function FiltersListSchedule(params: SlotListParams) {
  const { occupationalReferralMode, occupationalStep } = params;
  const { stores } = useStores();
  const { filterStore, layoutStore, scheduleStore, slotStore } = stores;
  const isMoved = slotStore.moved !== undefined;
  const [isExpanded, setIsExpanded] = useState(false);
  useEveryMinute(slotStore.dropBegun);
  const { visits, total, service, badges } = useVisits(params);
  const isConsultation = occupationalReferralMode && occupationalStep === "consultation";
  useEffect(() => {
    // Nobody wants to search for other visits with what was chosen for an examination.
    if (isConsultation) return () => filterStore.clearFilters();
  }, [isConsultation, filterStore]);
  useEffect(
    () =>
      reaction(
        () => scheduleStore.taken,
        (slot) => slot && slotStore.removeSchedule(slot),
      ),
    [scheduleStore, slotStore],
  );

  const onPressCard = useCallback(
    (visit: FreeVisit) => {
      if (!isSlot(visit)) return isConsultation ? handleOccupationalConsultation(stores, visit) : undefined;
      if (!occupationalReferralMode) return handleStandardBooking(stores, visit);
      return isConsultation ? undefined : handleOccupationalLaboratory(stores, visit);
    },
    [stores, occupationalReferralMode, isConsultation],
  );
  return (
    // An Android phone's screen reader would leave the filters' dialog for what lies under it.
    <View importantForAccessibility={filterStore.isFiltersPopup ? "no-hide-descendants" : "auto"} style={styles.fill}>
      {!occupationalReferralMode && <SearchedAccount />}
      {slotStore.isLoading && !isConsultation ? (
        <Spinner style={styles.spinner} />
      ) : (
        <ListSchedule
          // Its days have other names tomorrow.
          key={getToday()}
          scheduleArray={visits}
          service={service}
          payersOf={filterStore.payersOf}
          windowWidth={layoutStore.windowWidth}
          isChangeBooking={isMoved}
          headerComponent={
            <ListScheduleHeaderFilters
              filters={badges}
              isExpanded={isExpanded}
              setIsExpanded={() => setIsExpanded(!isExpanded)}
              showExpandButton={!isMoved && !occupationalReferralMode}
              scheduleTotal={total}
              occupationalReferralMode={occupationalReferralMode}
              occupationalStep={occupationalStep}
            />
          }
          emptyComponent={
            isConsultation ? <NoExaminations /> : <NoVisits occupationalReferralMode={occupationalReferralMode} />
          }
          footerComponent={isConsultation ? undefined : <NextPage />}
          onEndReached={isConsultation ? undefined : slotStore.slots.loadNext}
          onPressCard={onPressCard}
          navigateToPersonnel={filterStore.openProfile}
        />
      )}
    </View>
  );
});

type NoVisitsProps = Pick<SlotListParams, "occupationalReferralMode">;

const NoVisits = observer(function NoVisits({ occupationalReferralMode }: NoVisitsProps) {
  const { scheduleRequestError, slots } = useStores().stores.slotStore;
  if (scheduleRequestError) {
    return <NothingFree tx="search.showAppointments.serviceTemporarilyUnavailable" hasSteps={false} />;
  }
  if (slots.error) return <FailedLoad tx="search.nothingFree.failed" onRetry={slots.tryAgain} style={styles.notice} />;
  return occupationalReferralMode ? <NoLaboratoryTests /> : <NothingFree />;
});

/** Keeps its height, as the list asks for more whenever it has grown or shrunk. */
const NextPage = observer(function NextPage() {
  const { slots } = useStores().stores.slotStore;
  if (!slots.hasMore) return null;
  return (
    <View style={styles.nextPage}>
      {slots.error ? (
        <FailedLoad tx="search.nothingFree.failed" onRetry={slots.tryAgain} style={styles.notice} />
      ) : (
        <Spinner style={styles.spinner} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  spinner: { padding: spacing.xl },
  notice: { paddingHorizontal: spacing.s },
  nextPage: { minHeight: 140, justifyContent: "center" },
});
