import { randomUUID } from "node:crypto";
import type { Backend } from "../Backend.ts";
import { activateDeclaration, keepPart, rolesFor } from "../data/declarations.ts";
import { findById } from "../data/findAccounts.ts";
import { createSigning, isOpen } from "../data/signings.ts";
import { html, nothing, redirect } from "../http/answers.ts";
import { filledText, integer, integerText, listOf, oneOf, optional, record, text } from "../http/checks.ts";
import { Refusal } from "../http/Refusal.ts";
import { openCall, patientCall } from "../http/route.ts";
import { page } from "../pages/page.ts";
import { expiredSigningPage, signingPage } from "../pages/signingPage.ts";
import { findPatient } from "./ownRecords.ts";
import { documentShape, readDeclaredPart, readForm } from "./readDeclaredPart.ts";

/** The app knows by this address that the node has finished. */
const RETURN_PATH = "/verifyDocumentSignature";

const signingAddress = ({ address }: Backend, id = "") => `${address}/login-node/signing/${id}`;
/** As the patient is sent there. */
const firstAddress = (backend: Backend, id = "") =>
  `${signingAddress(backend, id)}?returnUrl=${backend.address}${RETURN_PATH}`;

const findOpen = ({ data }: Backend, id = "") => {
  const signing = data.signings.get(id);
  return signing && isOpen(signing) ? signing : undefined;
};

export const signingCalls = [
  /** Keeps the declaration unsigned, so that it can be taken up again whatever becomes of the signing. */
  patientCall("POST", "/pdf/v1/document-signature/init", ({ backend, user, body, origin }) => {
    const given = body({ facilityId: integer, documents: listOf(record(documentShape)), userId: integerText });
    const { data } = backend;
    const patient = findPatient(user, given.userId);
    const parts = given.documents.map((document) => readDeclaredPart(data, patient, given.facilityId, document));
    const declared = parts.map((part) => part.declarationType);
    // Whoever has no PESEL says on their own whether a midwife belongs to it.
    const roles = rolesFor(patient).filter((role) => patient.pesel || role !== "Midwife" || declared.includes(role));
    if (declared.length !== roles.length || !roles.every((role) => declared.includes(role))) {
      throw new Refusal(400, `Deklaracja musi mieć części: ${roles.join(", ")}.`);
    }
    for (const part of parts) keepPart(data, part);
    // An earlier page for the same declaration is no longer any good.
    for (const [id, signing] of data.signings) if (signing.patientId === patient.id) data.signings.delete(id);
    const requestWideId = randomUUID();
    const titles = given.documents.map(({ fillData }) => readForm(fillData).paper.title);
    const signing = { accountId: user.profile.id, patientId: patient.id, titles, appAddress: origin };
    data.signings.set(requestWideId, createSigning(signing));
    return { requestWideId, uri: firstAddress(backend, requestWideId) };
  }),

  openCall("GET", "/login-node/signing/:id", ({ backend, params, query }) => {
    query({ returnUrl: text });
    const signing = findOpen(backend, params.id);
    if (!signing) {
      const { appAddress } = backend.data.signings.get(params.id ?? "") ?? {};
      return html(expiredSigningPage((appAddress || backend.address) + RETURN_PATH), 404);
    }
    const { firstName = "", lastName = "" } = findById(backend.data, signing.accountId)?.profile ?? {};
    return html(signingPage(`${signingAddress(backend, params.id)}/decision`, `${firstName} ${lastName}`, signing));
  }),

  openCall("GET", "/login-node/signing/:id/decision", ({ backend, params, query }) => {
    const { decision, framed } = query({
      decision: oneOf("sign", "refuse", "giveUp", "wait"),
      framed: optional(text),
    });
    const signing = findOpen(backend, params.id);
    // The web version gave its own tab away and gets it back; a phone watches the addresses of a frame.
    const appAddress = framed ? "" : backend.data.signings.get(params.id ?? "")?.appAddress;
    const returnAddress = (appAddress || backend.address) + RETURN_PATH;
    // A second press takes nothing back.
    if (backend.data.signings.get(params.id ?? "")?.isSigned) return redirect(returnAddress);
    if (signing && decision === "wait") signing.expiresAt = Date.now();
    if (!signing || decision === "wait") return html(expiredSigningPage(returnAddress));
    if (decision === "giveUp") {
      return appAddress
        ? redirect(`${appAddress}/`)
        : html(page("Przerwano", "<p>Nic nie zostało podpisane. Wróć do aplikacji strzałką u góry ekranu.</p>"));
    }
    signing.isSigned = decision === "sign";
    return redirect(returnAddress);
  }),

  openCall("GET", RETURN_PATH, () => html(page("Wracamy do aplikacji", "<p>To potrwa tylko chwilę.</p>"))),

  /** Fetches the signed documents from the node and hands them in. */
  patientCall("POST", "/pdf/v1/document-signature/retrieve-and-send", ({ backend, user, body }) => {
    const { requestWideId, uri } = body({ requestWideId: filledText, uri: filledText });
    const signing = backend.data.signings.get(requestWideId);
    if (signing?.accountId !== user.profile.id || uri !== firstAddress(backend, requestWideId)) {
      throw new Refusal(404, "Nie ma takiego podpisu.");
    }
    if (!signing.isSigned) throw new Refusal(409, "Dokumenty nie zostały podpisane.");
    activateDeclaration(backend.data, findPatient(user, signing.patientId));
    return nothing();
  }),
];
