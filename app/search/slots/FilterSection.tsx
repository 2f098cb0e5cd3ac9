import { trackEvent } from "app/core/analytics";
import type { FilterBadge } from "app/core/entities/search";
import { Filters } from "app/core/enums";
import { useStores } from "app/core/useStores";
import { FilterSections } from "app/search/components/FilterSections";

type FilterSectionProps = {
  kind: Filters;
  isOccupationalConsultationStep: boolean;
  /** Closes the popup. */
  onLeave: () => void;
};

/** The popup's copy of one kind of filters. */
export const FilterSection = ({ kind, isOccupationalConsultationStep, onLeave }: FilterSectionProps) => {
  const { filterStore } = useStores().stores;
  const canReset = kind !== Filters.SERVICES && !isOccupationalConsultationStep;
  const press = (badge: FilterBadge) => filterStore.preSelectFilter(badge, kind, { isOccupationalConsultationStep });
  const reset = () => {
    trackEvent("filters_reset");
    filterStore.resetPreFilter(kind);
  };
  return (
    <FilterSections
      inPopup
      kinds={[kind]}
      isOccupationalConsultationStep={isOccupationalConsultationStep}
      onPress={press}
      onPressReset={canReset ? reset : undefined}
      onCancel={onLeave}
    />
  );
};
