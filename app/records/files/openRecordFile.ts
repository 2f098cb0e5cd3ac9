import { SaveFileType } from "app/core/entities/document";
import { Loadings } from "app/core/enums";
import { navigate, watchLeaving } from "app/core/navigation/navigationService";
import { isWeb } from "app/platform/flags";
import type { SharedRoot } from "app/RootStore";
import { DocumentType } from "app/records/files/documentsApi";

const FILE_TYPES = {
  [DocumentType.PRESCRIPTION]: SaveFileType.PRESCRIPTION,
  [DocumentType.REFERRAL]: SaveFileType.REFERRAL,
};

/**
 * Shows the PDF that comes with a prescription or a referral. A browser downloads it. Who leaves meanwhile no longer
 * wants it.
 */
export const openRecordFile = async ({ stores }: SharedRoot, recordId: number, kind: keyof typeof FILE_TYPES) => {
  const { documentStore, modalStore } = stores;
  const hasLeft = watchLeaving();
  const outcome = await documentStore.getDocument(recordId, kind, Loadings.APP);
  if (outcome === "overtaken" || hasLeft()) return;
  const [file] = documentStore[`documentFiles${kind}`];
  if (!file) modalStore.openUnknownErrorModal();
  else if (!documentStore.checkContent(file)) return;
  else if (isWeb) documentStore.saveSingleFileWeb(file);
  else {
    documentStore.setPdfViewFile(file);
    navigate("PdfView", { fileType: FILE_TYPES[kind] });
  }
};
