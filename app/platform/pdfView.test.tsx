import { render } from "@testing-library/react-native";
import ReactNativeBlobUtil from "react-native-blob-util";
import Pdf from "react-native-pdf";
import { PdfDocumentView } from "app/platform/pdfView";

jest.mock("react-native-blob-util", () => ({
  fs: { dirs: { CacheDir: "/cache" }, unlink: jest.fn(async () => undefined) },
}));
jest.mock("react-native-pdf", () => jest.fn(() => null));

test("a document that is closed leaves the phone's cache", async () => {
  const { unmount } = await render(
    <PdfDocumentView uri="data:application/pdf;base64,JVBERi0=" renderOpener={() => <></>} />,
  );
  const [{ source }] = jest.mocked(Pdf).mock.lastCall as unknown as [{ source: { cacheFileName: string } }];
  const copy = `/cache/${source.cacheFileName}`;
  expect(ReactNativeBlobUtil.fs.unlink).not.toHaveBeenCalledWith(copy);
  await unmount();
  expect(ReactNativeBlobUtil.fs.unlink).toHaveBeenCalledWith(copy);
});
