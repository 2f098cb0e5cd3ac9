import { randomUUID } from "node:crypto";
import type { Backend } from "../Backend.ts";
import { findByPesel, profilesOf, sameText } from "../data/findAccounts.ts";
import { isPeselValid } from "../data/identityNumbers.ts";
import type { NodePerson, NodeRequest } from "../data/nodeRequests.ts";
import { patientsOnFile } from "../data/patientFiles.ts";
import { html, json, nothing, redirect } from "../http/answers.ts";
import { filledText, flag, oneOf, optional, record, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { guestCall, openCall, patientCall } from "../http/route.ts";
import { loginNodePage } from "../pages/loginNodePage.ts";
import { page } from "../pages/page.ts";
import { register, registrationData } from "./registration.ts";
import { startSession } from "./session.ts";

/** The app knows by these addresses that the node has finished. */
const RETURN_PATHS = { login: "/wklogin", register: "/verifyAccountCreation", extension: "/wkresult" };
/** Of the portal's web version, where whoever gives up and isn't signed in ends. */
const START_PATH = "/FirstLoginWhyZel";

const nodeAddress = ({ address }: Backend, id = "") => `${address}/login-node/${id}`;

const knownPersons = ({ data }: Backend): NodePerson[] => [
  ...data.accounts.filter(({ isActive }) => isActive).map(({ profile }) => profile),
  ...patientsOnFile,
];

const isSamePerson = (known: NodePerson, given: NodePerson) =>
  known.pesel === given.pesel &&
  sameText(known.firstName ?? given.firstName ?? "", given.firstName ?? "") &&
  sameText(known.lastName ?? given.lastName ?? "", given.lastName ?? "");

const confirmedRequest = ({ data }: Backend, id: string): NodeRequest & { person: NodePerson } => {
  const request = data.nodeRequests.get(id);
  if (!request?.person) throw new Refusal(403, "Węzeł krajowy nie potwierdził tożsamości.");
  return { ...request, person: request.person };
};

export const loginNodeCalls = [
  guestCall("GET", "/wk/v1/sso/authn", ({ backend, user, query, origin }) => {
    const purpose = query({ sourcePath: optional(oneOf("login", "register")) }).sourcePath ?? "extension";
    if (purpose === "extension" && !user) throw new Refusal(401, "Unauthenticated.");
    const id = randomUUID();
    backend.data.nodeRequests.set(id, { purpose, accountId: user?.profile.id, appAddress: origin });
    return html(loginNodePage(nodeAddress(backend, id), knownPersons(backend), user?.profile.pesel));
  }),

  /** The choice made on the node's page; leads back to the app. */
  openCall("GET", "/login-node/:id", ({ backend, params, query }) => {
    const request = backend.data.nodeRequests.get(params.id ?? "");
    if (!request) return html(page("Sesja wygasła", "<p>Wróć do aplikacji i zacznij jeszcze raz.</p>"), 404);
    const given = query({
      decision: oneOf("confirm", "refuse", "giveUp"),
      person: optional(text),
      pesel: optional(text),
      framed: optional(text),
    });
    // The web version gave its own tab away and gets it back; a phone watches the addresses of a frame.
    const appAddress = given.framed ? "" : request.appAddress;
    if (given.decision === "giveUp") {
      if (appAddress) return redirect(`${appAddress}/`);
      return request.purpose === "extension"
        ? html(page("Przerwano", "<p>Nic się nie zmieniło. Wróć do aplikacji strzałką u góry ekranu.</p>"))
        : redirect(backend.address + START_PATH);
    }
    if (given.decision === "confirm") {
      const pesel = given.person === "other" ? (given.pesel ?? "").trim() : (given.person ?? "");
      if (!isPeselValid(pesel)) {
        return html(
          loginNodePage(nodeAddress(backend, params.id), knownPersons(backend), "", "Podaj prawidłowy numer PESEL."),
        );
      }
      const known = knownPersons(backend).find((person) => person.pesel === pesel);
      request.person = { pesel, firstName: known?.firstName, lastName: known?.lastName };
    }
    const outcome = new URLSearchParams({ success: String(given.decision === "confirm"), requestId: params.id ?? "" });
    return redirect(`${appAddress || backend.address}${RETURN_PATHS[request.purpose]}?${outcome}`);
  }),

  ...Object.values(RETURN_PATHS).map((path) =>
    openCall("GET", path, ({ query }) => {
      query({ success: text, requestId: text });
      return html(page("Wracamy do aplikacji", "<p>To potrwa tylko chwilę.</p>"));
    }),
  ),

  openCall("GET", START_PATH, () => html(page("Strefa Pacjenta ZEL", "<p>Zaloguj się lub załóż konto.</p>"))),

  openCall("POST", "/wk/v1/sso/login", ({ backend, body }) => {
    const { samlRequestId, withBiometric } = body({ samlRequestId: filledText, withBiometric: optional(flag) });
    const { purpose, person } = confirmedRequest(backend, samlRequestId);
    const account = findByPesel(backend.data, person.pesel);
    if (purpose !== "login" || account?.profile.pesel !== person.pesel) {
      throw new Refusal(404, "Nie masz jeszcze konta w Strefie Pacjenta.");
    }
    if (!account.isActive) throw new Refusal(403, "Konto jest nieaktywne, aktywuj konto i spróbuj ponownie.");
    backend.data.nodeRequests.delete(samlRequestId);
    return startSession(backend, account, withBiometric);
  }),

  openCall("POST", "/wk/v1/sso/account-verification", ({ backend, body, origin }) => {
    const { samlRequestId, entity } = body({ samlRequestId: filledText, entity: record(registrationData) });
    const { purpose, person } = confirmedRequest(backend, samlRequestId);
    if (purpose !== "register" || !isSamePerson(person, entity)) {
      throw new Refusal(403, "Dane z rejestracji różnią się od danych w węźle krajowym.");
    }
    const account = register(backend, entity, origin);
    account.profile.level = "Full";
    backend.data.nodeRequests.delete(samlRequestId);
    // The status stays that of the conflict which has led to the node.
    return json(409, { results: { id: account.profile.id } });
  }),

  patientCall("POST", "/wk/v1/sso/verification", ({ backend, user, body }) => {
    const given = body({ firstName: filledText, lastName: filledText, pesel: text });
    const profile = profilesOf(user).find(({ pesel }) => pesel === given.pesel);
    const isConfirmed = [...backend.data.nodeRequests.values()].some(
      ({ accountId, person }) => accountId === user.profile.id && person && isSamePerson(person, given),
    );
    if (!profile || !isConfirmed) throw new Refusal(403, "Węzeł krajowy nie potwierdził tożsamości.");
    profile.level = "Full";
    return nothing();
  }),
];
