/*
 * Shows the facilities as a row of badges and leads on to the map or to the full list. Badges,
 * selection and loading state come from the filter store, so the row is drawn again when these
 * change. The popup has neither a search button nor a marked favourite, and an occupational visit
 * has neither the map nor the badge for any facility.
 */
import { observer } from "mobx-react-lite";
import { trackEvent } from "app/core/analytics";
import { Filters } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { navigate } from "app/core/navigation/navigationService";
import { useStores } from "app/core/useStores";
import { EmptyFiltersList } from "app/search/components/EmptyFiltersList";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { ListFilters } from "app/search/components/ListFilters";
import { offerChange } from "app/search/components/offerChange";
import { openPicker } from "app/search/components/openPicker";
import { anyText } from "app/search/filters/anyText";

/**
 * Takes the popup flag as it is: a map opened from the popup over the slots is told so.
 */
const openMap = (fromScheduleScreen?: boolean) => {
  trackEvent("filters_open_map");
  navigate("FiltersSearchMap", { fromScheduleScreen });
};

export const FiltersListFacilities = observer(function FiltersListFacilities({
  inPopup,
  isOccupationalConsultationStep,
  ...press
}: FiltersListProps) {
  const { stores } = useStores();
  const { filterStore } = stores;
  // Only the first chosen service counts. With none chosen `service` is undefined, and no
  // favourite is marked.
  const [service] = filterStore.selectedOf(Filters.SERVICES);
  const isFavoriteMarked = !inPopup && service?.favoriteFacilityEnabled;
  // `ListFilters` adds a badge for any value only when it gets a text for it, so an undefined
  // `anyOptionText` is what removes it.
  return (
    <ListFilters
      {...press}
      label="search.facilities"
      // The map looks for free visits of the search, not for examinations.
      iconName={isOccupationalConsultationStep ? undefined : Icons.MAP}
      iconTx="search.showMap"
      iconOnPress={() => openMap(inPopup)}
      filterArray={filterStore.badgesOf(Filters.FACILITIES, inPopup)}
      anyOptionText={isOccupationalConsultationStep ? undefined : anyText(Filters.FACILITIES)}
      isAny={filterStore.isAnyOf(Filters.FACILITIES, inPopup)}
      isDataLoading={filterStore.isListing}
      favoriteFacility={isFavoriteMarked ? filterStore.patient?.favoriteFacilityId : undefined}
      ListEmptyComponent={<EmptyFiltersList title="search.facilities" />}
      onPressDisabled={(badge) => offerChange(stores, badge, Filters.FACILITIES, inPopup)}
      onPressSearchButton={inPopup ? undefined : () => openPicker("Facilities")}
    />
  );
});
