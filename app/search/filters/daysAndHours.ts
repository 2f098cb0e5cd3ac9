import type { FilterBadge } from "app/core/entities/search";
import { Day, Filters } from "app/core/enums";
import { translate } from "app/core/translate";

export const weekdayBadges = (): FilterBadge[] =>
  Object.values(Day).map((weekDay, position) => ({
    id: position + 1,
    title: translate(`search.${weekDay}`),
    weekDay,
    filterName: Filters.DATE,
  }));

/** Of a range of days that the patient has set. The weekdays have the ids before it. */
export const CUSTOM_DATE_FILTER_ID = 8;

export const END_OF_DAY = "23:59";

export const hourBadges = (): FilterBadge[] => {
  const badge = (id: number, title: string, start: string, end: string) => ({
    id,
    title,
    timeRange: { start, end },
    filterName: Filters.TIME,
  });
  return [
    badge(1, `${translate("search.before")} 8:00`, "00:00", "08:00"),
    badge(2, "8:00 - 12:00", "08:00", "12:00"),
    badge(3, "12:00 - 16:00", "12:00", "16:00"),
    badge(4, `${translate("search.after")} 16:00`, "16:00", END_OF_DAY),
  ];
};
