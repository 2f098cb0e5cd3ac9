import { render } from "@testing-library/react-native";
import { Linking } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";
import { WebView } from "app/platform/webView";

jest.mock("react-native-webview", () => ({ WebView: jest.fn(() => null) }));

test.each([
  ["the text itself", "about:blank", { isShown: true, isOpened: false }],
  ["a page", "https://zel.test/badania", { isShown: false, isOpened: true }],
  ["a phone number", "tel:+48220000000", { isShown: false, isOpened: true }],
  ["another app", "mobywatel://login?id=1", { isShown: false, isOpened: false }],
])("a backend's text leads out of the app, and only to harmless places: %s", async (_, url, expected) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue();
  openURL.mockClear();
  await render(<WebView html="<p>Badania</p>" allowScripts={false} />);
  const [props] = jest.mocked(NativeWebView).mock.lastCall as unknown as [
    { onShouldStartLoadWithRequest: (request: { url: string }) => boolean },
  ];
  const isShown = props.onShouldStartLoadWithRequest({ url });
  expect({ isShown, isOpened: openURL.mock.calls.length > 0 }).toEqual(expected);
});
