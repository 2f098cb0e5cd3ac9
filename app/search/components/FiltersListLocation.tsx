/*
 * Shows the towns as a row of badges, with one more for places near the patient. Two kinds of
 * waiting are kept apart: `locationLoading` goes to the nearby badge alone, while `isListing`
 * replaces the whole row with a spinner.
 */
import { observer } from "mobx-react-lite";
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
  // The nearby badge and the search button are both left out in the popup, where only the listed
  // towns can be chosen.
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
      isDataLoading={filterStore.isListing}
      onPressDisabled={(badge) => offerChange(stores, badge, Filters.LOCATION, inPopup)}
      onPressSearchButton={inPopup ? undefined : () => openPicker("Location")}
    />
  );
});
