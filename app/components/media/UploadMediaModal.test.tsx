import { fireEvent, render, screen } from "@testing-library/react-native";
import { UploadMediaModal } from "app/components/media/UploadMediaModal";
import { takePhoto } from "app/platform/camera";
import { requestCameraPermission } from "app/platform/permissions";
import { pickDocuments, pickPhotos } from "app/platform/pickers";

jest.mock("app/platform/camera", () => ({ takePhoto: jest.fn() }));
jest.mock("app/platform/pickers", () => ({ pickDocuments: jest.fn(), pickPhotos: jest.fn() }));
jest.mock("app/platform/permissions", () => ({ requestCameraPermission: jest.fn() }));

const picked = { canceled: false, assets: [{ name: "a.png", size: 900, uri: "file:///a.png", mimeType: "image/png" }] };
const canceled = { canceled: true, assets: [] };
const allow = (isAllowed: boolean) => () => jest.mocked(requestCameraPermission).mockResolvedValue(isAllowed);
const photo = (media: typeof picked) => () => jest.mocked(pickPhotos).mockResolvedValue(media);

beforeEach(() => {
  jest.mocked(takePhoto).mockReset().mockResolvedValue(picked);
  jest.mocked(pickDocuments).mockResolvedValue(picked);
});

test.each([
  ["a photo", "Aparat", allow(true), ["images"]],
  ["nothing without the right to the camera", "Aparat", allow(false), []],
  ["pictures", "Galeria", photo(picked), ["images"]],
  ["nothing after a cancelled choice", "Galeria", photo(canceled), []],
  ["nothing after a failure", "Galeria", () => jest.mocked(pickPhotos).mockRejectedValue(new Error("no room")), []],
  ["documents", "Pliki", () => {}, ["document"]],
])("hands over %s, and closes", async (_, button, prepare, expected) => {
  prepare();
  const handed: string[] = [];
  const setIsVisible = jest.fn();
  await render(
    <UploadMediaModal
      visible
      includeCameraOption
      setIsVisible={setIsVisible}
      uploadImages={(media) => handed.push(media === picked ? "images" : "nothing")}
      uploadDocument={() => handed.push("document")}
    />,
  );
  await fireEvent.press(screen.getByText(button));
  expect(handed).toEqual(expected);
  expect(setIsVisible).toHaveBeenCalledWith(false);
});
