import { type DocumentFile, DocumentMediaType } from "app/core/entities/document";
import { fetchAsBase64, isInDownloads, saveToDownloads } from "app/platform/files";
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

const savedNames = () => jest.mocked(saveToDownloads).mock.calls.map(([{ name }]) => name);
const toFile = (fileId: string, change?: Partial<DocumentFile>): DocumentFile => ({
  fileId,
  mediaType: DocumentMediaType.PDF,
  b64Content: "QUJD",
  url: "",
  ...change,
});
const [first, second] = [toFile("morfologia"), toFile("opis")];

describe("saving", () => {
  test("asks once before any file is saved again, and does nothing without a yes", async () => {
    const { documentStore } = app.stores;
    const files = [first, second, toFile("na papierze", { b64Content: "" })];
    jest.mocked(isInDownloads).mockImplementation(async (name) => name === "opis.pdf");
    await documentStore.onPressSaveAllItemsAndroid(files);
    expect(app.shownAlert()).toBe("Pliki o takich nazwach już istnieją");
    await app.pressAlertButton(1);
    expect(savedNames()).toEqual([]);

    await documentStore.onPressSaveAllItemsAndroid(files);
    await app.pressAlertButton(0);
    expect(savedNames()).toEqual(["morfologia.pdf", "opis.pdf"]);
    expect(documentStore.downloadCounter).toBe(2);
    expect(app.stores.modalStore.isVisibleProgressModal).toBe(false);
    jest.mocked(isInDownloads).mockResolvedValue(false);
  });

  test("goes on after a file that can't be written, and names it", async () => {
    const { documentStore, modalStore } = app.stores;
    jest.mocked(saveToDownloads).mockResolvedValueOnce(false);
    await documentStore.onPressSaveAllItemsAndroid([first, second]);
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
