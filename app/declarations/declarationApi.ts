import { api } from "app/api/api";
import { apiNoAuth } from "app/api/apiNoAuth";
import { asIs, change, getList } from "app/api/calls";
import { convertDocument, convertPersonnel } from "app/api/converters";
import { DATA_LIMIT_ALL } from "app/core/constants";
import {
  type Declaration,
  type DeclarationSection,
  type DeclarationSigningSession,
  DeclarationStatus,
  DeclarationStatusApi,
  PersonnelType,
} from "app/core/entities/declaration";
import { DocumentMediaType } from "app/core/entities/document";
import type { DeclarationDocument } from "app/declarations/createDeclarationObject";
import type { DeclarationFillData } from "app/declarations/getDeclarationFieldsFileName";
import { getDefaultSectionData } from "app/declarations/sections";

const { ACTIVE, IN_ACTIVE } = DeclarationStatusApi;

/** Doctor, nurse and midwife come as records of their own. Null when nobody is declared. */
const toDeclaration = (userId: number, sections: DeclarationSection[]): Declaration | null => {
  const [sectionDoctor, sectionNurse, sectionMidwife] = [
    PersonnelType.DOCTOR,
    PersonnelType.NURSE,
    PersonnelType.MIDWIFE,
  ].map((type) => {
    const ofRole = sections.filter(({ declarationType }) => declarationType === type);
    // The backend may still hold those that it has replaced.
    const section = ofRole.find(({ status }) => status === ACTIVE) ?? ofRole.at(0);
    if (!section) return undefined;
    const { facility, personnel } = getDefaultSectionData(type);
    return { ...section, facility: section.facility ?? facility, personnel: section.personnel ?? personnel };
  });
  const found = [sectionDoctor, sectionNurse, sectionMidwife].filter((section) => section !== undefined);
  if (found.length === 0) return null;
  const facility = found.map((section) => section.facility).find((candidate) => candidate?.id);
  return {
    userId,
    status: found.some(({ status }) => status === ACTIVE) ? DeclarationStatus.ACTIVE : DeclarationStatus.IN_ACTIVE,
    isMale: !sectionMidwife,
    facility: facility && { id: facility.id, name: facility.name, address: facility.address },
    sectionDoctor,
    sectionNurse,
    sectionMidwife,
  };
};

export const declarationApi = {
  getDeclarationApi: async (userId: number) => {
    const query = { userId, status: [ACTIVE, IN_ACTIVE] };
    const { data } = await getList(api.mainClient, "/Declaration", asIs<DeclarationSection>, query);
    return { data: toDeclaration(userId, data) };
  },
};

export const personnelApiNoAuth = {
  /** Those who look after children differ from those for adults. */
  getPozPersonnelByRole: async (facilityId: number, role: PersonnelType, subAccount?: boolean) => {
    const query = { facilityId, role, limit: DATA_LIMIT_ALL, subAccount };
    const path = "/Personnel/GetPozPersonnelInFacilityByRole";
    return (await getList(apiNoAuth.mainClient, path, convertPersonnel, query)).data;
  },
};

/** What the proxy backend does with the filled forms. */
export const declarationProxyApi = {
  generatePdfFormFiller: (fillData: DeclarationFillData, fileId: string) =>
    change.post(api.pdfClient, "/pdf/v1/filler", fillData, (content: ArrayBuffer) =>
      convertDocument({ fileId, mediaType: DocumentMediaType.PDF, b64Content: toBase64(content) }),
    ),
  /** For signing in person. */
  sendDeclarationsForSigning: (document: DeclarationDocument, facilityId: number, userId: number) => {
    const { fillData, personnelId, declarationType, ...answers } = document;
    const body = { fillData, personnelId, declarationType, facilityId, userId: String(userId), ...answers };
    return change.post(api.pdfClient, "/pdf/v1/filler/send", body, undefined, { reads: "json" });
  },
  initSigningDeclaration: (documents: DeclarationDocument[], facilityId: number, userId: number) =>
    change.post(
      api.proxyClient,
      "/pdf/v1/document-signature/init",
      { facilityId, documents, userId: String(userId) },
      ({ requestWideId, uri }: Omit<DeclarationSigningSession, "userId">) =>
        uri ? { requestWideId, uri, userId } : undefined,
    ),
  documentSignatureRetrieveAndSend: ({ requestWideId, uri }: DeclarationSigningSession) =>
    change.post(api.proxyClient, "/pdf/v1/document-signature/retrieve-and-send", { requestWideId, uri }),
};

const toBase64 = (content: ArrayBuffer) =>
  btoa(Array.from(new Uint8Array(content), (byte) => String.fromCharCode(byte)).join(""));
