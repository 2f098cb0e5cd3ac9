import { waitFor } from "@testing-library/react-native";
import { type DocumentFile, DocumentMediaType, type MyDocumentRecord } from "app/core/entities/document";
import { isInDownloads, saveToDownloads } from "app/platform/files";
import type { PickedAsset } from "app/platform/pickedMedia";
import { MyDocumentTypeValue } from "app/records/documents/documentTypes";
import { addPickedFiles } from "app/records/documents/pickedFiles";
import { toFile } from "app/records/testing";
import { startPatientTests } from "app/session/testing";
import type { PatientDocument } from "backend/data/records/documents";

jest.mock("app/platform/appendFile", () => jest.requireActual("app/platform/appendFile.web"));
jest.mock("app/platform/files", () => ({
  isInDownloads: jest.fn(async (name: string) => name === "opis.pdf"),
  saveToDownloads: jest.fn(async () => true),
}));
jest.mock("app/core/helpers/timing", () => ({
  ...jest.requireActual("app/core/helpers/timing"),
  delay: async () => {},
}));

const ANNA = 10401;
const ZOFIA = 10402;
const { Billing, Medical, Private } = MyDocumentTypeValue;

const app = startPatientTests();

const listOf = (type: MyDocumentTypeValue) => app.stores.myDocumentsStore.getLists(type).of(app.stores.accountStore);
const listed = () => listOf(Private).items;
const load = () => listOf(Private).load({});
const find = (test: (document: MyDocumentRecord) => unknown) => listed().find(test) as MyDocumentRecord;

/** So many reports on photos of the skin, one a day. */
const addReports = (count: number) => {
  const { data } = app.backend;
  const report = data.documents.find(({ source }) => source === "dermaAnalysis");
  if (!report) throw new Error("No report");
  for (let days = 1; days <= count; days++) {
    const date = new Date(Date.now() - days * 86_400_000).toISOString();
    data.documents.push({ ...report, id: data.nextId++, date });
  }
};

test("private documents come from three sources, newest first, each asked for as long as it has more", async () => {
  addReports(20);
  await load();
  const first = listed();
  await listOf(Private).loadMore();
  // Nobody's rows are pushed away by those that come later.
  expect(listed().slice(0, first.length)).toEqual(first);
  const dates = listed().map(({ date }) => date);
  expect(dates).toEqual(dates.toSorted().reverse());
  expect(new Set(listed().map(({ customDocumentType }) => customDocumentType)).size).toBe(3);
  const offsets = (path: string) => app.requestsTo(path).map(({ query }) => query.offset);
  expect([offsets("/Surveys/Answers"), offsets("/DermaAnalysis"), offsets("/MyDocuments")]).toEqual([
    ["0"],
    ["0", "12"],
    ["0"],
  ]);
  expect(listOf(Private).hasMore).toBe(false);
});

test("private documents stay newest first though a source has them in another order, or nothing on a page", async () => {
  const { data, faults } = app.backend;
  const findOne = (wanted: string) => data.documents.filter(({ source }) => source === wanted)[0];
  const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();
  const toReport = (days: number) => ({ ...findOne("dermaAnalysis"), id: 1000 + days, date: daysAgo(days) });
  const oldest = findOne("patientUploaded");
  oldest.date = daysAgo(5000);
  // The last one is the first answer. Asked for the rest of a short page, it has none.
  for (const page of [[], [40, 50, 30], [], [], [1, 60]]) {
    faults.add({ path: "/DermaAnalysis", body: { results: page.map(toReport), total: 36 }, times: 1 });
  }
  await load();
  await listOf(Private).loadMore();
  expect(listed().at(-1)?.id).toBe(oldest.id);
  await listOf(Private).loadMore();
  const dates = listed().map(({ date }) => date);
  expect(dates).toEqual(dates.toSorted().reverse());
  expect(listed().filter(({ customDocumentType }) => customDocumentType === "dermaAnalysis")).toHaveLength(5);
});

