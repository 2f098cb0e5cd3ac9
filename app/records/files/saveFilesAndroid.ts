import { SHORT_LOADING_DELAY } from "app/core/constants";
import type { DocumentFile } from "app/core/entities/document";
import { delay } from "app/core/helpers/timing";
import type { ModalStore, ProgressModalData } from "app/core/ModalStore";
import { translate } from "app/core/translate";
import { saveFileAndroid } from "app/records/files/downloads";

/** The store whose count the progress modal shows. */
type Counter = { resetDownloadCounter: () => void; incrementDownloadCounter: () => void };

type SaveRun = { modalStore: ModalStore; counter: Counter; type: ProgressModalData["type"] };

/** Puts the files into the phone's Downloads folder, one after the other, and says which of them didn't get there. */
export const saveFilesAndroid = async (files: DocumentFile[], { modalStore, counter, type }: SaveRun) => {
  counter.resetDownloadCounter();
  modalStore.openProgress({ size: files.length, type });
  await delay(SHORT_LOADING_DELAY);
  const lost: DocumentFile[] = [];
  for (const file of files) {
    if (!(await saveFileAndroid(file))) lost.push(file);
    counter.incrementDownloadCounter();
  }
  await delay(SHORT_LOADING_DELAY);
  modalStore.setVisibleProgressModal(false);
  if (lost.length) tellNotSaved(modalStore, lost, translate("documentDownload.checkSpace"));
  return lost.length === 0;
};

export const tellNotSaved = (
  modalStore: ModalStore,
  files: DocumentFile[],
  description = translate("alerts.tryAgainLater"),
) =>
  modalStore.openAlert({
    title: translate("documentDownload.notSaved"),
    descriptionList: files.map(({ fileId }) => fileId),
    description,
    buttons: [{ title: translate("alerts.ok") }],
  });
