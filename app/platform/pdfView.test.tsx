import { render, screen } from "@testing-library/react-native";
import { Linking } from "react-native";
import ReactNativeBlobUtil from "react-native-blob-util";
import Pdf from "react-native-pdf";
import { PdfDocumentView } from "app/platform/pdfView";

jest.mock("react-native-blob-util", () => ({
  fs: { dirs: { CacheDir: "/cache" }, unlink: jest.fn(async () => undefined) },
}));
jest.mock("react-native-pdf", () => jest.fn(() => null));

const open = async () => {
  const view = await render(<PdfDocumentView uri="data:application/pdf;base64,JVBERi0=" renderOpener={() => <></>} />);
  type Props = { source: { cacheFileName: string }; onPressLink: (address: string) => void };
  const [props] = jest.mocked(Pdf).mock.lastCall as unknown as [Props];
  return { ...view, ...props };
};

test("a document that is closed leaves the phone's cache", async () => {
  const { source, unmount } = await open();
  const copy = `/cache/${source.cacheFileName}`;
  expect(ReactNativeBlobUtil.fs.unlink).not.toHaveBeenCalledWith(copy);
  await unmount();
  expect(ReactNativeBlobUtil.fs.unlink).toHaveBeenCalledWith(copy);
});

test("a document's link opens", async () => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const { onPressLink } = await open();
  onPressLink("https://zel.test/badania");
  expect(openURL).toHaveBeenCalledWith("https://zel.test/badania");
});

test("Android's screen reader says how to get at a document that it can't read", async () => {
  await open();
  expect(screen.getByLabelText(/Udostępnij go lub zapisz/)).toBeTruthy();
});
