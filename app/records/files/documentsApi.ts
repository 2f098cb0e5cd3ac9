import { api } from "app/api/api";
import { get } from "app/api/calls";
import { convertDocument, type DocumentDto } from "app/api/converters";
import type { DocumentType } from "app/core/enums";

/** The kinds of records whose files are asked for alike. */
export type RecordKind = Exclude<DocumentType, typeof DocumentType.NONE>;

export const documentsApi = {
  getDocument: (id: number, kind: RecordKind) =>
    get(api.mainClient, "/Documents", (files: DocumentDto[]) => files.map(convertDocument), { id, kind }),
};
