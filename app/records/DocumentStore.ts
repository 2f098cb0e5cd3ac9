import { BaseStore } from "app/core/BaseStore";
import type { DocumentFile } from "app/core/entities/document";
import type { Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { LatestCall } from "app/core/LatestCall";
import { translate } from "app/core/translate";
import { downloadFile, fetchAsBase64, shareFile } from "app/platform/files";
import { isAndroid, isIOS, isWeb } from "app/platform/flags";
import { animateNextLayout } from "app/platform/layoutAnimation";
import { DocumentType, documentsApi } from "app/records/files/documentsApi";
import { checkIfFileAlreadyExistsAndroid, getFileName } from "app/records/files/downloads";
import { saveFilesAndroid, tellNotSaved } from "app/records/files/saveFilesAndroid";

type OnDone = () => void;

/** The files of the medical record: the one way to fetch, show, save and share them. */
export class DocumentStore extends BaseStore {
  // For each kind, the files of the record that was opened last.
  documentFilesPrescription: DocumentFile[] = [];
  documentFilesReferral: DocumentFile[] = [];
  documentFilesTestResults: DocumentFile[] = [];
  /** Files written so far in the running save. */
  downloadCounter = 0;
  pdfViewFile?: DocumentFile = undefined;
  readonly #calls = {
    [DocumentType.PRESCRIPTION]: new LatestCall(),
    [DocumentType.REFERRAL]: new LatestCall(),
    [DocumentType.TEST_RESULT]: new LatestCall(),
  };

  setDocumentFiles(files: DocumentFile[], kind: DocumentType) {
    this[`documentFiles${kind}`] = files;
  }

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

  /** Comes before the way to the screen "PdfView". */
  setPdfViewFile(file: DocumentFile) {
    this.pdfViewFile = file;
  }

  /** The page of a record closes: neither its files nor a failure to load them may turn up later. */
  closeDocument(kind: DocumentType) {
    this.#calls[kind].reset();
    this.setDocumentFiles([], kind);
  }

  /**
   * The last record's files go at once, so that they never stand under the next one. Without a flag of the app the page
   * shows by itself that they are on their way.
   */
  async getDocument(recordId: number, kind: DocumentType, loading?: Loadings) {
    const { appStore } = this.rootStore.stores;
    const call = this.#calls[kind];
    this.setDocumentFiles([], kind);
    if (loading) appStore.setLoading(true, loading);
    const outcome = await call.run(
      () => documentsApi.getDocument(recordId, kind),
      ({ data }) => this.setDocumentFiles(data, kind),
    );
    if (loading && !call.isLoading) appStore.setLoading(false, loading);
    if (outcome === "failed") consoleDev(`getDocument ${kind}`, call.error);
    return outcome;
  }

  async saveAllFilesAndroid(kind: DocumentType) {
    const files = this.filesWithContent(kind);
    if (isAndroid && files.length) await this.writeFiles(files);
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

  async onPressSaveAllItemsAndroid(kind: DocumentType) {
    if (isAndroid) await this.askBeforeSavingAgain(this.filesWithContent(kind), () => this.saveAllFilesAndroid(kind));
  }

  /** For a file that has only an address. It keeps the content, so that the next save needs no second download. */
  async fetchBase64ContentFromUrl(file: DocumentFile) {
    if (isWeb) return;
    const content = await fetchAsBase64(file.url);
    if (content) file.b64Content = content;
  }

  reset() {
    super.reset();
    for (const call of Object.values(this.#calls)) call.reset();
  }

  /** What exists only on paper has none. */
  private filesWithContent(kind: DocumentType) {
    return this[`documentFiles${kind}`].filter(({ b64Content }) => b64Content);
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
