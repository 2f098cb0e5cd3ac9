import { BegunStore } from "app/core/BegunStore";
import {
  type CauseOfChangeType,
  type Declaration,
  PersonnelType,
  type PozPersonnel,
  type ReasonForChangeType,
  type WhichChangeType,
} from "app/core/entities/declaration";
import type { Facility } from "app/core/entities/search";
import { consoleDev } from "app/core/helpers/consoleDev";
import { formatDate } from "app/core/helpers/dates";
import { checkIsPeselMale } from "app/core/helpers/pesel";
import { LatestCall } from "app/core/LatestCall";
import type { LoadState } from "app/core/LoadedValue";
import type { TxKey } from "app/core/translate";
import { type ChangeAnswers, type ChoiceFormType, setChangeAnswers } from "app/declarations/changeAnswers";
import { createDeclarationObject, type Papers } from "app/declarations/createDeclarationObject";
import { personnelApiNoAuth } from "app/declarations/declarationApi";
import { getDeclarationSection, getDeclaredRoles, getDefaultSectionData, isFilled } from "app/declarations/sections";

const { DOCTOR, NURSE, MIDWIFE } = PersonnelType;

/** The member of the store that holds the person chosen for the role. */
const memberOf = (type: PersonnelType) => type.toLowerCase() as Lowercase<PersonnelType>;

const MISSING_TX = {
  [DOCTOR]: "declaration.missingDoctor",
  [NURSE]: "declaration.missingNurse",
  [MIDWIFE]: "declaration.missingMidwife",
} as const satisfies Record<PersonnelType, TxKey>;

/** The declaration that is being filled in. */
export class DeclarationForm extends BegunStore {
  /** A copy, which the steps of the form change. */
  declarationToEdit: Declaration | null = null;

  // The choices of the selection step, and who works at the chosen facility
  facility: Facility | null = null;
  /** What else the company of the facility gives access to. */
  companyText = "";
  doctor: PozPersonnel | null = null;
  nurse: PozPersonnel | null = null;
  midwife: PozPersonnel | null = null;
  availableDoctor: PozPersonnel[] = [];
  availableNurse: PozPersonnel[] = [];
  availableMidwife: PozPersonnel[] = [];
  readonly #companyCall = new LatestCall();
  readonly #personnelCalls = {
    [DOCTOR]: new LatestCall(),
    [NURSE]: new LatestCall(),
    [MIDWIFE]: new LatestCall(),
  };

  /** Whose declaration is being filled in. */
  get declaredAccount() {
    return this.rootStore.stores.authStore.findUser(this.declarationToEdit?.userId);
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

  /** Gives whether the account's declaration is there; if not, the patient has been told. */
  setDeclarationToEdit(userId: number) {
    const { declarationStore, modalStore } = this.rootStore.stores;
    const declaration = declarationStore.findDeclaration(userId);
    if (!declaration) {
      modalStore.openUnknownErrorModal();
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
    this.companyText = "";
    this.#companyCall.reset();
    for (const type of [DOCTOR, NURSE, MIDWIFE]) {
      this.#personnelCalls[type].reset();
      this.setAvailablePersonnel([], type);
    }
    if (!facility) return;
    this.getAllAvailablePersonnel();
    this.#companyCall.run(
      () => this.rootStore.stores.facilitiesStore.getFacilityCompanyInfo(facility.id),
      (text) => {
        this.companyText = text;
      },
    );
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

  /** What is sent of the declaration. Nothing while something is missing in it. */
  get papers(): Papers | undefined {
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

  private setAnswers(type: PersonnelType, form: ChoiceFormType, change: Partial<ChangeAnswers>) {
    const { declarationToEdit } = this;
    const section = declarationToEdit && getDeclarationSection(declarationToEdit, type);
    if (!section) return;
    this.declarationToEdit = { ...declarationToEdit, [`section${type}`]: setChangeAnswers(section, form, change) };
  }
}
