import { observer } from "mobx-react-lite";
import { ActivityIndicator, StyleSheet } from "react-native";
import { color } from "app/core/theme/color";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { ListFilters } from "app/search/components/ListFilters";
import { NoServices } from "app/search/components/NoServices";
import { openPicker } from "app/search/components/openPicker";

export const FiltersListServices = observer(function FiltersListServices({ preFilter, ...press }: FiltersListProps) {
  const { filtersServices, isAnyServices, isServicesReady, preFiltersServices } = useStores().stores.filterStore;
  const chosen = filtersServices.find(({ isSelected }) => isSelected);
  const services = (preFilter ? preFiltersServices : filtersServices).filter(({ isActive }) => isActive);
  return isServicesReady ? (
    <ListFilters
      {...press}
      label="search.service"
      isSpacious={isAnyServices}
      filterArray={[...services].sort((a, b) => Number(b.id === chosen?.id) - Number(a.id === chosen?.id))}
      ListEmptyComponent={<NoServices />}
      onPressSearchButton={() => openPicker("Services")}
    />
  ) : (
    <ActivityIndicator
      size="large"
      color={color.primary}
      accessibilityLabel={translate("overlays.loading")}
      style={styles.spinner}
    />
  );
});

const styles = StyleSheet.create({ spinner: { height: 100 } });
