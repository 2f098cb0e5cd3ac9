import { belongsTo } from "app/api/address";
import { api } from "app/api/api";
import { DEFAULT_API_CONFIG } from "app/api/apiConfig";
import { asIs, change, raw } from "app/api/calls";
import type { ApiRequest } from "app/api/HttpClient";
import type { ChangeOutcome } from "app/api/results";
import type { GuestDeeplink } from "app/core/entities/deeplink";

type EndpointCall = { url?: string; method?: string };

export type ProgramButton = {
  id: number;
  name: string;
  /** The screen that follows the home screen. */
  navigation?: { screen?: GuestDeeplink["routeName"]; params?: GuestDeeplink["params"]; screenId?: number };
  /** What the backend wants to be called with. */
  endpointCall?: EndpointCall;
};

/** A prevention campaign, as the backend lays it out. */
export type HealthProgram = { id: number; name: string; description: string; buttons?: ProgramButton[] };

type ButtonPress = { programId: number; programScreenId?: number; programButtonId: number };

const METHODS: ApiRequest["method"][] = ["GET", "POST", "PUT", "PATCH", "DELETE", "HEAD"];

export const programsApi = {
  /** Nothing while there is no program. */
  getProgramsList: async () => {
    const { data, problem } = await raw.get(api.mainClient, "/api/v1/Programs", asIs<HealthProgram>);
    if (problem && problem !== "not-found") throw new Error(problem);
    return { data: problem ? null : (data ?? null) };
  },
  sendAnalytics: (press: ButtonPress) => raw.post(api.mainClient, "/api/v1/Programs/Analytics", press),
  /** Calls the main backend and nobody else. Nothing if it can't be asked so. */
  callEndpoint: async ({ url = "", method }: EndpointCall): Promise<ChangeOutcome | undefined> => {
    const known = METHODS.find((name) => name === (method || "POST").toUpperCase());
    if (!known) return undefined;
    if (!belongsTo(DEFAULT_API_CONFIG.url, url)) return { kind: "refused" };
    return change.send(api.mainClient, { method: known, path: url });
  },
};
