import { pickDocuments, pickPhotos } from "app/platform/pickers";

jest.mock("app/platform/flags", () => ({ isIOS: true }));
jest.mock("expo-document-picker", () => ({ getDocumentAsync: async () => ({ canceled: true }) }));
jest.mock("expo-image-picker", () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: async () => ({ canceled: true }),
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
