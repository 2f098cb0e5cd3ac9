import { api } from "app/api/api";
import { each, get } from "app/api/calls";
import { convertDocument } from "app/api/converters";
import type { ValueOf } from "app/core/enums";

/** The kinds of records whose files are asked for alike. */
export const DocumentType = {
  PRESCRIPTION: "Prescription",
  REFERRAL: "Referral",
  TEST_RESULT: "TestResults",
} as const;
export type DocumentType = ValueOf<typeof DocumentType>;

export const documentsApi = {
  getDocument: (id: number, kind: DocumentType) =>
    get(api.mainClient, "/Documents", each(convertDocument), { id, kind }),
};
