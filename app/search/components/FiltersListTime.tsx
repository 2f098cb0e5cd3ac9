/*
 * Shows the hours as a row of badges read from the filter store, with an alarm icon beside the
 * label. A press on the icon asks the parent for a range of the patient's own; this section keeps
 * no state for it.
 */
import { observer } from "mobx-react-lite";
import { trackEvent } from "app/core/analytics";
import { Filters } from "app/core/enums";
import { Icons } from "app/core/icons/Icons";
import { useStores } from "app/core/useStores";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { ListFilters } from "app/search/components/ListFilters";
import { anyText } from "app/search/filters/anyText";

export const FiltersListTime = observer(function FiltersListTime({ inPopup, onOpenRange, ...press }: FiltersListProps) {
  const { filterStore } = useStores().stores;
  // `onOpenRange` is optional: where it is missing, the press is tracked and nothing more happens.
  const openClock = () => {
    trackEvent("filters_open_clock");
    onOpenRange?.(Filters.TIME);
  };
  return (
    <ListFilters
      {...press}
      label="search.time"
      iconName={Icons.ALARM}
      iconTx="timeModal.selectHours"
      iconOnPress={openClock}
      filterArray={filterStore.badgesOf(Filters.TIME, inPopup)}
      anyOptionText={anyText(Filters.TIME)}
      isAny={filterStore.isAnyOf(Filters.TIME, inPopup)}
    />
  );
});
