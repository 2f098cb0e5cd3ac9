import type { RouteParams } from "app/core/navigation/RouteParams";

/** Whether the free visits are for an employee's examinations, and for which of them. */
export type SlotListParams = Required<Omit<NonNullable<RouteParams["FiltersSchedule"]>, "booking">>;
