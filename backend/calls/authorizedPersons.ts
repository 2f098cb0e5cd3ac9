import type { Account } from "../data/accounts.ts";
import type { AuthorizedPerson } from "../data/authorizedPersons.ts";
import type { Data } from "../data/createData.ts";
import { isPeselValid } from "../data/identityNumbers.ts";
import { filledText, oneOf, optional, phoneNumber, record } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { type Call, patientCall } from "../http/route.ts";

const personsOf = (data: Data, { profile }: Account) => data.authorizedPersons.get(profile.id) ?? [];

const readPerson = ({ body }: Call<Account>) => {
  const person = body({
    firstName: filledText,
    lastName: filledText,
    phone: phoneNumber,
    pesel: optional(filledText),
    document: optional(record({ id: filledText, type: oneOf("passport", "idCard", "other") })),
  });
  if (Boolean(person.pesel) === Boolean(person.document)) throw new Refusal(400, "Podaj numer PESEL albo dokument.");
  if (person.pesel && !isPeselValid(person.pesel)) throw new Refusal(400, "Numer PESEL jest nieprawidłowy.");
  return person;
};

/** Puts other persons in the place of one, who must be the patient's own. */
const replace = ({ backend: { data }, user, params }: Call<Account>, others: AuthorizedPerson[]) => {
  const persons = personsOf(data, user);
  const position = persons.findIndex(({ id }) => String(id) === params.id);
  if (position < 0) throw new Refusal(404, "Nie ma takiej osoby upoważnionej.");
  data.authorizedPersons.set(user.profile.id, persons.toSpliced(position, 1, ...others));
  return { id: persons[position].id };
};

export const authorizedPersonCalls = [
  patientCall("GET", "/AuthorizedPersons", ({ backend, user }) => ({ results: personsOf(backend.data, user) })),

  patientCall("POST", "/AuthorizedPersons", (call) => {
    const { data } = call.backend;
    const person = { ...readPerson(call), id: data.nextId++ };
    data.authorizedPersons.set(call.user.profile.id, [...personsOf(data, call.user), person]);
    return { id: person.id };
  }),

  patientCall("PUT", "/AuthorizedPersons/:id", (call) =>
    replace(call, [{ ...readPerson(call), id: Number(call.params.id) }]),
  ),

  patientCall("DELETE", "/AuthorizedPersons/:id", (call) => replace(call, [])),
];
