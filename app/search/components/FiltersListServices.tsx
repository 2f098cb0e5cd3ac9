/*
 * Shows the active services once the store has them, and a spinner of fixed height until then.
 * While no service is chosen the badges are spread out with a wide search row; after the choice
 * they become a scrolling row.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { FailedLoad } from "app/components/lists/FailedLoad";
import { Spinner } from "app/components/screen/Spinner";
import { Filters } from "app/core/enums";
import { useStores } from "app/core/useStores";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { ListFilters } from "app/search/components/ListFilters";
import { openPicker } from "app/search/components/openPicker";

export const FiltersListServices = observer(function FiltersListServices({ inPopup, ...press }: FiltersListProps) {
  // The methods are taken off the store and called without it, so they must stay bound to it.
  const { badgesOf, getServices, isAnyOf, isServicesReady, selectedOf } = useStores().stores.filterStore;
  const [chosen] = selectedOf(Filters.SERVICES);
  const services = badgesOf(Filters.SERVICES, inPopup).filter(({ isActive }) => isActive);
  // The chosen service goes first and the sort keeps the rest in order: 3, 5, 8 with 8 chosen
  // gives 8, 3, 5. `isOrdered` keeps `ListFilters` from moving badges again.
  return isServicesReady ? (
    <ListFilters
      {...press}
      label="search.service"
      isSpacious={isAnyOf(Filters.SERVICES)}
      isOrdered
      filterArray={[...services].sort((a, b) => Number(b.id === chosen?.id) - Number(a.id === chosen?.id))}
      ListEmptyComponent={<FailedLoad tx="search.serviceUnavailable" onRetry={getServices} />}
      onPressSearchButton={() => openPicker("Services")}
    />
  ) : (
    <Spinner style={styles.spinner} />
  );
});

const styles = StyleSheet.create({ spinner: { height: 100 } });
