import { bookingsApi } from "app/api/bookingsApi";
import { finishChange } from "app/api/finishChange";
import { OnceOnly } from "app/api/OnceOnly";
import type { ChangeOutcome } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
import { AccountLists } from "app/core/AccountLists";
import { BaseStore } from "app/core/BaseStore";
import { HOME_DEFAULT_PATH, SOMETHING_WENT_WRONG } from "app/core/constants";
import type { DocumentFile, MyDocumentRecord } from "app/core/entities/document";
import { BookingStatus, Loadings } from "app/core/enums";
import { navigate } from "app/core/navigation/navigationService";
import type { PagedList } from "app/core/PagedList";
import { translate } from "app/core/translate";
import { getDataContent } from "app/platform/fileContent";
import { isAndroid } from "app/platform/flags";
import { animateNextLayout } from "app/platform/layoutAnimation";
import type { PickedAsset } from "app/platform/pickedMedia";
import { listDocuments, readDocuments } from "app/records/documents/documentLists";
import { MyDocumentTypeValue } from "app/records/documents/documentTypes";
import { myDocumentsApi } from "app/records/documents/myDocumentsApi";
import { checkIfFileAlreadyExistsAndroid } from "app/records/files/downloads";
import { saveFilesAndroid } from "app/records/files/saveFilesAndroid";

type Edit = (documents: MyDocumentRecord[]) => MyDocumentRecord[];

const { Billing, Medical, Private } = MyDocumentTypeValue;

/** What the patient and those they look after have besides results, prescriptions and referrals. */
export class MyDocumentsStore extends BaseStore {
  readonly myMedicalDocuments = new AccountLists(this.rootStore, () => listDocuments(Medical));
  readonly myAllPrivateDocuments = new AccountLists(this.rootStore, () => listDocuments(Private));
  readonly myBillingDocuments = new AccountLists(this.rootStore, () => listDocuments(Billing));
  /** Files written so far in the running save. */
  myDocumentsDownloadCounter = 0;
  /** A document is shared, or no longer, as its box was pressed last. */
  private lastSharing: Promise<unknown> = Promise.resolve();
  readonly #upload = new OnceOnly();
  readonly #cart = new OnceOnly();
  /** The photo of the skin of which nobody knows whether it has arrived. */
  #unclearPhoto?: string;
  /** Photos of the skin that went out to be analysed, whatever came of them. */
  skinPhotosTried = 0;

  getLists(type: MyDocumentTypeValue) {
    return {
      [Medical]: this.myMedicalDocuments,
      [Private]: this.myAllPrivateDocuments,
      [Billing]: this.myBillingDocuments,
    }[type];
  }

  deleteMyDocumentsFile(document: MyDocumentRecord, type: MyDocumentTypeValue) {
    const isIt = ({ key }: MyDocumentRecord) => key === document.key;
    const removal = this.follow(myDocumentsApi.deletePrivateDocumentFile(document), document, type, {
      change: (documents) => documents.filter((other) => !isIt(other)),
      isDone: (documents) => !documents.some(isIt),
    });
    return finishChange(this.rootStore, removal, {
      loading: Loadings.APP,
      unconfirmedTx: "myDocuments.removalUnconfirmed",
    });
  }

