import { observer } from "mobx-react-lite";
import { useState } from "react";
import { trackEvent } from "app/core/analytics";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { useStores } from "app/core/useStores";
import { CustomRangeModals } from "app/search/components/CustomRangeModals";
import { FiltersListDate } from "app/search/components/FiltersListDate";
import { FiltersListFacilities } from "app/search/components/FiltersListFacilities";
import { FiltersListLocation } from "app/search/components/FiltersListLocation";
import { FiltersListPayers } from "app/search/components/FiltersListPayers";
import { FiltersListPersonnel } from "app/search/components/FiltersListPersonnel";
import { FiltersListServices } from "app/search/components/FiltersListServices";
import { FiltersListTime } from "app/search/components/FiltersListTime";

type FilterSectionProps = {
  kind: Filters;
  isChangeBooking: boolean;
  isOccupationalConsultationStep: boolean;
  /** Closes the popup. */
  onLeave: () => void;
};

/** The popup's copy of one kind of filters. */
export const FilterSection = observer(function FilterSection({
  kind,
  isChangeBooking,
  isOccupationalConsultationStep,
  onLeave,
}: FilterSectionProps) {
  const { filterStore } = useStores().stores;
  const [openRange, setOpenRange] = useState<"date" | "time">();
  const canReset = kind !== Filters.SERVICES && !isOccupationalConsultationStep;

  const press = (badge: FilterBadge) =>
    filterStore.preSelectFilter(badge, kind, { isChangeBooking, isOccupationalConsultationStep });
  const reset = () => {
    trackEvent("filters_reset");
    filterStore.resetPreFilter(kind, isChangeBooking);
  };
  const section = { inPopup: true, onPressFilter: press, onPressReset: canReset ? reset : undefined };

  switch (kind) {
    case Filters.SERVICES:
      return <FiltersListServices {...section} />;
    case Filters.PAYERS:
      return <FiltersListPayers {...section} />;
    case Filters.LOCATION:
      return <FiltersListLocation {...section} />;
    case Filters.FACILITIES:
      return <FiltersListFacilities {...section} isOccupationalConsultationStep={isOccupationalConsultationStep} />;
    case Filters.PERSONNEL:
      return <FiltersListPersonnel {...section} />;
    default:
      return (
        <>
          {kind === Filters.DATE ? (
            <FiltersListDate {...section} onPressIcon={() => setOpenRange(kind)} />
          ) : (
            <FiltersListTime {...section} onPressIcon={() => setOpenRange(kind)} />
          )}
          <CustomRangeModals
            inPopup
            kind={openRange}
            onClose={() => setOpenRange(undefined)}
            onCancel={onLeave}
            onChoose={press}
          />
        </>
      );
  }
});
