import type { Booking } from "app/core/entities/booking";
import { FormatDateType } from "app/core/enums";
import { formatDate, formatDateLabel } from "app/core/helpers/dates";
import { translate } from "app/core/translate";

/** Tells a visit from the others in a question about it. */
export const describeVisit = ({ service, startTime }: Pick<Booking, "service" | "startTime">) =>
  translate("bookings.visitInWords", {
    service: service.name,
    day: formatDateLabel(startTime),
    time: formatDate(startTime, FormatDateType.HOURS_AND_MINUTES),
  });