test.each([Medical, Billing])("the %s documents stand in a list of their own", async (type) => {
  await listOf(type).load({});
  const ids = app.backend.data.documents.filter((document) => document.type === type).map(({ id }) => id);
  const { items } = listOf(type);
  expect(items).not.toEqual([]);
  expect(ids).toEqual(expect.arrayContaining(items.map(({ id }) => id)));
});

test("no document stands under another person's name", async () => {
  const { accountStore } = app.stores;
  await load();
  const child = accountStore.allRealAccounts.find(({ id }) => id === ZOFIA);
  if (child) accountStore.chooseAccount(child);
  expect(listed()).toEqual([]);
  await load();
  expect(new Set(listed().map(({ user }) => user.id))).toEqual(new Set([ZOFIA]));
});

test("a document goes only when the server has deleted it", async () => {
  const { myDocumentsStore } = app.stores;
  await load();
  const document = find(({ deleteAvailable, user }) => deleteAvailable && user.id === ZOFIA);
  app.backend.faults.add({ method: "DELETE", path: "/", status: 403, body: { message: "Nie teraz" }, times: 1 });
  const remove = () => myDocumentsStore.deleteMyDocumentsFile(document, Private);
  const isListed = () => listed().some(({ key }) => key === document.key);
  await remove();
  expect([app.shownAlert(), isListed()]).toEqual(["Nie teraz", true]);
  app.backend.faults.add({ method: "DELETE", path: "/", status: 200, times: 1 });
  await remove();
  expect(isListed()).toBe(true);
  app.stores.modalStore.hideThen();
  app.backend.faults.add({ method: "DELETE", path: "/", cut: true, afterwards: true, times: 1 });
  await remove();
  expect([app.shownAlert(), isListed()]).toEqual([undefined, false]);
});

test("a document is marked as shared only when the doctor can see it", async () => {
  const { myDocumentsStore } = app.stores;
  await load();
  const { key } = find(({ sharedWithDoctor }) => sharedWithDoctor === false);
  const share = () =>
    myDocumentsStore.updatePrivateDocumentFile(
      find((document) => document.key === key),
      true,
    );
  const isShared = () => find((document) => document.key === key).sharedWithDoctor;
  app.backend.faults.add({ method: "PATCH", path: "/MyDocuments", status: 500, times: 1 });
  expect([await share(), isShared()]).toEqual([false, false]);
  app.backend.faults.add({ method: "PATCH", path: "/MyDocuments", cut: true, afterwards: true, times: 1 });
  expect([await share(), isShared()]).toEqual([true, true]);
});

test("what has become of one child's document is known though the other child is chosen by then", async () => {
  const { accountStore, myDocumentsStore } = app.stores;
  const [zofia, jan] = accountStore.subAccounts;
  const share = (document: MyDocumentRecord) =>
    myDocumentsStore.updatePrivateDocumentFile(document, !document.sharedWithDoctor);
  const remove = (document: MyDocumentRecord) => myDocumentsStore.deleteMyDocumentsFile(document, Private);
  for (const [method, change] of Object.entries({ PATCH: share, DELETE: remove })) {
    accountStore.chooseAccount(zofia);
    await load();
    const document = find(({ sharedWithDoctor }) => sharedWithDoctor !== undefined);
    for (const afterwards of [false, true]) {
      app.backend.faults.add({ method, path: "/MyDocuments", cut: true, afterwards, times: 1 });
      const outcome = change(document);
      accountStore.chooseAccount(jan);
      await load();
      expect([method, await outcome]).toEqual([method, afterwards]);
    }
  }
});

