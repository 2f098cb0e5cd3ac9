/*
 * Draws one section for each kind it is given, in the order given, and one `CustomRangeModals`
 * that they share. A press on a badge goes up together with the kind of its section, so one
 * handler can serve them all. A section that offers days or hours of the patient's own sets the
 * open range here, the modals read it, and closing them clears it.
 */
import { type ComponentType, useState } from "react";
import type { FilterBadge } from "app/core/entities/search";
import type { Filters } from "app/core/enums";
import { CustomRangeModals } from "app/search/components/CustomRangeModals";
import { FiltersListDate } from "app/search/components/FiltersListDate";
import { FiltersListFacilities } from "app/search/components/FiltersListFacilities";
import { FiltersListLocation } from "app/search/components/FiltersListLocation";
import { FiltersListPayers } from "app/search/components/FiltersListPayers";
import { FiltersListPersonnel } from "app/search/components/FiltersListPersonnel";
import type { FiltersListProps } from "app/search/components/FiltersListProps";
import { FiltersListServices } from "app/search/components/FiltersListServices";
import { FiltersListTime } from "app/search/components/FiltersListTime";

/**
 * As a Record over `Filters` this must have an entry for every kind: one added to the enum won't
 * compile until it has a section here.
 */
const SECTIONS: Record<Filters, ComponentType<FiltersListProps>> = {
  services: FiltersListServices,
  payers: FiltersListPayers,
  location: FiltersListLocation,
  facilities: FiltersListFacilities,
  personnel: FiltersListPersonnel,
  date: FiltersListDate,
  time: FiltersListTime,
};

type FilterSectionsProps = Pick<FiltersListProps, "inPopup" | "isOccupationalConsultationStep" | "onPressReset"> & {
  kinds: readonly Filters[];
  onPress: (badge: FilterBadge, kind: Filters) => unknown;
  /** After the patient has given up naming days or hours of their own. */
  onCancel?: () => void;
};

/** Kinds of filters to choose from, on the search screen and in the popup over the slots. */
export const FilterSections = ({ kinds, onPress, onCancel, ...section }: FilterSectionsProps) => {
  // Undefined while no range is open. One value holds both kinds, so days and hours can't be asked
  // for at the same time.
  const [openRange, setOpenRange] = useState<"date" | "time">();
  return (
    <>
      {kinds.map((kind) => {
        const Section = SECTIONS[kind];
        return (
          <Section {...section} key={kind} onPressFilter={(badge) => onPress(badge, kind)} onOpenRange={setOpenRange} />
        );
      })}
      <CustomRangeModals
        inPopup={section.inPopup}
        kind={openRange}
        onClose={() => setOpenRange(undefined)}
        onCancel={onCancel}
        onChoose={onPress}
      />
    </>
  );
};
