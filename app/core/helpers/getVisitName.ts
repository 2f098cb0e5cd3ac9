import type { Booking } from "app/core/entities/booking";
import { formatDateLabel } from "app/core/helpers/dates";

/** Tells screen readers a visit from the others of a list. */
export const getVisitName = ({ service, startTime }: Pick<Booking, "service" | "startTime">) =>
  [service.name, formatDateLabel(startTime)].filter(Boolean).join(", ");