describe("picked files", () => {
  const chosen = [toFile("a.pdf")];
  const largest = { ...toFile("b.pdf"), size: 5_100_000 };
  const tooLarge = { ...toFile("c.pdf"), size: 5_100_001 };

  test.each([
    ["of the largest size join", [largest], undefined, ["a.pdf", "b.pdf"]],
    ["above it are left out", [tooLarge, largest], "Przekroczono limit wielkości plików", ["a.pdf", "b.pdf"]],
    ["join once", [toFile("a.pdf"), largest], "Niektóre pliki są już na liście", ["a.pdf", "b.pdf"]],
    [
      "of both kinds are told together",
      [toFile("a.pdf"), tooLarge],
      "Niektóre pliki zostały odrzucone lub są już na liście",
      ["a.pdf"],
    ],
  ])("%s", (_, picked, alert, names) => {
    const { modalStore } = app.stores;
    const onAdded = jest.fn();
    modalStore.hideThen();
    addPickedFiles(picked, chosen, modalStore, onAdded);
    expect([app.shownAlert(), onAdded.mock.calls.length]).toEqual([alert, alert ? 0 : 1]);
    if (alert) app.pressAlertButton();
    expect(onAdded.mock.lastCall[0].map(({ name }: PickedAsset) => name)).toEqual(names);
  });
});

describe("an upload", () => {
  const options = { shareWithDoctor: true, userId: ZOFIA };
  const files = ["Wypis.pdf", "Żółta książeczka.pdf"];

  test("puts the new documents before all that had been loaded", async () => {
    const { myDocumentsStore } = app.stores;
    addReports(20);
    await load();
    await listOf(Private).loadMore();
    const before = listed().map(({ key }) => key);
    expect(await myDocumentsStore.uploadPrivateDocuments(files.map(toFile), options, listOf(Private))).toEqual([]);
    const uploaded = listed().slice(0, files.length);
    expect(uploaded.map(({ name }) => name).sort()).toEqual(files);
    expect(uploaded[0]).toMatchObject({ user: { id: ZOFIA }, sharedWithDoctor: true });
    expect(listed().map(({ key }) => key)).toEqual(expect.arrayContaining(before));
  });

  test("that has arrived is done, though its answer got lost", async () => {
    const { myDocumentsStore } = app.stores;
    await load();
    app.backend.faults.add({ method: "POST", path: "/MyDocuments", cut: true, afterwards: true });
    expect(await myDocumentsStore.uploadPrivateDocuments(files.map(toFile), options, listOf(Private))).toEqual([]);
    expect(listed().filter(({ name }) => files.includes(name))).toHaveLength(files.length);
  });

  test("of which a part has arrived tells so, and goes on with the rest", async () => {
    const { data, faults } = app.backend;
    const [arriving, missing] = files.map(toFile);
    faults.add({ method: "POST", path: "/MyDocuments", status: 500, delayMs: 50, times: 1 });
    const upload = app.stores.myDocumentsStore.uploadPrivateDocuments([arriving, missing], options, listOf(Private));
    await waitFor(() => expect(app.requestsTo("/MyDocuments")).toHaveLength(2));
    const other = data.documents.find(({ source }) => source === "patientUploaded") as PatientDocument;
    data.documents.push({ ...other, id: data.nextId++, name: arriving.name, user: { id: ZOFIA } });
    expect(await upload).toEqual([missing]);
    expect(app.shownAlert()).toMatch(/^Mamy już: Wypis.pdf\./);
    expect(await app.stores.myDocumentsStore.uploadPrivateDocuments([missing], options, listOf(Private))).toEqual([]);
    await load();
    expect(listed().filter(({ name }) => files.includes(name))).toHaveLength(files.length);
  });

  test.each([
    ["a refusal", { status: 413, body: { message: "Za duże" } }, "Za duże"],
    ["a refusal by words alone", { status: 200, body: { message: "Za duże" } }, "Za duże"],
    ["a failure", { status: 500 }, "Ups, coś poszło nie tak..."],
    ["a success without a record", { status: 200 }, "Ups, coś poszło nie tak..."],
  ])("tells of %s", async (_, fault, alert) => {
    const { myDocumentsStore } = app.stores;
    app.backend.faults.add({ method: "POST", path: "/MyDocuments", ...fault });
    const chosen = files.map(toFile);
    expect(await myDocumentsStore.uploadPrivateDocuments(chosen, options, listOf(Private))).toEqual(chosen);
    expect(app.shownAlert()).toBe(alert);
  });
});

