import { shareAsync } from "expo-sharing";
import { Share } from "react-native";
import ReactNativeBlobUtil from "react-native-blob-util";
import { getApiLevel } from "app/platform/deviceInfo";
import { fetchAsBase64, isInDownloads, saveToDownloads, shareFile } from "app/platform/files";
import { requestStoragePermissions } from "app/platform/permissions";
import { noticeTouch } from "app/platform/systemWindow";

jest.mock("react-native-blob-util", () => ({
  fs: {
    dirs: { CacheDir: "/cache", LegacyDownloadDir: "/downloads" },
    exists: jest.fn(async () => true),
    writeFile: jest.fn(),
    unlink: jest.fn(async () => undefined),
  },
  MediaCollection: { copyToMediaStore: jest.fn() },
  config: () => ({
    fetch: async (_: string, address: string) => ({
      info: () => ({ status: Number(address) }),
      base64: async () => "QUJD",
      flush: () => {},
    }),
  }),
}));
jest.mock("expo-sharing", () => ({ shareAsync: jest.fn() }));
jest.mock("app/platform/flags", () => ({ isIOS: false }));
jest.mock("app/platform/deviceInfo", () => ({ getApiLevel: jest.fn(() => 34) }));
jest.mock("app/platform/permissions", () => ({ requestStoragePermissions: jest.fn() }));
const { fs, MediaCollection } = jest.mocked(ReactNativeBlobUtil);

const document = { name: "../../wynik.pdf", mimeType: "application/pdf", base64: "QUJD" };

test("a document is saved under a plain name and leaves no copy behind", async () => {
  expect(await saveToDownloads(document)).toBe(true);
  const path = fs.writeFile.mock.lastCall?.[0];
  expect(path).toMatch(/^\/cache\/copies\/[^/]+wynik\.pdf$/);
  expect(MediaCollection.copyToMediaStore).toHaveBeenCalledWith(
    expect.objectContaining({ name: expect.not.stringContaining("/") }),
    "Download",
    path,
  );
  expect(fs.unlink).toHaveBeenCalledWith(path);
});

test("a save that fails says so and leaves no copy behind either", async () => {
  MediaCollection.copyToMediaStore.mockRejectedValueOnce(new Error("full"));
  expect(await saveToDownloads(document)).toBe(false);
  expect(fs.unlink).toHaveBeenLastCalledWith(fs.writeFile.mock.lastCall?.[0]);
});

test.each([
  [28, 1],
  [29, 0],
])("at Android's API level %i the patient is asked %i times for access to the storage", async (level, times) => {
  jest.mocked(requestStoragePermissions).mockClear();
  jest.mocked(getApiLevel).mockReturnValueOnce(level);
  await saveToDownloads(document);
  expect(requestStoragePermissions).toHaveBeenCalledTimes(times);
});

test("the page that tells of a missing file isn't taken for the file", async () => {
  expect(await Promise.all(["200", "404"].map((status) => fetchAsBase64(status)))).toEqual(["QUJD", null]);
});

test.each([
  ["an Android phone", false],
  ["an iPhone", true],
])("%s finds the shared file, whatever signs its name holds", async (_, isIOS) => {
  Object.assign(jest.requireMock("app/platform/flags"), { isIOS });
  const share = jest.spyOn(Share, "share").mockResolvedValue({ action: Share.sharedAction, activityType: undefined });
  const name = "Wynik #3: 50% normy? żółty.pdf";
  expect(await shareFile({ ...document, name, title: "Wynik" })).toBe(true);
  const address = isIOS ? Object(share.mock.lastCall?.[0]).url : jest.mocked(shareAsync).mock.lastCall?.[0];
  expect(decodeURIComponent(new URL(address).pathname)).toBe(fs.writeFile.mock.lastCall?.[0]);
});

test("an iPhone's share sheet that never answers has ended once the app is touched", async () => {
  Object.assign(jest.requireMock("app/platform/flags"), { isIOS: true });
  jest.spyOn(Share, "share").mockImplementationOnce(() => {
    setTimeout(noticeTouch, 1100);
    return new Promise(() => {});
  });
  expect(await shareFile({ ...document, title: "Wynik" })).toBe(false);
});

test("a saved document is found again under the name that Android gives it", async () => {
  await saveToDownloads({ ...document, name: "Co dalej?.pdf" });
  expect(await isInDownloads("Co dalej?.pdf")).toBe(true);
  expect(fs.exists).toHaveBeenCalledWith("/downloads/Co dalej_.pdf");
  expect(jest.mocked(MediaCollection.copyToMediaStore).mock.lastCall?.[0].name).toBe("Co dalej_.pdf");
});

test("no copy of a file outlives the next start of the app", async () => {
  await shareFile({ ...document, title: "Wynik" });
  const others = ["/cache/ImagePicker/1.jpg", "/cache/DocumentPicker/1.pdf", "/cache/image_cache/v2/1.cnt"];
  const copies = [String(fs.writeFile.mock.lastCall?.[0]), ...others];
  fs.unlink.mockClear();
  require("app/platform/device");
  const removed = fs.unlink.mock.calls.map(([folder]) => `${folder}/`);
  expect(copies.filter((copy) => !removed.some((folder) => copy.startsWith(folder)))).toEqual([]);
});
