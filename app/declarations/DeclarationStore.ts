import { isHydrated, makePersistable } from "mobx-persist-store";
import { finishChange } from "app/api/finishChange";
import { OnceOnly } from "app/api/OnceOnly";
import { type ChangeOutcome, DONE } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { PERSONAL_SNAPSHOTS } from "app/core/constants";
import {
  type Declaration,
  type DeclarationFacility,
  type DeclarationSigningSession,
  DeclarationStatus,
  type DeclarationStatusItem,
  PersonnelType,
} from "app/core/entities/declaration";
import { type DeclarationStartingRoute, Loadings } from "app/core/enums";
import { wholePage } from "app/core/readAll";
import { snapshotStorage } from "app/core/snapshotStorage";
import { translate } from "app/core/translate";
import type { Papers } from "app/declarations/createDeclarationObject";
import { declarationApi, declarationProxyApi } from "app/declarations/declarationApi";
import { createEmptyDeclaration } from "app/declarations/sections";
import { isWeb } from "app/platform/flags";

const { DOCTOR, NURSE, MIDWIFE } = PersonnelType;

/** What the backend has of each role. A part that is sent again takes the place of the last one. */
const readParts = async (userId: number) => {
  const { data } = await declarationApi.getDeclarationApi(userId);
  return [DOCTOR, NURSE, MIDWIFE].flatMap((type) => {
    const part = data?.[`section${type}`];
    return part ? { type, id: `${part.id} ${part.submissionDate}` } : [];
  });
};

/** The primary-care declarations of the family. */
export class DeclarationStore extends BaseStore {
  /** At most one for each account. */
  declarationsAll: Declaration[] = [];
  /** Those that were sent for signing in person; kept on the device. */
  declarationStatusItems: DeclarationStatusItem[] = [];
  declarationStartingRoute?: DeclarationStartingRoute = undefined;

  readonly #sending = new OnceOnly();

  protected onBuilt() {
    makePersistable(this, {
      name: PERSONAL_SNAPSHOTS.declarationStore,
      properties: ["declarationStatusItems"],
      storage: snapshotStorage,
    });
  }

  get isStoreHydrated() {
    return isHydrated(this);
  }

  setDeclarationStartingRoute(route: DeclarationStartingRoute) {
    this.declarationStartingRoute = route;
  }

  /** Gives whether it is known now. */
  async getDeclaration(userId: number) {
    const answer = await this.request(declarationApi.getDeclarationApi(userId), { log: "getDeclaration" });
    if (!answer) return false;
    const isNewlySigned = this.takeDeclaration(answer.data ?? createEmptyDeclaration(userId, DeclarationStatus.NONE));
    if (isNewlySigned && !this.rootStore.stores.authStore.rightsOf(userId, {}).pozDek) await this.readWhoPays();
    return true;
  }

  /** Gives whether it has been signed since the last look. */
  private takeDeclaration(declaration: Declaration) {
    const { status, userId } = declaration;
    const isActive = status === DeclarationStatus.ACTIVE;
    // What waits for a signature must not be asked for again.
    const sent = isActive ? undefined : this.declarationStatusItems.find((item) => item.userId === userId);
    if (isActive) this.setDeclarationStatusItems(this.declarationStatusItems.filter((item) => item.userId !== userId));
    const isNewlySigned = isActive && this.findDeclaration(userId)?.status !== DeclarationStatus.ACTIVE;
    this.setDeclarationsAll({ ...declaration, ...sent });
    return isNewlySigned;
  }

  setDeclarationsAll(declaration: Declaration) {
    this.declarationsAll = this.findDeclaration(declaration.userId)
      ? this.declarationsAll.map((known) => (known.userId === declaration.userId ? declaration : known))
      : [...this.declarationsAll, declaration];
  }

  setDeclarationStatusItems(items: DeclarationStatusItem[]) {
    this.declarationStatusItems = items;
  }

  saveDeclarationStatusItem(status: DeclarationStatus, userId: number, facility: DeclarationFacility) {
    const others = this.declarationStatusItems.filter((item) => item.userId !== userId);
    this.setDeclarationStatusItems([...others, { status, userId, facility }]);
    this.setDeclarationsAll(createEmptyDeclaration(userId, status, facility));
  }

