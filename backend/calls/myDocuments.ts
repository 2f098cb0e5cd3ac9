import { newestFirst } from "../data/records/days.ts";
import type { PatientDocument } from "../data/records/documents.ts";
import { nothing } from "../http/answers.ts";
import { flag, flagText, integer, integerText, listOf, oneOf, optional, upload } from "../http/checks.ts";
import { pageOf, paging } from "../http/paging.ts";
import { Refusal } from "../http/Refusal.ts";
import { patientCall, type Route } from "../http/route.ts";
import type { Upload } from "../http/Upload.ts";
import { toFile } from "../papers/toFile.ts";
import { chooseOwners, findPatient, findRecord } from "./ownRecords.ts";

const LARGEST_FILE = 5_100_000;

const ACCEPTED_TYPES = [
  "application/pdf",
  "application/vnd.openxmlformats-officedocument.wordprocessingml.document",
  "image/jpg",
  "image/jpeg",
  "image/png",
];

const checkFile = ({ name, type, size }: Upload) => {
  if (!ACCEPTED_TYPES.includes(type)) {
    throw new Refusal(415, `Pliku ${name} nie przyjmujemy. Wybierz plik PDF, DOCX, JPG lub PNG.`);
  }
  if (size === 0) throw new Refusal(400, `Plik ${name} jest pusty.`);
  if (size > LARGEST_FILE) throw new Refusal(413, `Plik ${name} jest za duży. Przyjmujemy pliki do 5 MB.`);
};

/** Where nothing follows from a document, its buttons are null. */
const showDocument = ({ source, type, contents, ...document }: PatientDocument) => ({
  ...document,
  buttons: document.buttons ?? null,
});

type Addresses = { list: string; files: string; removal: string };

/** Each source has its own addresses, and answers alike. */
const callsOf = (source: PatientDocument["source"], { list, files, removal }: Addresses): Route[] => [
  patientCall("GET", list, ({ backend, user, query }) => {
    const wanted = query({
      ...paging,
      userId: optional(integerText),
      type: optional(oneOf("medical", "private", "billing")),
    });
    const owners = chooseOwners(user, wanted.userId);
    const matches = backend.data.documents
      .filter(
        (document) =>
          document.source === source &&
          Date.parse(document.date) <= Date.now() &&
          (wanted.type ?? document.type) === document.type &&
          owners.includes(document.user.id),
      )
      .sort(newestFirst);
    return pageOf(matches.map(showDocument), wanted);
  }),

  patientCall("GET", files, ({ backend, user, query }) => {
    const own = backend.data.documents.filter((document) => document.source === source);
    const { contents } = findRecord(own, query({ id: integerText }).id, chooseOwners(user));
    return Promise.all(contents.map(toFile));
  }),

  patientCall("DELETE", removal, ({ backend, user, query }) => {
    const { id, userId } = query({ id: integerText, userId: integerText });
    const { data } = backend;
    const own = data.documents.filter((document) => document.source === source);
    const document = findRecord(own, id, chooseOwners(user, userId));
    if (!document.deleteAvailable) throw new Refusal(403, "Tego dokumentu nie można usunąć.");
    data.documents = data.documents.filter((other) => other !== document);
    return { results: [] };
  }),
];

export const myDocumentCalls = [
  ...callsOf("surveyAnswers", {
    list: "/Surveys/Answers",
    files: "/Surveys/Answers/File",
    removal: "/Surveys/Answers/File",
  }),
  ...callsOf("dermaAnalysis", {
    list: "/DermaAnalysis",
    files: "/DermaAnalysis/File",
    removal: "/DermaAnalysis/File",
  }),
  ...callsOf("invoice", { list: "/Invoices", files: "/Invoices/File", removal: "/Invoices/File" }),
  ...callsOf("patientUploaded", { list: "/MyDocuments", files: "/MyDocuments/Files", removal: "/MyDocuments" }),

  /** Every file becomes a document of its own, to be shared and deleted by itself. */
  patientCall("POST", "/MyDocuments", ({ backend, user, body }) => {
    const given = body({ shareWithDoctor: flagText, userId: integerText, files: listOf(upload) });
    const { data } = backend;
    const owner = findPatient(user, given.userId);
    for (const file of given.files) checkFile(file);
    for (const file of given.files) {
      data.documents.push({
        id: data.nextId++,
        source: "patientUploaded",
        user: { id: owner.id },
        name: file.name,
        date: new Date().toISOString(),
        deleteAvailable: true,
        sharedWithDoctor: given.shareWithDoctor,
        contents: [file],
      });
    }
    return {};
  }),

  patientCall("PATCH", "/MyDocuments", ({ backend, user, body }) => {
    const { id, shareWithDoctor } = body({ id: integer, shareWithDoctor: flag });
    const uploads = backend.data.documents.filter(({ source }) => source === "patientUploaded");
    findRecord(uploads, id, chooseOwners(user)).sharedWithDoctor = shareWithDoctor;
    return nothing();
  }),
];
