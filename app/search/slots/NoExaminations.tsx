import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Filters } from "app/core/enums";
import { spacing } from "app/core/theme/spacing";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import { WaysToVisits } from "app/search/components/WaysToVisits";

/** In place of dates for an employee's examination. */
export const NoExaminations = observer(function NoExaminations() {
  const { examinationStore, filterStore, slotStore } = useStores().stores;
  const { hasVisitSearchFailed, searchVisitsAgain } = examinationStore;
  if (hasVisitSearchFailed) {
    return <FailedLoad tx="search.nothingFree.failed" onRetry={searchVisitsAgain} style={styles.notice} />;
  }
  const without = (kind: Filters, title: string) => ({
    title,
    onPress: () => {
      filterStore.clearOneFilter(kind);
      return slotStore.getOccupationalSchedule({ filtersToReplace: kind });
    },
  });
  const ways = [
    ...(filterStore.isAnyOf(Filters.DATE) ? [] : [without(Filters.DATE, translate("search.nothingFree.otherTimes"))]),
    ...(filterStore.isAnyOf(Filters.FACILITIES)
      ? []
      : [without(Filters.FACILITIES, translate("search.any_facilities"))]),
  ];
  const isSearching = examinationStore.isBusy;
  return <WaysToVisits tx="search.noMatchingAppointments" ways={isSearching ? undefined : ways} />;
});

const styles = StyleSheet.create({ notice: { paddingHorizontal: spacing.s } });
