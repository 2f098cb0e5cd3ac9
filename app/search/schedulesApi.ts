import { api } from "app/api/api";
import { Cancellation } from "app/api/Cancellation";
import { pageOf, post, refusable } from "app/api/calls";
import { convertSchedule, type ScheduleSlotDto } from "app/api/converters";
import type { PageRange } from "app/core/PagedList";
import type { SchedulePostRequest, ScheduleRebookPostRequest } from "app/search/slotRequests";

const PATH = "/GetScheduler";
const searches = new Cancellation();
/** Those of the popup over the slots, which leave the page alone that is on its way to the list. */
const preCounts = new Cancellation();

export const scheduleApiCancel = () => {
  searches.cancel();
  preCounts.cancel();
};

/** One page of slots, or with `countOnly` nothing but their number. */
type Paged<Request> = Request & PageRange & { countOnly: boolean };

const readSlots = (serviceId: number) => pageOf((slot: ScheduleSlotDto) => convertSchedule(slot, serviceId));

const search = async ({ serviceId, ...request }: Paged<SchedulePostRequest>, cancellation: Cancellation) => {
  if (serviceId === undefined) throw new Error("bad-data");
  cancellation.cancel();
  const body = { ...request, serviceId };
  return (await refusable.post(api.mainClient, PATH, body, readSlots(serviceId), { cancellation })).data;
};

/** The first two end the call of their kind that is still running, and give nothing when the backend refuses it. */
export const schedulesApi = {
  getSchedule: (request: Paged<SchedulePostRequest>) => search(request, searches),
  getPreCount: (request: Paged<SchedulePostRequest>) => search(request, preCounts),
  /** Many of these may run at the same time. */
  getSideCount: (request: Paged<SchedulePostRequest>) => search(request, new Cancellation()),
  getScheduleRebook: async (request: Paged<ScheduleRebookPostRequest>) =>
    (await post(api.mainClient, PATH, request, readSlots(request.serviceId))).data,
};
