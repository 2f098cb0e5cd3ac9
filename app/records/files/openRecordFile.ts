import { SaveFileType } from "app/core/entities/document";
import { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { navigate, watchLeaving } from "app/core/navigation/navigationService";
import { isWeb } from "app/platform/flags";
import type { SharedRoot } from "app/RootStore";
import { DocumentType, documentsApi } from "app/records/files/documentsApi";

const FILE_TYPES = {
  [DocumentType.PRESCRIPTION]: SaveFileType.PRESCRIPTION,
  [DocumentType.REFERRAL]: SaveFileType.REFERRAL,
};

const findFile = async (recordId: number, kind: DocumentType) => {
  try {
    return (await documentsApi.getDocument(recordId, kind)).data[0];
  } catch (error) {
    consoleDev(`getDocument ${kind}`, error);
    return undefined;
  }
};

/**
 * Shows the PDF that comes with a prescription or a referral. A browser downloads it. Who leaves meanwhile no longer
 * wants it.
 */
export const openRecordFile = async ({ stores }: SharedRoot, recordId: number, kind: keyof typeof FILE_TYPES) => {
  const { appStore, documentStore, modalStore } = stores;
  const hasLeft = watchLeaving();
  const file = await appStore.whileLoading(Loadings.APP, findFile(recordId, kind));
  if (hasLeft()) return;
  if (!file) modalStore.openUnknownErrorModal();
  else if (!documentStore.checkContent(file)) return;
  else if (isWeb) documentStore.saveSingleFileWeb(file);
  else navigate("PdfView", { fileType: FILE_TYPES[kind], file });
};
