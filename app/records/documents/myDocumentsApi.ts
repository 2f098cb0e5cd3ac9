import { api } from "app/api/api";
import { asIs, change, each, get, getEligibility, getList, raw, reading } from "app/api/calls";
import { convertDocument, type DocumentDto } from "app/api/converters";
import type { ChangeOutcome } from "app/api/results";
import type { DermaAnalysisEligibility, DocumentSource, MyDocumentRecord } from "app/core/entities/document";
import type { PageRange } from "app/core/PagedList";
import { appendFile } from "app/platform/appendFile";
import type { PickedAsset } from "app/platform/pickedMedia";
import type { MyDocumentTypeValue } from "app/records/documents/documentTypes";

/** Without an account the documents of all are meant. */
export type MyDocumentsQuery = { userId?: number };

type Identity = Pick<MyDocumentRecord, "id" | "customDocumentType">;

const ROUTES: Record<DocumentSource, { list: string; files: string; removal: string }> = {
  surveyAnswers: {
    list: "/Surveys/Answers",
    files: "/Surveys/Answers/File",
    removal: "/Surveys/Answers/File",
  },
  dermaAnalysis: { list: "/DermaAnalysis", files: "/DermaAnalysis/File", removal: "/DermaAnalysis/File" },
  patientUploaded: { list: "/MyDocuments", files: "/MyDocuments/Files", removal: "/MyDocuments" },
  invoice: { list: "/Invoices", files: "/Invoices/File", removal: "/Invoices/File" },
};

type Words = { message?: string; error?: unknown };

/** A call that may answer a success with words for the patient. */
const postForWords = async (path: string, body: unknown): Promise<ChangeOutcome<string | undefined>> => {
  const { ok, status = 0, data } = await raw.post(api.mainClient, path, body, asIs<Words>);
  if (ok && !data?.error) return { kind: "done", data: data?.message };
  const isRefused = ok || data?.error || (status >= 400 && status < 500);
  return isRefused ? { kind: "refused", message: data?.message } : { kind: "unknown" };
};

/** For uploads, which have words only for a refusal. */
const refuseIfInWords = (outcome: ChangeOutcome<string | undefined>): ChangeOutcome =>
  outcome.kind === "done" && outcome.data ? { kind: "refused", message: outcome.data } : outcome;

const toForm = (files: PickedAsset[], fields: Record<string, unknown>) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
  for (const [index, file] of files.entries()) appendFile(form, `files[${index}]`, file);
  return form;
};

/** One may come without a list around it. */
const readFiles = reading([] as DocumentDto | DocumentDto[], (files) => each(convertDocument)([files].flat()));

export const myDocumentsApi = {
  getMyDocuments: (
    customDocumentType: DocumentSource,
    query: MyDocumentsQuery & PageRange & { type?: MyDocumentTypeValue },
  ) =>
    getList(
      api.mainClient,
      ROUTES[customDocumentType].list,
      (document: Omit<MyDocumentRecord, "customDocumentType" | "key">): MyDocumentRecord => ({
        ...document,
        user: document.user ?? {},
        customDocumentType,
        key: `${customDocumentType} ${document.id}`,
      }),
      query,
    ),
  downloadPrivateDocumentFile: ({ id, customDocumentType }: Identity) =>
    get(api.mainClient, ROUTES[customDocumentType].files, readFiles, { id }),
  deletePrivateDocumentFile: ({ id, customDocumentType, user }: Identity & Pick<MyDocumentRecord, "user">) =>
    change.remove(api.mainClient, ROUTES[customDocumentType].removal, { id, userId: user.id }, asIs<object>),
  /** A success comes with a record, if only an empty one. */
  uploadPrivateDocuments: async (files: PickedAsset[], fields: { shareWithDoctor: boolean; userId: number }) =>
    refuseIfInWords(
      await change.post(api.mainClient, "/MyDocuments", toForm(files, fields), ({ message = "" }: Words) => message),
    ),
  updatePrivateDocumentFile: (id: number, shareWithDoctor: boolean) =>
    change.patch(api.mainClient, "/MyDocuments", { id, shareWithDoctor }),

  checkDermaAnalysisEligibility: (userId: number) =>
    getEligibility(api.mainClient, "/DermaAnalysis/IsEligibleToRequest", asIs<DermaAnalysisEligibility>, { userId }),
  addDermaAnalysisToCart: (userId: number) => postForWords("/DermaAnalysis/PlaceInCart", { userId }),
  uploadDermaAnalysisDocument: async (photo: { base64File: string; filename: string; userId: number }) =>
    refuseIfInWords(await postForWords("/DermaAnalysis", photo)),
};
