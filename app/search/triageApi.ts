import { api } from "app/api/api";
import { asIs, getList, raw } from "app/api/calls";
import type { ToldRoute } from "app/core/navigation/RouteParams";

/** One answer to choose, and what follows from it: a check, more answers, or the end. */
export type TriageNode = {
  id: number;
  description: string;
  comment?: string;
  iconName?: string;
  /** Fits most patients. */
  featured?: boolean;
  children?: TriageNode[];
  /** Says whether the patient may go on. */
  checkUrl?: string;
  navigation?: ToldRoute;
};

type TriageCheckResult = { error?: boolean; message?: string; navigation?: ToldRoute };

export const triageApi = {
  getTriageList: (serviceId: number) => getList(api.mainClient, "/Triage/List", asIs<TriageNode>, { serviceId }),
  sendTriageAnalytics: (triageItemId: number) => raw.post(api.mainClient, "/Triage/Analytics", { triageItemId }),
  /** A refusal counts by what it says. */
  checkCoordinatedCareReferral: async (url: string) =>
    (await raw.post(api.mainClient, url, undefined, asIs<TriageCheckResult>)).data,
};