  // After a failure the patient has been told.

  /** Gives the filled form of one role, or nothing after a failure. */
  async createDeclarationPDF(type: PersonnelType, papers?: Papers) {
    const outcome = await this.sendPapers(papers, async ({ documents }) => {
      const fillData = documents.find(({ declarationType }) => declarationType === type)?.fillData;
      if (!fillData) return { kind: "unknown" };
      // A browser saves the forms side by side, so each is named after its role.
      const fileId = isWeb
        ? fillData.fileName
        : `${translate("declaration.declaration")}_${Math.floor(Math.random() * 10_000)}`;
      return declarationProxyApi.generatePdfFormFiller(fillData, fileId);
    });
    return outcome?.data;
  }

  /** Sends the forms to the facility, to be signed there, and remembers it. Gives whether it is done. */
  async submitDeclaration(papers?: Papers) {
    const isDone = await finishChange(this.rootStore, this.sendForSigning(papers), {
      loading: Loadings.APP,
      unconfirmedTx: "declaration.inPersonSigning.unconfirmed",
    });
    if (isDone && papers) {
      this.saveDeclarationStatusItem(DeclarationStatus.SENT_UNSIGNED, papers.userId, papers.facility);
    } else this.readWhatWasSent(papers);
    return isDone;
  }

  /** Gives the page at which the patient signs, or nothing after a failure. */
  async initSigningDeclaration(papers?: Papers) {
    const outcome = await this.sendPapers(papers, ({ facility, userId, documents }) =>
      declarationProxyApi.initSigningDeclaration(documents, facility.id, userId),
    );
    this.readWhatWasSent(papers);
    return outcome?.data;
  }

  /** For the return from the national login node. Gives what has come of it; tells the patient nothing. */
  async documentSignatureRetrieveAndSend(session: DeclarationSigningSession) {
    const find = async () => {
      const { data } = await declarationApi.getDeclarationApi(session.userId);
      return data?.status === DeclarationStatus.ACTIVE;
    };
    const outcome = await verifyChange(declarationProxyApi.documentSignatureRetrieveAndSend(session), find);
    const isSigned = outcome.kind === "done";
    trackEvent(isSigned ? "wk_document_signature_success" : "wk_document_signature_failure");
    if (isSigned) this.readWhoPays();
    return outcome;
  }

  findDeclaration(userId: number) {
    return this.declarationsAll.find((declaration) => declaration.userId === userId);
  }

  /** The public fund pays from the signature on, which only the profile says. */
  private readWhoPays() {
    return this.rootStore.stores.authStore.profile.readAgain(false);
  }

  /** The backend keeps what it gets, signed or not. */
  private readWhatWasSent(papers?: Papers) {
    if (papers) this.getDeclaration(papers.userId);
  }

  /** Each role's form goes on its own. */
  private async sendForSigning(papers?: Papers): Promise<ChangeOutcome> {
    if (!papers) return { kind: "refused" };
    const { documents, facility, userId } = papers;
    return this.#sending.send({
      owner: userId,
      things: documents.map((document) => ({ document, facilityId: facility.id })),
      post: async (things) => {
        let last: ChangeOutcome = DONE;
        for (const { document } of things) {
          const outcome = await declarationProxyApi.sendDeclarationsForSigning(document, facility.id, userId);
          if (outcome.kind !== "done") last = outcome;
          if (outcome.kind === "refused") break;
        }
        return last;
      },
      list: async () => wholePage(await readParts(userId)),
      isIt: ({ type }, { document }) => type === document.declarationType,
    });
  }

  /** Sends something of the declaration, and tells the patient when that fails. */
  private async sendPapers<Data>(papers: Papers | undefined, send: (papers: Papers) => Promise<ChangeOutcome<Data>>) {
    const outcome = papers && (await this.whileLoading(Loadings.APP, send(papers)));
    if (outcome?.kind === "done") return outcome;
    this.rootStore.stores.modalStore.explainRefusal(outcome?.message);
    return undefined;
  }
}
