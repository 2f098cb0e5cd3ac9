import { BaseStore } from "app/core/BaseStore";
import type { DocumentFile } from "app/core/entities/document";
import { translate } from "app/core/translate";
import { downloadFile, fetchAsBase64, shareFile } from "app/platform/files";
import { isAndroid, isIOS, isWeb } from "app/platform/flags";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { checkIfFileAlreadyExistsAndroid, getFileName } from "app/records/files/downloads";
import { saveFilesAndroid, tellNotSaved } from "app/records/files/saveFilesAndroid";

type OnDone = () => void;

/** The files of the medical record: the one way to fetch, show, save and share them. */
export class DocumentStore extends BaseStore {
  /** Files written so far in the running save. */
  downloadCounter = 0;

  resetDownloadCounter() {
    animateNextLayout();
    this.downloadCounter = 0;
  }

  incrementDownloadCounter() {
    animateNextLayout();
    this.downloadCounter += 1;
  }

  /** Whether there is something to open. Of what exists only on paper the patient is told how to get it. */
  checkContent(file: DocumentFile) {
    if (file.b64Content) return true;
    this.rootStore.stores.modalStore.handleErrorMessage(translate("testResults.paperDocumentAvailabilityInfo"));
    return false;
  }

  async saveSingleFileAndroid(file: DocumentFile, onSaved?: OnDone) {
    if (isAndroid && (await this.writeFiles([file]))) onSaved?.();
  }

  async shareSingleFileAndroid(file: DocumentFile, onShared?: OnDone) {
    if (isAndroid) await this.share(file, onShared);
  }

  /** An iPhone has no Downloads folder: its share sheet saves as well. */
  async saveSingleFileIOS(file: DocumentFile, onSaved?: OnDone) {
    if (isIOS) await this.share(file, onSaved);
  }

  async saveSingleFileWeb(file: DocumentFile) {
    if (!isWeb) return;
    const isSaved = await downloadFile({ name: getFileName(file), mimeType: file.mediaType, url: file.url });
    if (!isSaved) this.tellNotSaved(file);
  }

  async checkBeforeSaveAndroid(file: DocumentFile, save: (file: DocumentFile) => unknown) {
    await this.askBeforeSavingAgain([file], () => save(file));
  }

  /** Saves one file the way this device does it. */
  async onPressSaveItem(file: DocumentFile, onSaved?: OnDone) {
    if (isWeb) return this.saveSingleFileWeb(file);
    if (!file.b64Content) await this.fetchBase64ContentFromUrl(file);
    if (!file.b64Content) return this.tellNotSaved(file);
    if (isIOS) return this.saveSingleFileIOS(file, onSaved);
    return this.checkBeforeSaveAndroid(file, () => this.saveSingleFileAndroid(file, onSaved));
  }

  /** What exists only on paper can't be saved. */
  async onPressSaveAllItemsAndroid(all: DocumentFile[]) {
    const files = all.filter(({ b64Content }) => b64Content);
    if (isAndroid && files.length) await this.askBeforeSavingAgain(files, () => this.writeFiles(files));
  }

  /** For a file that has only an address. It keeps the content, so that the next save needs no second download. */
  async fetchBase64ContentFromUrl(file: DocumentFile) {
    if (isWeb) return;
    const content = await fetchAsBase64(file.url);
    if (content) file.b64Content = content;
  }

  private writeFiles(files: DocumentFile[]) {
    const { modalStore } = this.rootStore.stores;
    return saveFilesAndroid(files, { modalStore, counter: this, type: "document" });
  }

  private async share(file: DocumentFile, onShared?: OnDone) {
    const { fileId, mediaType, b64Content, url } = file;
    const name = getFileName(file);
    if (await shareFile({ name, title: fileId, mimeType: mediaType, base64: b64Content, url })) onShared?.();
  }

  private tellNotSaved(file: DocumentFile) {
    tellNotSaved(this.rootStore.stores.modalStore, [file]);
  }

  private async askBeforeSavingAgain(files: DocumentFile[], save: () => unknown) {
    const { modalStore } = this.rootStore.stores;
    for (const file of files) {
      if (await checkIfFileAlreadyExistsAndroid(file)) {
        modalStore.openAlert({
          title: translate("documentDownload.filesExists"),
          description: translate("documentDownload.filesExistsInfo"),
          buttons: [
            { title: translate("documentDownload.download"), onPress: () => modalStore.hideThen(save) },
            { title: translate("common.cancel"), preset: "border" },
          ],
        });
        return;
      }
    }
    await save();
  }
}
