import { isHydrated, makePersistable } from "mobx-persist-store";
import { finishChange } from "app/api/finishChange";
import { OnceOnly } from "app/api/OnceOnly";
import { type ChangeOutcome, DONE } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
import { trackEvent } from "app/core/analytics";
import { BaseStore } from "app/core/BaseStore";
import { PERSONAL_SNAPSHOTS } from "app/core/constants";
import {
  type CauseOfChangeType,
  type Declaration,
  type DeclarationFacility,
  type DeclarationSigningSession,
  DeclarationStatus,
  type DeclarationStatusItem,
  PersonnelType,
  type PozPersonnel,
  type ReasonForChangeType,
  type WhichChangeType,
} from "app/core/entities/declaration";
import type { Facility } from "app/core/entities/search";
import { type DeclarationStartingRoute, Loadings } from "app/core/enums";
import { consoleDev } from "app/core/helpers/consoleDev";
import { formatDate } from "app/core/helpers/dates";
import { checkIsPeselMale } from "app/core/helpers/pesel";
import { LatestCall } from "app/core/LatestCall";
import type { LoadState } from "app/core/LoadedValue";
import { wholePage } from "app/core/readAll";
import { snapshotStorage } from "app/core/snapshotStorage";
import { type TxKey, translate } from "app/core/translate";
import { type ChangeAnswers, type ChoiceFormType, setChangeAnswers } from "app/declarations/changeAnswers";
import { createDeclarationObject, type DeclarationDocument } from "app/declarations/createDeclarationObject";
import { declarationApi, declarationProxyApi, personnelApiNoAuth } from "app/declarations/declarationApi";
import {
  createEmptyDeclaration,
  getDeclarationSection,
  getDeclaredRoles,
  getDefaultSectionData,
  isFilled,
} from "app/declarations/sections";
import { isWeb } from "app/platform/flags";

type Papers = { userId: number; facility: DeclarationFacility; documents: DeclarationDocument[] };

const { DOCTOR, NURSE, MIDWIFE } = PersonnelType;

/** What the backend has of one role. A part that is sent again takes the place of the last one. */
const readPart = async (userId: number, type: PersonnelType) => {
  const part = (await declarationApi.getDeclarationApi(userId)).data?.[`section${type}`];
  return part ? [{ id: `${part.id} ${part.submissionDate}` }] : [];
};

/** The member of the store that holds the person chosen for the role. */
const memberOf = (type: PersonnelType) => type.toLowerCase() as Lowercase<PersonnelType>;

const MISSING_TX = {
  [DOCTOR]: "declaration.missingDoctor",
  [NURSE]: "declaration.missingNurse",
  [MIDWIFE]: "declaration.missingMidwife",
} as const satisfies Record<PersonnelType, TxKey>;

/** The primary-care declarations of the family, and the one that is being filled in. */
export class DeclarationStore extends BaseStore {
  /** At most one for each account. */
  declarationsAll: Declaration[] = [];
  /** A copy, which the steps of the form change. */
  declarationToEdit: Declaration | null = null;
  /** Those that were sent for signing in person; kept on the device. */
  declarationStatusItems: DeclarationStatusItem[] = [];
  declarationStartingRoute?: DeclarationStartingRoute = undefined;

