import { observer } from "mobx-react-lite";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { useStores } from "app/core/useStores";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { ListFilters } from "app/search/components/ListFilters";
import { offerChange } from "app/search/components/offerChange";
import { openPicker } from "app/search/components/openPicker";
import { anyText } from "app/search/filters/anyText";

export const FiltersListLocation = observer(function FiltersListLocation({ inPopup, ...press }: FiltersListProps) {
  const { stores } = useStores();
  const { appStore, filterStore } = stores;
  const explain = (badge: FilterBadge) =>
    offerChange(stores, badge, {
      kind: Filters.LOCATION,
      isOverSlots: inPopup,
      ...(filterStore.isAnyOf(Filters.PERSONNEL)
        ? { others: [Filters.FACILITIES], descriptionTx: "search.thatLocationIsNotAvailable_2" }
        : { others: [Filters.PERSONNEL, Filters.FACILITIES], descriptionTx: "search.thatLocationIsNotAvailable_1" }),
    });
  return (
    <ListFilters
      {...press}
      label="search.location"
      filterArray={filterStore.badgesOf(Filters.LOCATION, inPopup)}
      anyOptionText={anyText(Filters.LOCATION)}
      isAny={filterStore.isAnyOf(Filters.LOCATION, inPopup)}
      isNearby={!inPopup}
      isNearbySelected={filterStore.isNearbyFilter}
      isLoading={appStore.locationLoading}
      isDataLoading={appStore.filtersEntitiesLoading}
      onPressDisabled={explain}
      onPressSearchButton={inPopup ? undefined : () => openPicker("Location")}
    />
  );
});
