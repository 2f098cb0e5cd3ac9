import { takePhoto } from "app/platform/camera";
import { pickDocuments, pickPhotos } from "app/platform/pickers";

jest.mock("app/platform/flags", () => ({ isIOS: true }));
jest.mock("expo-document-picker", () => ({ getDocumentAsync: async () => ({ canceled: true }) }));
jest.mock("expo-image-picker", () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: async () => ({ canceled: true }),
  launchCameraAsync: async () => ({ canceled: false, assets: [{ uri: "file:///photo.jpg", fileSize: 9_000_000 }] }),
}));
jest.mock("expo-file-system", () => ({
  File: class {
    size = 900_000;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["photos", () => pickPhotos()],
  ["documents", () => pickDocuments({ types: [] })],
])("an iPhone's picker of %s has gone before the window under it can close", async (_, pick) => {
  const onPicked = jest.fn();
  pick().then(onPicked);
  await jest.advanceTimersByTimeAsync(500);
  expect(onPicked).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(500);
  expect(onPicked).toHaveBeenCalled();
});

test("a photo counts as large as the picker has made it, not as its original was", async () => {
  const photo = takePhoto({ quality: 0.5 });
  await jest.runAllTimersAsync();
  expect((await photo).assets).toMatchObject([{ size: 900_000 }]);
});
