import { api } from "app/api/api";
import { Cancellation } from "app/api/Cancellation";
import { pageOf, post, refusable } from "app/api/calls";
import { convertSchedule, type ScheduleSlotDto } from "app/api/converters";
import type { PageRange } from "app/core/PagedList";
import type { SchedulePostRequest, ScheduleRebookPostRequest } from "app/search/slotRequests";

const PATH = "/GetScheduler";
const searches = new Cancellation();

/** One page of slots, or with `countOnly` nothing but their number. */
type Paged<Request> = Request & PageRange & { countOnly: boolean };

const readSlots = (serviceId: number) => pageOf((slot: ScheduleSlotDto) => convertSchedule(slot, serviceId));

const search = async ({ serviceId, ...request }: Paged<SchedulePostRequest>, cancellation: Cancellation) => {
  if (serviceId === undefined) throw new Error("bad-data");
  cancellation.cancel();
  const body = { ...request, serviceId };
  return (await refusable.post(api.mainClient, PATH, body, readSlots(serviceId), { cancellation })).data;
};

/** Both searches give nothing when the backend refuses them. */
export const schedulesApi = {
  /** Ends the one that is still running. */
  getSchedule: (request: Paged<SchedulePostRequest>) => search(request, searches),
  /** For numbers beside the list: many may be asked for at the same time. */
  getSideCount: (request: Paged<SchedulePostRequest>) => search(request, new Cancellation()),
  getScheduleRebook: async (request: Paged<ScheduleRebookPostRequest>) =>
    (await post(api.mainClient, PATH, request, readSlots(request.serviceId))).data,
};