test("of a document's files only those that the phone lacks are saved, if the patient wishes so", async () => {
  const { modalStore, myDocumentsStore } = app.stores;
  const files = ["wynik", "opis"].map(
    (fileId): DocumentFile => ({ fileId, mediaType: DocumentMediaType.PDF, b64Content: "QUJD", url: "" }),
  );
  await myDocumentsStore.onPressSaveAllItemsAndroid(files);
  expect(saveToDownloads).not.toHaveBeenCalled();
  expect(modalStore.alertModal).toMatchObject({ description: "opis" });
  await app.pressAlertButton(1);
  expect(jest.mocked(saveToDownloads).mock.calls.map(([{ name }]) => name)).toEqual(["wynik.pdf"]);

  jest.mocked(isInDownloads).mockResolvedValue(true);
  await myDocumentsStore.onPressSaveAllItemsAndroid(files);
  expect(modalStore.alertModal?.buttons?.map(({ title }) => title)).toEqual(["Pobierz wszystkie pliki", "Anuluj"]);
});

describe("a photo of the skin", () => {
  const photo = Buffer.from("89504e47".padEnd(30_000, "0"), "hex").toString("base64");
  const isEligible = async () => (await app.stores.myDocumentsStore.checkDermaAnalysisEligibility(ANNA))?.isEligible;

  test("is sent as it is, and once for each time it is paid for", async () => {
    const { modalStore, myDocumentsStore } = app.stores;
    const send = () => myDocumentsStore.uploadDermaAnalysisDocument(`data:image/png;base64,${photo}`, "a.png", ANNA);
    expect(await isEligible()).toBe(true);
    app.backend.faults.add({ path: "/DermaAnalysis", cut: true, times: 1 });
    await send();
    expect(app.shownAlert()).toBe("Ups, coś poszło nie tak...");
    await send();
    expect(modalStore.alertModal?.titleWithNumber).toBe(true);
    expect(app.requestsTo("/DermaAnalysis")[0].body).toMatchObject({ base64File: `${photo.length} characters` });
    expect(await isEligible()).toBe(false);
    await send();
    expect(app.shownAlert()).toBe("Najpierw opłać analizę zdjęcia.");
  });

  test.each([
    ["at once", async () => {}],
    [
      "after another sign-in",
      async () => {
        app.stores.authStore.logout();
        await app.signIn();
      },
    ],
  ])("that may have arrived isn't simply refused %s, or it would be paid for twice", async (_, goOn) => {
    const { modalStore, myDocumentsStore } = app.stores;
    const send = () => myDocumentsStore.uploadDermaAnalysisDocument(photo, "a.png", ANNA);
    app.backend.faults.add({ path: "/DermaAnalysis", cut: true, afterwards: true, times: 1 });
    await send();
    await goOn();
    await send();
    expect(modalStore.alertModal?.description).toMatch(/^Najpierw opłać analizę zdjęcia.\s+Nie wiemy, czy zdjęcie/);
  });

  test.each([
    ["at once", { status: 200 }, undefined, 1],
    ["after its words have been read", { status: 200, body: { message: "Czeka" } }, "Czeka", 1],
    ["not after a refusal", { status: 200, body: { message: "Nie", error: true } }, "Nie", 0],
    ["not after a failure", { status: 500 }, "Ups, coś poszło nie tak...", 0],
  ])("leads to the cart %s", async (_, fault, alert, times) => {
    const onAdded = jest.fn();
    app.stores.modalStore.hideThen();
    app.backend.faults.add({ path: "/DermaAnalysis/PlaceInCart", ...fault });
    await app.stores.myDocumentsStore.addDermaAnalysisToCart(ANNA, onAdded);
    expect(app.shownAlert()).toBe(alert);
    if (alert) {
      expect(onAdded).not.toHaveBeenCalled();
      app.pressAlertButton();
    }
    expect(onAdded).toHaveBeenCalledTimes(times);
  });
});
