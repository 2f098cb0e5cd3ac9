import { api } from "app/api/api";
import type { Cancellation } from "app/api/Cancellation";
import { pageOf, post, refusable } from "app/api/calls";
import { convertSchedule, type ScheduleSlotDto } from "app/api/converters";
import type { PageRange } from "app/core/PagedList";
import type { SchedulePostRequest, ScheduleRebookPostRequest } from "app/search/slotRequests";

const PATH = "/GetScheduler";

/** One page of slots, or with `countOnly` nothing but their number. */
type Paged<Request> = Request & PageRange & { countOnly: boolean };

const readSlots = (serviceId: number) => pageOf((slot: ScheduleSlotDto) => convertSchedule(slot, serviceId));

/** A number comes alone. */
const readCount = ({ total = 0 }: { total?: number }) => ({ data: [], total, count: 0 });

const readerOf = ({ serviceId, countOnly }: { serviceId: number; countOnly: boolean }) =>
  countOnly ? readCount : readSlots(serviceId);

/** Both searches give nothing when the backend refuses them. */
export const schedulesApi = {
  /** In the place of what the cancellation can still end. */
  getSchedule: async ({ serviceId, ...request }: Paged<SchedulePostRequest>, cancellation?: Cancellation) => {
    if (serviceId === undefined) throw new Error("bad-data");
    cancellation?.cancel();
    const body = { ...request, serviceId };
    return (await refusable.post(api.mainClient, PATH, body, readerOf(body), { cancellation })).data;
  },
  getScheduleRebook: async (request: Paged<ScheduleRebookPostRequest>) =>
    (await post(api.mainClient, PATH, request, readerOf(request))).data,
};
