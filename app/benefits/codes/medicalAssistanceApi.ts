import { api } from "app/api/api";
import { asIs, raw } from "app/api/calls";

export type MedicalAssistanceCode = {
  code: string;
  /** A date with its time. */
  expiresAt: string;
};

/** What a code is for. Without an account it is the signed-in patient's own. */
export type CodeRequest = { type: string; userId?: number; discount?: number };

export const medicalAssistanceApi = {
  checkMedicalAssistanceCode: (query: CodeRequest) =>
    raw.get(api.mainClient, "/MedicalAssistance/hasValidCode", asIs<{ hasValidCode?: boolean }>, query),
  generateCodeForMedicalAssistance: (request: CodeRequest) =>
    raw.post(
      api.mainClient,
      "/MedicalAssistance/generateCodeForMedicalAssistance",
      request,
      asIs<Partial<MedicalAssistanceCode> & { message?: string }>,
    ),
};
