/*
 * Shows the days as a row of badges read from the filter store, with a calendar icon beside the
 * label. The icon only passes the wish for a range upwards; the calendar is opened by whoever gave
 * `onOpenRange`.
 */
import { observer } from "mobx-react-lite";
import { trackEvent } from "app/core/analytics";
import { Filters } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { useStores } from "app/core/useStores";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { ListFilters } from "app/search/components/ListFilters";
import { anyText } from "app/search/filters/anyText";

export const FiltersListDate = observer(function FiltersListDate({ inPopup, onOpenRange, ...press }: FiltersListProps) {
  const { filterStore } = useStores().stores;
  // Without `onOpenRange` the press is still tracked, but nothing opens.
  const openCalendar = () => {
    trackEvent("filters_open_calendar");
    onOpenRange?.(Filters.DATE);
  };
  return (
    <ListFilters
      {...press}
      label="search.date"
      iconName={Icons.CALENDAR}
      iconTx="search.chooseDays"
      iconOnPress={openCalendar}
      filterArray={filterStore.badgesOf(Filters.DATE, inPopup)}
      anyOptionText={anyText(Filters.DATE)}
      isAny={filterStore.isAnyOf(Filters.DATE, inPopup)}
    />
  );
});
