import type { Booking } from "app/core/entities/booking";
import { formatDateLabel } from "app/core/helpers/dates";

/** Tells screen readers a visit from the others of a list, which may be those of several people. */
export const getVisitName = ({ service, startTime }: Pick<Booking, "service" | "startTime">, ownerName?: string) =>
  [service.name, formatDateLabel(startTime), ownerName].filter(Boolean).join(", ");
