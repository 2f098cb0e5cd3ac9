import { SELF_PAYMENT_ID } from "app/core/constants";
import type { Booking } from "app/core/entities/booking";
import type { CurrentFilters, FilterBadge, TimeRange } from "app/core/entities/search";
import { type Day, Filters, type Fund } from "app/core/enums";
import { backendNow } from "app/core/helpers/backendTime";
import { addDaysToDate, convertTimeRange, toDate } from "app/core/helpers/dates";

type Times = {
  startDate: string;
  /** The first moment that no longer counts. */
  endDate?: string;
  weekDays: Day[];
  timeRanges: TimeRange[];
};

/** Free slots for the filters. */
export type SchedulePostRequest = Times & {
  contractIds: number[];
  serviceId?: number;
  localizationId: number[];
  facilityId: number[];
  personnelId: number[];
  funds: Fund[];
  pozOnly: boolean;
  userId?: number;
};

/** Other dates for a visit that is booked. */
export type ScheduleRebookPostRequest = Times & {
  serviceId: number;
  facilityId: number[];
  personnelId: number[];
  contractId?: number;
  pozOnly: false;
  userId?: number;
};

const isGiven = <Value>(value: Value | undefined): value is Value => value !== undefined;

export const idsOf = (badges: FilterBadge[]) => badges.map(({ id }) => id);

/** Without a chosen date the search begins now. */
const daysOf = (days: FilterBadge[]) => {
  const start = days.find(({ startDate }) => startDate)?.startDate;
  const lastDay = days.find(({ endDate }) => endDate)?.endDate ?? start;
  return {
    startDate: (start ? toDate(start) : backendNow()).toISOString(),
    endDate: lastDay && addDaysToDate(lastDay, 1).toISOString(),
    weekDays: days.map(({ weekDay }) => weekDay).filter(isGiven),
  };
};

const hoursOf = (hours: FilterBadge[]) => ({
  timeRanges: hours
    .map(({ timeRange }) => timeRange)
    .filter(isGiven)
    .map(convertTimeRange),
});

const timesOf = ({ date, time }: Pick<CurrentFilters, "date" | "time">): Times => ({
  ...daysOf(date),
  ...hoursOf(time),
});

/** What the backend is asked for by what is chosen of each kind. */
const QUERIES: Record<Filters, (chosen: FilterBadge[]) => Partial<SchedulePostRequest>> = {
  services: ([service]) => ({ serviceId: service?.id }),
  payers: (payers) => ({
    contractIds: idsOf(payers),
    funds: payers.map(({ payerType }) => payerType).filter(isGiven),
  }),
  location: (towns) => ({ localizationId: idsOf(towns) }),
  facilities: (facilities) => ({ facilityId: idsOf(facilities) }),
  personnel: (doctors) => ({ personnelId: idsOf(doctors) }),
  date: daysOf,
  time: hoursOf,
};

export const queryOf = (filters: CurrentFilters, kinds = Object.values(Filters)): Partial<SchedulePostRequest> =>
  Object.assign({}, ...kinds.map((kind) => QUERIES[kind](filters[kind])));

export const createSchedulePostRequest = (filters: CurrentFilters, pozOnly: boolean, userId?: number) =>
  ({ ...queryOf(filters), pozOnly, userId }) as SchedulePostRequest;

/** The place, the doctor and the payer stay; only the date and the hours are chosen anew. */
export const createScheduleRebookPostRequest = (
  { contract, facility, person, personnel, service }: Booking,
  times: Pick<CurrentFilters, "date" | "time">,
): ScheduleRebookPostRequest => ({
  ...timesOf(times),
  serviceId: service.id,
  facilityId: facility?.id ? [facility.id] : [],
  personnelId: personnel.id ? [personnel.id] : [],
  contractId: contract.id,
  pozOnly: false,
  userId: person.id,
});

/** An employee's examinations are looked for in one place at a time. */
export const createOccupationalMedicineSchedulePostRequest = (filters: CurrentFilters, referralId: number) => ({
  ...timesOf(filters),
  localizationId: firstId(filters.location),
  facilityId: firstId(filters.facilities),
  contractId: SELF_PAYMENT_ID,
  referralId,
});

const firstId = ([badge]: FilterBadge[]): number | undefined => badge?.id;
