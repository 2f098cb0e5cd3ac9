import { act, render } from "@testing-library/react-native";
import { useState as mockUseState } from "react";
import { Linking } from "react-native";
import { WebView as NativeWebView, type WebViewProps } from "react-native-webview";
import { WebView } from "app/platform/webView";

const mockBegin = jest.fn();
jest.mock("react-native-webview", () => ({
  WebView: jest.fn(() => {
    mockUseState(mockBegin);
    return null;
  }),
}));

const PAY = "https://zel.test/platnosc";
const END = "https://zel.test/wynik";
const shouldLoad = jest.fn(({ url }: { url: string }) => !url.includes("wynik"));

const text = <WebView name="Opis" html="<p>Badania</p>" allowScripts={false} />;
const showError = jest.fn((_tryAgain: () => void) => <></>);
const page = <WebView name="Płatność" uri={PAY} shouldLoad={shouldLoad} renderError={showError} />;

/** What the system's own view is told at last. */
const native = () => {
  const [props] = jest.mocked(NativeWebView).mock.lastCall as unknown as [WebViewProps];
  const event = (url: string, more = {}) => ({ url, ...more, nativeEvent: { url } }) as never;
  return {
    source: props.source,
    incognito: props.incognito,
    ask: (url: string, isTopFrame?: boolean) => props.onShouldStartLoadWithRequest?.(event(url, { isTopFrame })),
    show: (url: string) => {
      props.onNavigationStateChange?.(event(url));
      props.onLoadEnd?.(event(url));
      props.onNavigationStateChange?.(event(url));
    },
    loseProcess: () => act(async () => props.onRenderProcessGone?.(event(""))),
    loseProcessOnIPhone: () => act(async () => props.onContentProcessDidTerminate?.(event(""))),
    fail: () => props.renderError?.(undefined, 0, ""),
  };
};

beforeEach(() => {
  shouldLoad.mockClear();
  mockBegin.mockClear();
});

test.each([
  ["a text shows itself", text, "about:blank", true, undefined],
  ["a text leads to a page", text, "https://zel.test/badania", false, "https://zel.test/badania"],
  ["a text leads to a phone number", text, "tel:+48220000000", false, "tel:+48220000000"],
  ["a text can't reach another app", text, "mobywatel://login?id=1", false, undefined],
  ["a page leads to the next", page, "https://bank.test", true, undefined],
  ["a page ends where the app says", page, END, false, undefined],
  ["a page stays while its phone number is called", page, "tel:+48220000000", false, "tel:+48220000000"],
  ["a page stays while the bank's app opens", page, "bank://pay?id=1", false, "bank://pay?id=1"],
  [
    "a page stays while the bank's app opens, as Android names it",
    page,
    "intent://pay?id=1#Intent;package=pl.bank;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fbank.test;end",
    false,
    "bank://pay?id=1",
  ],
])("%s", async (_, view, url, isShown, opened) => {
  const openURL = jest.spyOn(Linking, "openURL").mockResolvedValue();
  openURL.mockClear();
  await render(view);
  expect([native().ask(url), openURL.mock.lastCall?.[0]]).toEqual([isShown, opened]);
});

test.each([text, page])("a frame within a page stays there, wherever it leads", async (view) => {
  const openURL = jest.spyOn(Linking, "openURL").mockClear();
  await render(view);
  expect(native().ask(END, false)).toBe(true);
  expect(shouldLoad).not.toHaveBeenCalled();
  expect(openURL).not.toHaveBeenCalled();
});

test("the app is asked once about each address that follows its own, also about one that comes by a form", async () => {
  await render(page);
  const { ask, show } = native();
  show(PAY);
  ask("https://bank.test");
  show("https://bank.test");
  show(END);
  expect(shouldLoad.mock.calls.flat()).toEqual([
    { url: "https://bank.test", canGoBack: true },
    { url: END, canGoBack: true },
  ]);
});

test.each([
  // Its new view shares what the old one has kept, an iPhone's does not.
  ["Android", "loseProcess", { incognito: false, views: 2 }],
  ["an iPhone", "loseProcessOnIPhone", { incognito: true, views: 1 }],
] as const)(
  "a page whose process %s has ended goes on where it was, still signed in",
  async (_, lose, { incognito, views }) => {
    await render(page);
    expect(native()).toMatchObject({ source: { uri: PAY }, incognito: true });
    native().show("https://bank.test");
    await native()[lose]();
    expect(native()).toMatchObject({ source: { uri: "https://bank.test" }, incognito });
    expect(mockBegin).toHaveBeenCalledTimes(views);
  },
);

test("a page that ends its process at each load isn't opened without end", async () => {
  await render(page);
  for (const _ of [1, 2]) await native().loseProcess();
  expect([mockBegin.mock.calls.length, showError.mock.calls.length]).toEqual([2, 1]);
  await act(async () => showError.mock.lastCall?.[0]());
  expect([mockBegin.mock.calls.length, native().source]).toEqual([3, { uri: PAY }]);
});

test("after a failed load the patient begins anew, as what came by a form can't be loaded twice", async () => {
  await render(page);
  native().show("https://bank.test");
  native().fail();
  await act(async () => showError.mock.lastCall?.[0]());
  expect(native().source).toEqual({ uri: PAY });
  expect(mockBegin).toHaveBeenCalledTimes(2);
});
