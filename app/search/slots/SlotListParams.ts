import type { RouteParams } from "app/core/navigation/RouteParams";

/** What the free visits are for: a new visit, another date of one that is booked, or an employee's examinations. */
export type SlotListParams = Required<NonNullable<RouteParams["FiltersSchedule"]>>;
