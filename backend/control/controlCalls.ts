import { endSessions } from "../calls/session.ts";
import { activateDeclaration } from "../data/declarations.ts";
import { profilesOf } from "../data/findAccounts.ts";
import { passTime } from "../data/passTime.ts";
import { nothing } from "../http/answers.ts";
import { anyRecord, filledText, integer, number, optional } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { openCall } from "../http/route.ts";
import { faultShape } from "./Faults.ts";

/** Helps tests and developers; no app calls these. */
export const controlCalls = [
  openCall("POST", "/control/reset", ({ backend }) => {
    backend.reset();
    return nothing();
  }),

  openCall("POST", "/control/faults", ({ backend, body }) => {
    backend.faults.add(body(faultShape));
    return nothing();
  }),

  openCall("DELETE", "/control/faults", ({ backend }) => {
    backend.faults.clear();
    return nothing();
  }),

  openCall("GET", "/control/requests", ({ backend }) => backend.requests.entries),

  openCall("GET", "/control/mail", ({ backend }) => backend.mailbox.mails),

  openCall("POST", "/control/push", ({ backend, body }) => ({
    devices: backend.push.send(body({ data: anyRecord }).data),
  })),

  /** Somebody else takes the slots of the next visits that are booked or moved, a moment earlier. */
  openCall("POST", "/control/rivals", ({ backend, body }) => {
    backend.data.rivals = body({ times: integer }).times;
    return nothing();
  }),

  /** The next visits that are booked or moved cost their full price, whatever the contract covered a moment earlier. */
  openCall("POST", "/control/lapses", ({ backend, body }) => {
    backend.data.lapses = body({ times: integer }).times;
    return nothing();
  }),

  /** Brings the end of reservations in carts and the confirmation of payments that much nearer. */
  openCall("POST", "/control/wait", ({ backend, body }) => {
    passTime(backend.data, body({ minutes: number }).minutes);
    return nothing();
  }),

  /** The patient comes to the facility and signs there what was sent. */
  openCall("POST", "/control/signature", ({ backend: { data }, body }) => {
    const { userId } = body({ userId: integer });
    const patient = data.accounts.flatMap(profilesOf).find(({ id }) => id === userId);
    const isSent = data.declarations.some(({ person }) => person.id === userId);
    if (!patient || !isSent) throw new Refusal(404, "Nie ma czego podpisać.");
    activateDeclaration(data, patient);
    return nothing();
  }),

  /** Sets how long new tokens live, and with `revoke` ends every session of that e-mail. */
  openCall("POST", "/control/tokens", ({ backend, body }) => {
    const given = body({
      lifetimeSeconds: optional(integer),
      refreshLifetimeSeconds: optional(integer),
      revoke: optional(filledText),
    });
    if (given.lifetimeSeconds !== undefined) backend.tokens.lifetimes.access = given.lifetimeSeconds;
    if (given.refreshLifetimeSeconds !== undefined) backend.tokens.lifetimes.refresh = given.refreshLifetimeSeconds;
    const account = backend.data.accounts.find(({ profile }) => profile.email === given.revoke);
    if (given.revoke && !account) throw new Refusal(404, "Nie ma takiego konta");
    if (account) endSessions(account);
    return nothing();
  }),
];