  /** Gives the files that haven't become documents. The patient has been told of them, and finds the others in the list. */
  async uploadPrivateDocuments(
    files: PickedAsset[],
    options: { shareWithDoctor: boolean; userId: number },
    list: Pick<PagedList<MyDocumentRecord, object>, "refresh">,
  ) {
    let missing = files;
    const upload = async (): Promise<ChangeOutcome> => {
      const outcome = await this.#upload.send({
        owner: options.userId,
        things: files.map((file) => ({ file, options })),
        post: (things) =>
          myDocumentsApi.uploadPrivateDocuments(
            things.map(({ file }) => file),
            options,
          ),
        list: (range) => myDocumentsApi.getMyDocuments("patientUploaded", { userId: options.userId, ...range }),
        isIt: ({ name }, { file }) => name === file.name,
      });
      missing = outcome.missing.map(({ file }) => file);
      const refresh = list.refresh(files.length);
      if (outcome.kind === "done") await refresh;
      const arrived = files.filter((file) => !missing.includes(file));
      if (outcome.kind !== "refused" || arrived.length === 0) return outcome;
      const names = arrived.map(({ name }) => name).join(", ");
      const words = [outcome.message, translate("myDocuments.uploadedPartly", { names })];
      return { kind: "refused", message: words.filter(Boolean).join("\n\n") };
    };
    await finishChange(this.rootStore, upload(), {
      loading: Loadings.APP,
      unconfirmedTx: "myDocuments.uploadUnconfirmed",
    });
    return missing;
  }

  /** Answers whether the doctor now sees the document, or no longer does, as the patient wishes. */
  updatePrivateDocumentFile(document: MyDocumentRecord, sharedWithDoctor: boolean) {
    const isIt = ({ key }: MyDocumentRecord) => key === document.key;
    const call = this.lastSharing.then(() => myDocumentsApi.updatePrivateDocumentFile(document.id, sharedWithDoctor));
    this.lastSharing = call;
    const update = this.follow(call, document, Private, {
      change: (documents) => documents.map((other) => (isIt(other) ? { ...other, sharedWithDoctor } : other)),
      isDone: (documents) => documents.some((other) => isIt(other) && other.sharedWithDoctor === sharedWithDoctor),
    });
    return finishChange(this.rootStore, update, { unconfirmedTx: "myDocuments.sharingUnconfirmed" });
  }

  resetDownloadCounter() {
    animateNextLayout();
    this.myDocumentsDownloadCounter = 0;
  }

  incrementDownloadCounter() {
    animateNextLayout();
    this.myDocumentsDownloadCounter += 1;
  }

  /** Saves the files of one document. Those that the phone has already are saved again only if the patient says so. */
  async onPressSaveAllItemsAndroid(files: DocumentFile[]) {
    if (!isAndroid) return;
    const existing: DocumentFile[] = [];
    for (const file of files) if (await checkIfFileAlreadyExistsAndroid(file)) existing.push(file);
    if (!existing.length) return this.saveAllFilesAndroid(files);

    const { modalStore } = this.rootStore.stores;
    const missing = files.filter((file) => !existing.includes(file));
    const save = (chosen: DocumentFile[]) => () => modalStore.hideThen(() => this.saveAllFilesAndroid(chosen));
    modalStore.openAlert({
      title: translate("documentDownload.filesExists"),
      description: existing.map(({ fileId }) => fileId).join(", "),
      buttonsVertical: true,
      buttons: [
        { title: translate("documentDownload.downloadAllFiles"), onPress: save(files) },
        ...(missing.length
          ? [{ title: translate("documentDownload.downloadMissingFiles"), onPress: save(missing) }]
          : []),
        { title: translate("common.cancel"), preset: "border" },
      ],
    });
  }

  saveAllFilesAndroid(files: DocumentFile[]) {
    const { modalStore } = this.rootStore.stores;
    return saveFilesAndroid(files, { modalStore, counter: this, type: "myDocument" });
  }

  /** Nothing when there is no answer. */
  async checkDermaAnalysisEligibility(userId: number) {
    const answer = await this.request(myDocumentsApi.checkDermaAnalysisEligibility(userId));
    return answer?.data;
  }

  async addDermaAnalysisToCart(userId: number, onAdded: () => void) {
    const addition = this.#cart.send({
      owner: userId,
      things: [userId],
      post: () => myDocumentsApi.addDermaAnalysisToCart(userId),
      list: (range) => bookingsApi.getBookings({ status: BookingStatus.CART, ...range }),
      isIt: ({ person }) => (person.id ?? userId) === userId,
    });
    const outcome = await this.whileLoading(Loadings.APP, addition);
    if (outcome.kind === "unknown") {
      this.rootStore.stores.modalStore.openFailureModal(translate("kelvoro.confirmation.cartUnconfirmed"));
    } else if (outcome.kind === "refused") this.explain(outcome.message);
    else if (typeof outcome.data === "string") this.explain(outcome.data, onAdded);
    else onAdded();
  }

  /** Takes a photo as base64 text or as a data address. Answers whether it has arrived. */
  async uploadDermaAnalysisDocument(photo: string, filename: string, userId: number) {
    const { modalStore } = this.rootStore.stores;
    const base64File = getDataContent(photo) ?? photo;
    const isRepeated = this.#unclearPhoto === base64File;
    this.#unclearPhoto = base64File;
    const call = myDocumentsApi.uploadDermaAnalysisDocument({ base64File, filename, userId });
    const outcome = await this.whileLoading(Loadings.APP, call);
    this.countSkinPhoto();
    // It may be refused only because the first try has arrived. Nobody is to pay for it again then.
    const isUnclear = outcome.kind === "unknown" || (outcome.kind === "refused" && isRepeated);
    if (!isUnclear) this.#unclearPhoto = undefined;
    if (isUnclear) {
      const words = [outcome.message, translate("kelvoro.confirmation.uploadUnconfirmed")];
      modalStore.openFailureModal(words.filter(Boolean).join("\n\n"));
    } else if (outcome.kind === "refused") this.explain(outcome.message);
    else {
      modalStore.openNumberModal("kelvoro.confirmation.uploadSuccessMessage", true, () => navigate(HOME_DEFAULT_PATH));
    }
    return outcome.kind === "done";
  }

  /** Whoever is chosen by then, the documents of the owner tell what has come of it. */
  private async follow(
    call: Promise<ChangeOutcome>,
    { user }: MyDocumentRecord,
    type: MyDocumentTypeValue,
    { change, isDone }: { change: Edit; isDone: (documents: MyDocumentRecord[]) => boolean },
  ) {
    const find = async () => isDone(await readDocuments(type, user.id));
    const outcome = await verifyChange(call, find);
    if (outcome.kind === "done") this.edit(change);
    return outcome;
  }

  private countSkinPhoto() {
    this.skinPhotosTried += 1;
  }

  private explain(message = SOMETHING_WENT_WRONG, next?: () => void) {
    const { modalStore } = this.rootStore.stores;
    modalStore.openAlert({
      onlyTitle: true,
      title: message,
      buttons: [{ title: translate("kelvoro.confirmation.understand"), onPress: () => modalStore.hideThen(next) }],
    });
  }

  private get lists() {
    return [this.myMedicalDocuments, this.myAllPrivateDocuments, this.myBillingDocuments];
  }

  private edit(change: Edit) {
    for (const { all } of this.lists) for (const list of all) list.edit(change);
  }
}
