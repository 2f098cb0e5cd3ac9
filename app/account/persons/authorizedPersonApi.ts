import { api } from "app/api/api";
import { change, getList } from "app/api/calls";
import { type AuthorizedPerson, AuthorizedPersonDocumentType } from "app/core/entities/account";

export type AuthorizedPersonData = Omit<AuthorizedPerson, "id">;

const PATH = "/AuthorizedPersons";
const pathOf = (id: AuthorizedPerson["id"]) => `${PATH}/${id}`;

/** Known by one of the two. The reception may have noted a kind of document that the app doesn't know. */
const toPerson = ({
  document,
  pesel,
  firstName = "",
  lastName = "",
  phone = "",
  id,
}: AuthorizedPerson): AuthorizedPerson => {
  const person = { id, firstName, lastName, phone };
  if (!document) return { ...person, pesel };
  const type = Object.values(AuthorizedPersonDocumentType).find((known) => known === document.type);
  return { ...person, document: { ...document, type: type ?? AuthorizedPersonDocumentType.Other } };
};
/** An answer without a number isn't one. */
const toKey = ({ id }: Pick<AuthorizedPerson, "id">) => {
  if (!id) throw new Error("bad-data");
  return { id };
};

export const authorizedPersonApi = {
  getAuthorizedPersons: () => getList(api.mainClient, PATH, toPerson),
  saveAuthorizedPerson: (person: AuthorizedPersonData) => change.post(api.mainClient, PATH, person, toKey),
  updateAuthorizedPerson: (id: AuthorizedPerson["id"], person: AuthorizedPersonData) =>
    change.put(api.mainClient, pathOf(id), person, toKey),
  deleteAuthorizedPerson: (id: AuthorizedPerson["id"]) => change.remove(api.mainClient, pathOf(id), undefined, toKey),
};
