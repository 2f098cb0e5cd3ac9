import { api } from "app/api/api";
import { asIs, raw } from "app/api/calls";
import type { OccupationalVisitOption } from "app/core/entities/occupational";

/** A refusal comes with any status. */
type Refusal = { error?: boolean; message?: string };

export const occupationalReferralApi = {
  getScheduler: (query: object) =>
    raw.get(
      api.mainClient,
      "/OccupationalMedicine/GetScheduler",
      asIs<Refusal & { results?: OccupationalVisitOption[] }>,
      query,
    ),
};
