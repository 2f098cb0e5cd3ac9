import { type DocumentFile, DocumentMediaType } from "app/core/entities/document";
import { Loadings } from "app/core/enums";
import { fetchAsBase64, isInDownloads, saveToDownloads } from "app/platform/files";
import { DocumentType } from "app/records/files/documentsApi";
import { startPatientTests } from "app/session/testing";

jest.mock("app/platform/files", () => ({
  isInDownloads: jest.fn(async () => false),
  saveToDownloads: jest.fn(async () => true),
  fetchAsBase64: jest.fn(async () => null),
}));
jest.mock("app/core/helpers/timing", () => ({
  ...jest.requireActual("app/core/helpers/timing"),
  delay: async () => {},
}));

const app = startPatientTests();
beforeEach(() => {
  jest.mocked(saveToDownloads).mockClear();
});

const { TEST_RESULT } = DocumentType;
const savedNames = () => jest.mocked(saveToDownloads).mock.calls.map(([{ name }]) => name);
const toFile = (fileId: string, change?: Partial<DocumentFile>): DocumentFile => ({
  fileId,
  mediaType: DocumentMediaType.PDF,
  b64Content: "QUJD",
  url: "",
  ...change,
});
const [first, second] = [toFile("morfologia"), toFile("opis")];

describe("the files of a record", () => {
  const findResults = () =>
    app.backend.data.testResults.filter(({ examination, isOnPaper }) => examination && !isOnPaper);

  test("are those of the record that was opened last, however late the others come", async () => {
    const { appStore, documentStore } = app.stores;
    const [one, other] = findResults();
    app.backend.faults.add({ path: "/Documents", delayMs: 100, times: 1 });
    const late = documentStore.getDocument(one.id, TEST_RESULT, Loadings.APP);
    await documentStore.getDocument(other.id, TEST_RESULT, Loadings.APP);
    const files = documentStore.documentFilesTestResults;
    expect(files[0]).toMatchObject({
      fileId: expect.stringContaining(other.name),
      url: expect.stringMatching(/^data:/),
    });
    await late;
    expect(documentStore.documentFilesTestResults).toBe(files);
    expect(appStore.appLoading).toBe(false);
  });

  test("never stand under the next record when its own can't be loaded", async () => {
    const { appStore, documentStore } = app.stores;
    documentStore.setDocumentFiles([first], TEST_RESULT);
    app.backend.faults.add({ path: "/Documents", status: 500 });
    expect(await documentStore.getDocument(findResults()[0].id, TEST_RESULT, Loadings.APP)).toBe("failed");
    expect(documentStore.documentFilesTestResults).toEqual([]);
    expect(appStore.appLoading).toBe(false);
  });

  test.each([
    ["the record's page has closed", () => app.stores.documentStore.closeDocument(TEST_RESULT)],
    ["the patient has signed out", () => app.stores.documentStore.reset()],
  ])("no longer matter once %s", async (_, leave) => {
    const { documentStore } = app.stores;
    const loading = documentStore.getDocument(findResults()[0].id, TEST_RESULT);
    leave();
    expect([await loading, documentStore.documentFilesTestResults]).toEqual(["overtaken", []]);
  });
});

describe("saving", () => {
  test("asks once before any file is saved again, and does nothing without a yes", async () => {
    const { documentStore } = app.stores;
    documentStore.setDocumentFiles([first, second, toFile("na papierze", { b64Content: "" })], TEST_RESULT);
    jest.mocked(isInDownloads).mockImplementation(async (name) => name === "opis.pdf");
    await documentStore.onPressSaveAllItemsAndroid(TEST_RESULT);
    expect(app.shownAlert()).toBe("Pliki o takich nazwach już istnieją");
    await app.pressAlertButton(1);
    expect(savedNames()).toEqual([]);

    await documentStore.onPressSaveAllItemsAndroid(TEST_RESULT);
    await app.pressAlertButton(0);
    expect(savedNames()).toEqual(["morfologia.pdf", "opis.pdf"]);
    expect(documentStore.downloadCounter).toBe(2);
    expect(app.stores.modalStore.isVisibleProgressModal).toBe(false);
    jest.mocked(isInDownloads).mockResolvedValue(false);
  });

  test("goes on after a file that can't be written, and names it", async () => {
    const { documentStore, modalStore } = app.stores;
    documentStore.setDocumentFiles([first, second], TEST_RESULT);
    jest.mocked(saveToDownloads).mockResolvedValueOnce(false);
    await documentStore.onPressSaveAllItemsAndroid(TEST_RESULT);
    expect(savedNames()).toHaveLength(2);
    expect(app.shownAlert()).toBe("Nie udało się zapisać:");
    expect(modalStore.alertModal?.descriptionList).toEqual(["morfologia"]);
  });

  test("first fetches what has only an address, and says when that fails", async () => {
    const { documentStore } = app.stores;
    const onSaved = jest.fn();
    const picture = () => toFile("skan", { b64Content: "", url: "https://example.com/skan" });
    await documentStore.onPressSaveItem(picture(), onSaved);
    expect([app.shownAlert(), savedNames(), onSaved.mock.calls]).toEqual(["Nie udało się zapisać:", [], []]);

    jest.mocked(fetchAsBase64).mockResolvedValueOnce("QUJD");
    await documentStore.onPressSaveItem(picture(), onSaved);
    expect(saveToDownloads).toHaveBeenCalledWith(expect.objectContaining({ base64: "QUJD" }));
    jest.mocked(saveToDownloads).mockResolvedValueOnce(false);
    await documentStore.onPressSaveItem(first, onSaved);
    expect(onSaved).toHaveBeenCalledTimes(1);
  });
});
