import { render } from "@testing-library/react-native";
import { Linking } from "react-native";
import { WebView as NativeWebView } from "react-native-webview";
import { WebView } from "app/platform/webView";

jest.mock("react-native-webview", () => ({ WebView: jest.fn(() => null) }));

const text = <WebView name="Opis" html="<p>Badania</p>" allowScripts={false} />;
const page = (
  <WebView name="Płatność" uri="https://zel.test/platnosc" shouldLoad={({ url }) => !url.includes("wynik")} />
);

test.each([
  ["a text shows itself", text, "about:blank", { isShown: true, isOpened: false }],
  ["a text leads to a page", text, "https://zel.test/badania", { isShown: false, isOpened: true }],
  ["a text leads to a phone number", text, "tel:+48220000000", { isShown: false, isOpened: true }],
  ["a text can't reach another app", text, "mobywatel://login?id=1", { isShown: false, isOpened: false }],
  ["a page leads to the next", page, "https://bank.test", { isShown: true, isOpened: false }],
  ["a page ends where the app says", page, "https://zel.test/wynik", { isShown: false, isOpened: false }],
  ["a page stays while its phone number is called", page, "tel:+48220000000", { isShown: false, isOpened: true }],
])("%s", async (_, view, url, expected) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue();
  openURL.mockClear();
  await render(view);
  const [props] = jest.mocked(NativeWebView).mock.lastCall as unknown as [
    { onShouldStartLoadWithRequest: (request: { url: string }) => boolean },
  ];
  const isShown = props.onShouldStartLoadWithRequest({ url });
  expect({ isShown, isOpened: openURL.mock.calls.length > 0 }).toEqual(expected);
});
