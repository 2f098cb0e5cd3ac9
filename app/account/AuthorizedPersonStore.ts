import { compareStructural } from "mobx";
import { type AuthorizedPersonData, authorizedPersonApi } from "app/account/persons/authorizedPersonApi";
import type { ChangeOutcome } from "app/api/results";
import { BaseStore } from "app/core/BaseStore";
import type { AuthorizedPerson } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { LoadedValue } from "app/core/LoadedValue";
import { translate } from "app/core/translate";

type Id = AuthorizedPerson["id"];

/** The approval by which a patient declares that nobody else may see their medical records. */
const NOBODY_AUTHORIZED = { id: 3, name: "BRAK UPOWAŻNIENIA DO DOSTĘPU DO DOKUMENTACJI MEDYCZNEJ" };

const MAX_PERSONS = 3;

const EDIT_TEXTS = "settings.settingsAuthorizedPersonEdit";

type Change = {
  /** Answers whether the backend says that it's done. */
  send: () => Promise<boolean>;
  /** Whether the records that the backend has now are as the patient wants them. */
  isInForce: () => boolean;
  /** Tells the patient that it isn't done, in place of the general words. */
  failure?: string;
};

/** Who may see the signed-in patient's medical records. */
export class AuthorizedPersonStore extends BaseStore {
  readonly list = new LoadedValue<AuthorizedPerson[]>([], () => this.read());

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

  // The changes give whether they are done; if not, the patient has been told.

  declareNobodyAuthorized(agree: boolean) {
    const { profile } = this.rootStore.stores.authStore;
    const { id, name } = NOBODY_AUTHORIZED;
    return this.makeChange({
      send: async () => (await profile.toggleAuthorizationConsent(id, name, agree))?.success === true,
      isInForce: () => this.isNobodyAuthorized === agree,
    });
  }

  saveAuthorizedPerson(person: AuthorizedPersonData) {
    return this.makeChange({
      send: () =>
        this.follow(authorizedPersonApi.saveAuthorizedPerson(person), (id) => [
          ...this.authorizedPersons,
          { ...person, id },
        ]),
      isInForce: () => this.isListed(person),
      failure: translate(`${EDIT_TEXTS}.addError`),
    });
  }

  updateAuthorizedPerson(id: Id, person: AuthorizedPersonData) {
    return this.makeChange({
      send: () =>
        this.follow(authorizedPersonApi.updateAuthorizedPerson(id, person), (newId) =>
          this.authorizedPersons.map((known) => (known.id === id ? { ...person, id: newId } : known)),
        ),
      isInForce: () => this.isListed(person),
      failure: translate(`${EDIT_TEXTS}.editError`),
    });
  }

  deleteAuthorizedPerson(id: Id) {
    const others = () => this.authorizedPersons.filter((known) => known.id !== id);
    return this.makeChange({
      send: () => this.follow(authorizedPersonApi.deleteAuthorizedPerson(id), others),
      isInForce: () => others().length === this.authorizedPersons.length,
      failure: translate(`${EDIT_TEXTS}.deleteError`),
    });
  }

  private isListed(person: AuthorizedPersonData) {
    return this.authorizedPersons.some(({ id: _, ...known }) => compareStructural(known, person));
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

  private async follow(call: Promise<ChangeOutcome<Id>>, toChanged: (id: Id) => AuthorizedPerson[]) {
    const outcome = await call;
    if (outcome.kind === "done") this.setAuthorizedPersons(toChanged(outcome.data));
    return outcome.kind === "done";
  }

  private async makeChange(change: Change) {
    const { authStore, modalStore } = this.rootStore.stores;
    const isDone = await this.whileLoading(Loadings.AUTHORIZED_PERSON, this.carryOut(change));
    // Whoever has signed out meanwhile isn't there to be told.
    if (!isDone && authStore.token) modalStore.handleErrorMessage(change.failure);
    return isDone;
  }

  /** What got no answer may have come about all the same, and whoever tries again would add the same person twice. */
  private async carryOut({ send, isInForce }: Change) {
    const hasComeAbout = async () => {
      await this.list.load();
      return this.list.error === undefined && isInForce();
    };
    if (this.list.error !== undefined) {
      if (await hasComeAbout()) return true;
      if (this.list.error !== undefined) return false;
    }
    return (await send()) || hasComeAbout();
  }
}