  // The choices of the selection step, and who works at the chosen facility
  facility: Facility | null = null;
  doctor: PozPersonnel | null = null;
  nurse: PozPersonnel | null = null;
  midwife: PozPersonnel | null = null;
  availableDoctor: PozPersonnel[] = [];
  availableNurse: PozPersonnel[] = [];
  availableMidwife: PozPersonnel[] = [];
  readonly #personnelCalls = {
    [DOCTOR]: new LatestCall(),
    [NURSE]: new LatestCall(),
    [MIDWIFE]: new LatestCall(),
  };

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

  /** Whose declaration is being filled in. */
  get declaredAccount() {
    return this.findAccount(this.declarationToEdit?.userId);
  }

  get birthDateText() {
    return formatDate(this.declaredAccount?.birthDate, "d MMMM yyyy");
  }

  /** Only then can it be sent; otherwise it has to go through the form. */
  get isFilled() {
    return this.declarationToEdit !== null && isFilled(this.declarationToEdit);
  }

  /** How far the list of each role is. */
  get personnelStates(): Record<PersonnelType, LoadState> {
    const stateOf = ({ isLoading, error }: LatestCall) => {
      if (isLoading) return "loading";
      return error === undefined ? "ready" : "failed";
    };
    const { Doctor, Nurse, Midwife } = this.#personnelCalls;
    return { Doctor: stateOf(Doctor), Nurse: stateOf(Nurse), Midwife: stateOf(Midwife) };
  }

  /** Says what the selection step still lacks, the first thing first. */
  get missingChoiceTx(): TxKey | undefined {
    if (!this.facility) return "declaration.missingFacility";
    const missing = getDeclaredRoles(this.declarationToEdit ?? { isMale: false }).find((type) => !this[memberOf(type)]);
    return missing && MISSING_TX[missing];
  }

  setDeclarationStartingRoute(route: DeclarationStartingRoute) {
    this.declarationStartingRoute = route;
  }

  /** Gives whether the account's declaration is there; if not, the patient has been told. */
  setDeclarationToEdit(userId: number) {
    const declaration = this.findDeclaration(userId);
    if (!declaration) {
      this.rootStore.stores.modalStore.openUnknownErrorModal();
      return false;
    }
    this.declarationToEdit = declaration;
    const pesel = this.declaredAccount?.pesel;
    if (pesel) this.setDeclarationIsMale(checkIsPeselMale(pesel));
    return true;
  }

  /** Asked only of those without a PESEL. */
  setDeclarationIsMale(isMale: boolean) {
    if (this.declarationToEdit) this.declarationToEdit = { ...this.declarationToEdit, isMale };
  }

  /** For each opening of the selection step: chooses what the declaration names, or else what comes first. */
  async openSelection() {
    const { POZFacilities } = this.rootStore.stores.facilitiesStore;
    this.setFacility(null);
    if (POZFacilities.state !== "ready") await POZFacilities.load();
    const facilities = POZFacilities.value;
    const declaredId = this.declarationToEdit?.facility?.id;
    // Nobody is moved to another facility unasked.
    const declared = facilities.find(({ id }) => id === declaredId);
    this.setFacility((declaredId ? declared : facilities[0]) ?? null);
  }

  /** Those who work at the last facility go at once, and those who work at this one are loaded. */
  setFacility(facility: Facility | null) {
    this.facility = facility;
    for (const type of [DOCTOR, NURSE, MIDWIFE]) {
      this.#personnelCalls[type].reset();
      this.setAvailablePersonnel([], type);
    }
    if (!facility) return;
    this.getAllAvailablePersonnel();
    this.rootStore.stores.facilitiesStore.getFacilityCompanyInfo(facility.id);
  }

  setPersonnel(person: PozPersonnel | null, type: PersonnelType) {
    this[memberOf(type)] = person;
  }

  /** Chooses whom the declaration names, or else who comes first. */
  setAvailablePersonnel(personnel: PozPersonnel[], type: PersonnelType) {
    this[`available${type}`] = personnel;
    const declaredId = this.declarationToEdit?.[`section${type}`]?.personnel.id;
    this.setPersonnel(personnel.find(({ id }) => id === declaredId) ?? personnel[0] ?? null, type);
  }

  async getAllAvailablePersonnel() {
    await Promise.all([DOCTOR, NURSE, MIDWIFE].map(this.getAvailablePersonnel));
  }

  async getAvailablePersonnel(type: PersonnelType) {
    const { facility, declaredAccount } = this;
    if (!facility) return;
    await this.#personnelCalls[type].run(
      () => personnelApiNoAuth.getPozPersonnelByRole(facility.id, type, declaredAccount?.subAccount),
      (personnel) => this.setAvailablePersonnel(personnel, type),
      (error) => consoleDev(`getAvailablePersonnel ${type}`, error),
    );
  }

  /** Writes the choices of the selection step into the declaration. */
  setDeclarationFacilityAndPersonnel() {
    const { declarationToEdit, facility } = this;
    if (!declarationToEdit || !facility) return;
    const { id, name, address } = facility;
    const edited: Declaration = { ...declarationToEdit, facility: { id, name, address } };
    for (const type of getDeclaredRoles(edited)) {
      const person = this[memberOf(type)];
      edited[`section${type}`] = {
        ...(getDeclarationSection(edited, type) ?? getDefaultSectionData(type)),
        facility: { id, name, address },
        personnel: {
          id: person?.id ?? null,
          firstName: person?.firstName ?? null,
          lastName: person?.lastName ?? null,
          degree: person?.degree ?? null,
        },
      };
    }
    this.declarationToEdit = edited;
  }

  // The answers on changes. Each takes along those that it makes void.

  setDeclarationWhichChange(type: PersonnelType, form: ChoiceFormType, whichChange: WhichChangeType) {
    this.setAnswers(type, form, { whichChange });
  }

  setDeclarationCauseOfChange(type: PersonnelType, form: ChoiceFormType, causeOfChange: CauseOfChangeType) {
    this.setAnswers(type, form, { causeOfChange });
  }

  setDeclarationReasonForChange(type: PersonnelType, form: ChoiceFormType, reasonForChange: ReasonForChangeType) {
    this.setAnswers(type, form, { reasonForChange });
  }

  setDeclarationDescriptionReason(type: PersonnelType, form: ChoiceFormType, description: string) {
    this.setAnswers(type, form, { description });
  }

  /** Gives whether it is known now. */
  async getDeclaration(userId: number) {
    const answer = await this.request(declarationApi.getDeclarationApi(userId), { log: "getDeclaration" });
    if (!answer) return false;
    const isNewlySigned = this.takeDeclaration(answer.data ?? createEmptyDeclaration(userId, DeclarationStatus.NONE));
    if (isNewlySigned && !this.findAccount(userId)?.pozDek) await this.readWhoPays();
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
  async createDeclarationPDF(type: PersonnelType) {
    const outcome = await this.sendPapers(async ({ documents }) => {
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
  async submitDeclaration() {
    const { papers } = this;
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
  async initSigningDeclaration() {
    const { papers } = this;
    const outcome = await this.sendPapers(({ facility, userId, documents }) =>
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

  reset() {
    super.reset();
    for (const call of Object.values(this.#personnelCalls)) call.reset();
  }

  private setAnswers(type: PersonnelType, form: ChoiceFormType, change: Partial<ChangeAnswers>) {
    const { declarationToEdit } = this;
    const section = declarationToEdit && getDeclarationSection(declarationToEdit, type);
    if (!section) return;
    this.declarationToEdit = { ...declarationToEdit, [`section${type}`]: setChangeAnswers(section, form, change) };
  }

  private findDeclaration(userId: number) {
    return this.declarationsAll.find((declaration) => declaration.userId === userId);
  }

  private findAccount(userId?: number) {
    return this.rootStore.stores.authStore.allUsers.find(({ id }) => id === userId);
  }

  /** The public fund pays from the signature on, which only the profile says. */
  private readWhoPays() {
    return this.rootStore.stores.authStore.profile.readAgain(false);
  }

  /** The backend keeps what it gets, signed or not. */
  private readWhatWasSent(papers?: Papers) {
    if (papers) this.getDeclaration(papers.userId);
  }

  /** What is sent of the declaration. Nothing while something is missing in it. */
  private get papers(): Papers | undefined {
    const { declarationToEdit, declaredAccount } = this;
    if (!declarationToEdit?.facility || !declaredAccount || !this.isFilled) return undefined;
    const { user } = this.rootStore.stores.authStore;
    const person = { account: declaredAccount, guardian: declaredAccount.subAccount && user ? user : undefined };
    return {
      userId: declarationToEdit.userId,
      facility: declarationToEdit.facility,
      documents: getDeclaredRoles(declarationToEdit).map((type) =>
        createDeclarationObject(declarationToEdit, person, type),
      ),
    };
  }

  /** Each role's form goes on its own. */
  private async sendForSigning(papers?: Papers): Promise<ChangeOutcome> {
    if (!papers) return { kind: "refused" };
    const { documents, facility, userId } = papers;
    for (const document of documents) {
      const { declarationType } = document;
      const outcome = await this.#sending.send({
        owner: `${userId} ${declarationType}`,
        things: [{ document, facilityId: facility.id }],
        post: () => declarationProxyApi.sendDeclarationsForSigning(document, facility.id, userId),
        list: async () => wholePage(await readPart(userId, declarationType)),
      });
      if (outcome.kind !== "done") return outcome;
    }
    return DONE;
  }

  /** Sends something of the declaration, and tells the patient when that fails. */
  private async sendPapers<Data>(send: (papers: Papers) => Promise<ChangeOutcome<Data>>) {
    const { papers } = this;
    const outcome = papers && (await this.whileLoading(Loadings.APP, send(papers)));
    if (outcome?.kind === "done") return outcome;
    this.rootStore.stores.modalStore.explainRefusal(outcome?.message);
    return undefined;
  }
}
