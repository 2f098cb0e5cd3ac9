/*
 * Shows the doctors as a row of badges, each of which can open a hint that leads to the doctor's
 * profile. A long press on a badge writes its key to the filter store, the row reads it back and
 * shows the hint, and a press on the hint opens the profile. The store holds a single key, so
 * opening one hint closes another.
 */
import { observer } from "mobx-react-lite";
import { trackEvent } from "app/core/analytics";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { translate } from "app/core/translate";
import { useStores } from "app/core/useStores";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { ListFilters } from "app/search/components/ListFilters";
import { openPicker } from "app/search/components/openPicker";
import { anyText } from "app/search/filters/anyText";

export const FiltersListPersonnel = observer(function FiltersListPersonnel({ inPopup, ...press }: FiltersListProps) {
  const { filterStore } = useStores().stores;
  // Gets the badge whose hint was pressed; its `id` is what the store needs to find the profile.
  const openProfile = ({ id }: FilterBadge) => {
    trackEvent("filters_open_doctors_profile");
    filterStore.openProfile(id);
  };
  return (
    <ListFilters
      {...press}
      label="search.doctor"
      filterArray={filterStore.badgesOf(Filters.PERSONNEL, inPopup)}
      anyOptionText={anyText(Filters.PERSONNEL)}
      isAny={filterStore.isAnyOf(Filters.PERSONNEL, inPopup)}
      isDataLoading={filterStore.isListing}
      hintText={translate("search.seeProfile")}
      filterBadgeHintId={filterStore.filterBadgeHintId}
      setFilterBadgeHintId={filterStore.setFilterBadgeHintId}
      onPressHint={openProfile}
      onPressSearchButton={inPopup ? undefined : () => openPicker("Personnel")}
    />
  );
});
