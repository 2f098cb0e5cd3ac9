import { compareStructural } from "mobx";
import { type AuthorizedPersonData, authorizedPersonApi } from "app/account/persons/authorizedPersonApi";
import type { ChangeOutcome } from "app/api/results";
import { BaseStore } from "app/core/BaseStore";
import type { AuthorizedPerson } from "app/core/entities/account";
import { Loadings } from "app/core/enums";
import { toGenerator } from "app/core/helpers/toGenerator";
import { LoadedValue } from "app/core/LoadedValue";
import { translate } from "app/core/translate";

type Id = AuthorizedPerson["id"];

/** The approval by which a patient declares that nobody else may see their medical records. */
const NOBODY_AUTHORIZED = { id: 3, name: "BRAK UPOWAŻNIENIA DO DOSTĘPU DO DOKUMENTACJI MEDYCZNEJ" };

const MAX_PERSONS = 3;

const withoutIds = (persons: AuthorizedPerson[]) => persons.map(({ id: _, ...person }) => person);

/** Who may see the signed-in patient's medical records. */
export class AuthorizedPersonStore extends BaseStore {
  readonly list = new LoadedValue<AuthorizedPerson[]>([], authorizedPersonApi.getAuthorizedPersons);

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

  *declareNobodyAuthorized(agree: boolean) {
    const { authStore, modalStore } = this.rootStore.stores;
    const { id, name } = NOBODY_AUTHORIZED;
    const answer = yield* toGenerator(authStore.profile.toggleAuthorizationConsent(id, name, agree));
    if (answer?.success !== true) modalStore.handleErrorMessage();
  }

  // The changes give whether they are done; if not, the patient has been told.

  saveAuthorizedPerson(person: AuthorizedPersonData) {
    const add = (id: Id) => [...this.authorizedPersons, { ...person, id }];
    return this.settle(authorizedPersonApi.saveAuthorizedPerson(person), add, "addError");
  }

  updateAuthorizedPerson(id: Id, person: AuthorizedPersonData) {
    const edit = (newId: Id) =>
      this.authorizedPersons.map((known) => (known.id === id ? { ...person, id: newId } : known));
    return this.settle(authorizedPersonApi.updateAuthorizedPerson(id, person), edit, "editError");
  }

  deleteAuthorizedPerson(id: Id) {
    const remove = () => this.authorizedPersons.filter((known) => known.id !== id);
    return this.settle(authorizedPersonApi.deleteAuthorizedPerson(id), remove, "deleteError");
  }

  private async settle(
    call: Promise<ChangeOutcome<Id>>,
    toChanged: (id: Id) => AuthorizedPerson[],
    failure: "addError" | "editError" | "deleteError",
  ) {
    const isDone = await this.whileLoading(Loadings.AUTHORIZED_PERSON, this.follow(call, toChanged));
    const { modalStore } = this.rootStore.stores;
    if (!isDone) modalStore.handleErrorMessage(translate(`settings.settingsAuthorizedPersonEdit.${failure}`));
    return isDone;
  }

  private async follow(call: Promise<ChangeOutcome<Id>>, toChanged: (id: Id) => AuthorizedPerson[]) {
    const outcome = await call;
    if (outcome.kind === "done") this.setAuthorizedPersons(toChanged(outcome.data));
    if (outcome.kind !== "unknown") return outcome.kind === "done";
    // The change may have come about all the same, and whoever tries again would add the same person twice.
    const wanted = withoutIds(toChanged(""));
    await this.list.load();
    return compareStructural(withoutIds(this.authorizedPersons), wanted);
  }
}
