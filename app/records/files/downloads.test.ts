import { DocumentMediaType } from "app/core/entities/document";
import { saveToDownloads } from "app/platform/files";
import { getFileName, saveFileAndroid } from "app/records/files/downloads";

jest.mock("app/platform/files", () => ({ saveToDownloads: jest.fn() }));
const save = jest.mocked(saveToDownloads);

test.each([
  ["wynik", DocumentMediaType.PDF, "wynik.pdf"],
  ["wynik.pdf", DocumentMediaType.PDF, "wynik.pdf"],
  ["zdjęcie", DocumentMediaType.PNG, "zdjęcie.jpg"],
  ["zdjęcie.png", DocumentMediaType.PNG, "zdjęcie.png"],
  ["wypis", undefined, "wypis.docx"],
  ["../../databases/zel", DocumentMediaType.PDF, "__.._databases_zel.pdf"],
  ["..", DocumentMediaType.PDF, "_.pdf"],
])("the file %s of type %s is saved as %s", (fileId, mediaType, expected) =>
  expect(getFileName({ fileId, mediaType })).toBe(expected),
);

const scan = { fileId: "skan", mediaType: DocumentMediaType.PNG, b64Content: "AAAA", url: "" };

test("a picture is registered as a picture, and the answer tells whether it was saved", async () => {
  save.mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  expect(await saveFileAndroid(scan)).toBe(true);
  expect(save).toHaveBeenCalledWith({ name: "skan.jpg", mimeType: "image/jpeg", base64: "AAAA" });
  expect(await saveFileAndroid(scan)).toBe(false);
});

test("a document without content is not saved as an empty file", async () => {
  save.mockClear();
  expect(await saveFileAndroid({ ...scan, b64Content: "" })).toBe(false);
  expect(save).not.toHaveBeenCalled();
});
