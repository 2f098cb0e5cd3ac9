import { api } from "app/api/api";
import { change, getEligibility, getList } from "app/api/calls";
import { withOwner } from "app/api/converters";
import {
  type DrugOrderRecord,
  DrugOrderStatus,
  type NewDrugOrder,
  type PrescriptionRecord,
  type RecentDrugRecord,
} from "app/core/entities/prescription";
import type { PageRange } from "app/core/PagedList";
import { USUAL_PACKAGES } from "app/records/prescriptions/packages";

/** Absent for the records of every account. */
export type AccountQuestion = { userId?: number };
export type DrugOrdersQuestion = AccountQuestion & { filter: DrugOrderStatus };

const { CANCELED, NONE, ORDERED, READY, READY_REJECTED, REJECTED } = DrugOrderStatus;

/** What stands behind the filters that are more than one status. */
const STATUSES: Partial<Record<DrugOrderStatus, DrugOrderStatus[]>> = {
  [NONE]: [READY, CANCELED, REJECTED, ORDERED],
  [READY_REJECTED]: [READY, REJECTED],
};

const toRecentDrug = ({ lag, ...drug }: Omit<RecentDrugRecord, "lag"> & { lag?: number }): RecentDrugRecord => ({
  ...drug,
  lag: lag || USUAL_PACKAGES,
});

const withDrugs = <Item extends PrescriptionRecord | DrugOrderRecord>(record: Item): Item => ({
  ...withOwner(record),
  drugs: record.drugs ?? [],
});

export const prescriptionApi = {
  getPrescriptions: (query: AccountQuestion & PageRange) =>
    getList(api.mainClient, "/Prescriptions", withDrugs<PrescriptionRecord>, query),

  fetchPrescriptionForBooking: (bookingId: number) =>
    getList(api.mainClient, "/Prescriptions", withDrugs<PrescriptionRecord>, { bookingId }),

  getRecentDrugs: (query: AccountQuestion & PageRange) => getList(api.mainClient, "/RecentDrugs", toRecentDrug, query),

  getBundledDrugOrders: ({ filter, ...query }: DrugOrdersQuestion & PageRange) =>
    getList(api.mainClient, "/BundledDrugOrders", withDrugs<DrugOrderRecord>, {
      ...query,
      status: STATUSES[filter] ?? [filter],
    }),

  addDrugOrder: ({ drugs, comment, userId }: NewDrugOrder) =>
    change.post(api.mainClient, "/DrugOrders", {
      drugs: drugs.map(({ id, lag }) => ({ drugId: id, lag })),
      comment,
      userId,
    }),

  deleteBundledDrugOrder: (id: number) => change.put(api.mainClient, "/BundledDrugOrders", { id: String(id) }),

  checkLastInPersonVisit: (question: AccountQuestion) =>
    getEligibility(
      api.mainClient,
      "/Prescriptions/Eligibility",
      ({ isEligible }: { isEligible?: boolean }) => isEligible === true,
      question,
    ),
};
