import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { FilterSections } from "app/search/components/FilterSections";
import { FiltersServiceHint } from "app/search/searchScreen/FiltersServiceHint";

const { SERVICES, PAYERS } = Filters;
const AFTER_SERVICE = Object.values(Filters).filter((kind) => kind !== SERVICES);

/** All kinds of filters, each shown as soon as what it depends on is chosen. */
export const FiltersAppointment = observer(function FiltersAppointment({ isFromLink }: { isFromLink: boolean }) {
  const { filterStore } = useStores().stores;
  const selectedServices = filterStore.selectedOf(SERVICES);

  // Nothing waits for what a press leads to, so that the next one counts at once.
  const press = (badge: FilterBadge, kind: Filters) => {
    filterStore.pressFilter(badge, kind, isFromLink);
  };
  return (
    <>
      {filterStore.isLost && (
        <FailedLoad tx="search.choiceFailed" onRetry={filterStore.lookUpAgain} style={styles.notice} />
      )}
      <FilterSections kinds={[SERVICES]} onPress={press} />
      {filterStore.isOpening ? (
        <Spinner />
      ) : (
        selectedServices.length > 0 && (
          <>
            <FiltersServiceHint selectedServices={selectedServices} />
            <FilterSections kinds={filterStore.isAnyOf(PAYERS) ? [PAYERS] : AFTER_SERVICE} onPress={press} />
          </>
        )
      )}
    </>
  );
});

const styles = StyleSheet.create({ notice: { paddingHorizontal: spacing.s } });
