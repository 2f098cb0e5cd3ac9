import { compareStructural } from "mobx";
import { type AuthorizedPersonData, authorizedPersonApi } from "app/account/persons/authorizedPersonApi";
import { finishChange } from "app/api/finishChange";
import { OnceOnly } from "app/api/OnceOnly";
import type { ChangeOutcome } from "app/api/results";
import { verifyChange } from "app/api/verifyChange";
import { BaseStore } from "app/core/BaseStore";
import type { AuthorizedPerson } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { LoadedValue } from "app/core/LoadedValue";
import { wholePage } from "app/core/readAll";
import { type TxKey, translate } from "app/core/translate";

type Id = AuthorizedPerson["id"];

/** The approval by which a patient declares that nobody else may see their medical records. */
const NOBODY_AUTHORIZED = { id: 3, name: "BRAK UPOWAŻNIENIA DO DOSTĘPU DO DOKUMENTACJI MEDYCZNEJ" };

const MAX_PERSONS = 3;

const EDIT_TEXTS = "settings.settingsAuthorizedPersonEdit";

const isSamePerson = ({ id: _, ...known }: AuthorizedPerson, person: AuthorizedPersonData) =>
  compareStructural(known, person);

/** Who may see the signed-in patient's medical records. */
export class AuthorizedPersonStore extends BaseStore {
  readonly list = new LoadedValue<AuthorizedPerson[]>([], () => this.read());
  readonly #addition = new OnceOnly();

  get authorizedPersons() {
    return this.list.value;
  }

  get isNobodyAuthorized() {
    const approvals = this.rootStore.stores.authStore.user?.medicalApprovals;
    return Boolean(approvals?.find(({ id }) => id === NOBODY_AUTHORIZED.id)?.agree);
  }

  get canAddPerson() {
    return this.authorizedPersons.length < MAX_PERSONS && !this.isNobodyAuthorized;
  }

  setAuthorizedPersons(persons: AuthorizedPerson[]) {
    this.list.value = persons;
  }

  getAuthorizedPersons() {
    return this.list.load();
  }

  // The changes give whether they are done; if not, or if nobody knows, the patient has been told.

  declareNobodyAuthorized(agree: boolean) {
    const { profile } = this.rootStore.stores.authStore;
    const { id, name } = NOBODY_AUTHORIZED;
    const declare = async (): Promise<ChangeOutcome<boolean>> => {
      const answer = await profile.toggleAuthorizationConsent(id, name, agree);
      if (answer?.success === undefined) return { kind: "unknown" };
      return answer.success ? { kind: "done", data: true } : { kind: "refused" };
    };
    const find = async () => {
      await this.readAgain();
      return this.isNobodyAuthorized === agree;
    };
    return this.finish(verifyChange(declare(), find));
  }

  saveAuthorizedPerson(person: AuthorizedPersonData) {
    const addition = this.#addition.send({
      owner: this.rootStore.stores.authStore.user?.id,
      things: [person],
      post: () => authorizedPersonApi.saveAuthorizedPerson(person),
      list: async () => wholePage(await this.readAgain()),
      isIt: isSamePerson,
    });
    return this.finish(addition, `${EDIT_TEXTS}.addError`, ({ id }) => [...this.listWithout(id), { ...person, id }]);
  }

  updateAuthorizedPerson(id: Id, person: AuthorizedPersonData) {
    const find = async () => (await this.readAgain()).find((known) => isSamePerson(known, person));
    const update = verifyChange(authorizedPersonApi.updateAuthorizedPerson(id, person), find);
    return this.finish(update, `${EDIT_TEXTS}.editError`, ({ id: newId }) =>
      this.authorizedPersons.map((known) => (known.id === id ? { ...person, id: newId } : known)),
    );
  }

  deleteAuthorizedPerson(id: Id) {
    const isGone = async () => (await this.readAgain()).every((known) => known.id !== id);
    const removal = verifyChange(authorizedPersonApi.deleteAuthorizedPerson(id), isGone);
    return this.finish(removal, `${EDIT_TEXTS}.deleteError`, () => this.listWithout(id));
  }

  /** The declaration is part of the patient's own record. */
  private async read() {
    const { profile } = this.rootStore.stores.authStore;
    const [persons, isDeclarationKnown] = await Promise.all([
      authorizedPersonApi.getAuthorizedPersons(),
      profile.refreshApprovals(),
    ]);
    if (!isDeclarationKnown) throw new Error("The declaration couldn't be read");
    return persons;
  }

  private async readAgain() {
    if ((await this.list.load()) !== "done") throw new Error("The persons couldn't be read");
    return this.authorizedPersons;
  }

  private listWithout(id: Id) {
    return this.authorizedPersons.filter((known) => known.id !== id);
  }

  private finish<Data>(
    change: Promise<ChangeOutcome<Data>>,
    refusalTx?: TxKey,
    toChanged?: (data: Data) => AuthorizedPerson[],
  ) {
    const follow = (outcome: ChangeOutcome<Data>): ChangeOutcome<Data> => {
      if (outcome.kind === "done" && toChanged) this.setAuthorizedPersons(toChanged(outcome.data));
      return outcome.kind === "refused" && refusalTx ? { kind: "refused", message: translate(refusalTx) } : outcome;
    };
    return finishChange(this.rootStore, change.then(follow), {
      loading: Loadings.AUTHORIZED_PERSON,
      unconfirmedTx: `${EDIT_TEXTS}.unconfirmed`,
    });
  }
}
