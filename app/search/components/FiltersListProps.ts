import type { FilterBadge } from "app/core/entities/search";

/** What the sections of the visit search are given, each of which shows one kind of filters. */
export type FiltersListProps = {
  onPressFilter: (badge: FilterBadge) => unknown;
  onPressReset?: () => void;
  /** In the popup over the slots: shows what is being changed there. */
  inPopup?: boolean;
  /** The visit is an occupational one, which has a facility from the start. */
  isOccupationalConsultationStep?: boolean;
  /** Lets the patient name days or hours of their own. */
  onOpenRange?: (kind: "date" | "time") => void;
};
