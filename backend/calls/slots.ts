import type { Contract } from "../data/accounts.ts";
import { priceOf } from "../data/catalogue/contracts.ts";
import type { Service } from "../data/catalogue/services.ts";
import { type Slot, slotsOf } from "../data/catalogue/slots.ts";
import { isChosen, type SubClinic } from "../data/catalogue/subClinics.ts";
import type { Data } from "../data/createData.ts";
import { isFree } from "../data/takenSlots.ts";
import { dateTime, flag, integer, listOf, oneOf, optional, record } from "../http/checks.ts";
import { pageOf } from "../http/paging.ts";
import { guestCall } from "../http/route.ts";
import { fund, resolveChoices } from "./visitSearch.ts";

const WEEK_DAYS = ["sunday", "monday", "tuesday", "wednesday", "thursday", "friday", "saturday"] as const;

/** How a search names the days and hours that it is about. */
export const times = {
  startDate: dateTime,
  endDate: optional(dateTime),
  weekDays: optional(listOf(oneOf(...WEEK_DAYS))),
  timeRanges: optional(listOf(record({ start: dateTime, end: dateTime }))),
};

type Times = {
  startDate: Date;
  endDate?: Date;
  weekDays?: (typeof WEEK_DAYS)[number][];
  timeRanges?: { start: Date; end: Date }[];
};

const minuteOf = (time: Date) => time.getUTCHours() * 60 + time.getUTCMinutes();

export const findSlots = (data: Data, subClinics: SubClinic[], contracts: Contract[], times: Times): Slot[] => {
  const from = Math.max(times.startDate.getTime(), Date.now());
  const to = times.endDate?.getTime() ?? Number.POSITIVE_INFINITY;
  const weekDays = times.weekDays?.map((day) => WEEK_DAYS.indexOf(day));
  // Ranges are hours on the Polish clock, written as UTC; their date says nothing.
  const ranges = times.timeRanges?.map(({ start, end }) => [minuteOf(start), minuteOf(end)] as const) ?? [];
  const fits = (slot: Slot) =>
    slot.start >= from &&
    slot.start < to &&
    isChosen(weekDays, slot.weekDay) &&
    (ranges.length === 0 ||
      ranges.some(([start, end]) => slot.minute >= start && (slot.minute < end || slot.minute === start))) &&
    contracts.some((contract) => pays(contract, slot)) &&
    isFree(data, slot);
  return subClinics.flatMap((subClinic) => slotsOf(subClinic).filter(fits));
};

export const earliestFirst = (slots: Slot[]) =>
  slots.sort((one, other) => one.start - other.start || one.subClinic.id - other.subClinic.id);

export const pays = ({ type }: Contract, { funds }: Slot) => funds.includes(type);

const toScheduleSlot = (slot: Slot, service: Service, contracts: Contract[]) => {
  const { id, degree, firstName, lastName, speciality, isExternalDoctor } = slot.subClinic.doctor;
  const { facility } = slot.subClinic;
  return {
    slotStart: new Date(slot.start).toISOString(),
    slotEnd: new Date(slot.end).toISOString(),
    subClinicId: slot.subClinic.id,
    personnel: { id, degree, firstName, lastName, speciality, isExternalDoctor },
    facility: { id: facility.id, name: facility.name, address: facility.address },
    contracts: contracts
      .filter((contract) => pays(contract, slot))
      // What the public fund pays for is free, and has no price.
      .map((contract) => ({ ...contract, price: contract.type === "Nfz" ? null : priceOf(service, contract) })),
  };
};

export const slotCalls = [
  /** Free slots and their number; with `contractId` new dates for a booked visit. */
  guestCall("POST", "/GetScheduler", ({ backend, user, body }) => {
    const wanted = body({
      ...times,
      serviceId: integer,
      contractIds: optional(listOf(integer)),
      contractId: optional(integer),
      funds: optional(listOf(fund)),
      localizationId: optional(listOf(integer)),
      facilityId: optional(listOf(integer)),
      personnelId: optional(listOf(integer)),
      countOnly: flag,
      limit: integer,
      offset: integer,
      pozOnly: flag,
      userId: optional(integer),
    });
    const contractIds = wanted.contractId === undefined ? wanted.contractIds : [wanted.contractId];
    const { service, contracts, subClinics } = resolveChoices(user, { ...wanted, contractIds });
    const found = findSlots(backend.data, subClinics, contracts, wanted);
    if (wanted.countOnly) return { total: found.length };
    const { results, total } = pageOf(earliestFirst(found), wanted);
    return { results: results.map((slot) => toScheduleSlot(slot, service, contracts)), total };
  }),
];
