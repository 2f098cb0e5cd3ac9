import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { spacing } from "app/core/theme/spacing";
import { useStores } from "app/core/useStores";
import { CustomRangeModals } from "app/search/components/CustomRangeModals";
import { FiltersListDate } from "app/search/components/FiltersListDate";
import { FiltersListFacilities } from "app/search/components/FiltersListFacilities";
import { FiltersListLocation } from "app/search/components/FiltersListLocation";
import { FiltersListPayers } from "app/search/components/FiltersListPayers";
import { FiltersListPersonnel } from "app/search/components/FiltersListPersonnel";
import { FiltersListServices } from "app/search/components/FiltersListServices";
import { FiltersListTime } from "app/search/components/FiltersListTime";
import { FiltersServiceHint } from "app/search/searchScreen/FiltersServiceHint";

/** All kinds of filters, each shown as soon as what it depends on is chosen. */
export const FiltersAppointment = observer(function FiltersAppointment({ isFromLink }: { isFromLink: boolean }) {
  const { filterStore } = useStores().stores;
  const selectedServices = filterStore.selectedOf(Filters.SERVICES);
  const [openRange, setOpenRange] = useState<"date" | "time">();

  // Nothing waits for what a press leads to, so that the next one counts at once.
  const press = (kind: Filters) => (badge: FilterBadge) => {
    filterStore.pressFilter(badge, kind, isFromLink);
  };
  const hasService = selectedServices.length > 0;
  return (
    <>
      {filterStore.isLost && (
        <FailedLoad tx="search.choiceFailed" onRetry={filterStore.lookUpAgain} style={styles.notice} />
      )}
      <FiltersListServices onPressFilter={press(Filters.SERVICES)} />
      {filterStore.isOpening ? (
        <Spinner />
      ) : (
        hasService && (
          <>
            <FiltersServiceHint selectedServices={selectedServices} />
            <FiltersListPayers onPressFilter={press(Filters.PAYERS)} />
            {filterStore.selectedOf(Filters.PAYERS).length > 0 && (
              <>
                <FiltersListLocation onPressFilter={press(Filters.LOCATION)} />
                <FiltersListFacilities
                  favoriteFacilityEnabled={selectedServices[0].favoriteFacilityEnabled}
                  onPressFilter={press(Filters.FACILITIES)}
                />
                <FiltersListPersonnel onPressFilter={press(Filters.PERSONNEL)} />
                <FiltersListDate onPressFilter={press(Filters.DATE)} onPressIcon={() => setOpenRange(Filters.DATE)} />
                <FiltersListTime onPressFilter={press(Filters.TIME)} onPressIcon={() => setOpenRange(Filters.TIME)} />
              </>
            )}
          </>
        )
      )}
      <CustomRangeModals
        kind={openRange}
        onClose={() => setOpenRange(undefined)}
        onChoose={(badge, kind) => press(kind)(badge)}
      />
    </>
  );
});

const styles = StyleSheet.create({ notice: { paddingHorizontal: spacing.s } });
