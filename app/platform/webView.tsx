import { useImperativeHandle, useRef, useState } from "react";
import { WebView as NativeWebView } from "react-native-webview";
import { openPageLink } from "app/platform/openPageLink";
import { openTextLink } from "app/platform/openTextLink";
import type { WebViewProps } from "app/platform/webViewProps";

export type { PageRequest, WebViewHandle, WebViewProps } from "app/platform/webViewProps";

/** Under these a phone loads a page that came as text. */
const isTextItself = (url: string) => /^(about|file):/i.test(url);
/** For all else a phone's web view has no page, and would show an error in place of the one that is open. */
const isPage = (url: string) => /^(https?|about|file|data|blob|javascript):/i.test(url);

export function WebView({
  uri = "",
  html,
  allowScripts = true,
  shouldLoad = () => true,
  onAddress,
  onLoadStart,
  onLoadEnd,
  renderLoading,
  renderError,
  viewRef,
  style,
  testID,
}: WebViewProps) {
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(viewRef, () => ({ goBack: () => view.current?.goBack() }), []);

  const visit = useRef({
    firstPage: undefined as string | undefined,
    address: "",
    asked: new Set<string>(),
    isReopened: false,
  });
  /** Without an address the view begins with what the app has asked for. */
  const [start, setStart] = useState({ count: 0, address: "", isNewVisit: true, isLost: false });
  const beginAnew = (address = "") => {
    if (!address) visit.current.firstPage = undefined;
    setStart(({ count }) => ({ count: count + 1, address, isNewVisit: !address, isLost: false }));
  };

  const toRequest = (url: string) => {
    const { firstPage } = visit.current;
    return { url, canGoBack: firstPage !== undefined && url !== firstPage };
  };
  const isWanted = (url: string) => {
    visit.current.asked.add(url);
    return shouldLoad(toRequest(url));
  };
  const decide = (url: string) => {
    if (!allowScripts) {
      if (!isTextItself(url)) openTextLink(url);
      return isTextItself(url);
    }
    if (!isWanted(url)) return false;
    if (!isPage(url)) openPageLink(url);
    return isPage(url);
  };
  const follow = (url: string) => {
    visit.current.address = url;
    const request = toRequest(url);
    // Android asks about no page that comes by a form.
    if (request.canGoBack && !visit.current.asked.has(url)) isWanted(url);
    onAddress?.(request);
  };

  /** The system ends the process that draws pages while the patient is in their bank's app, and a white page is left. */
  const resume = (reopen: (address: string) => void) => {
    const { address, isReopened } = visit.current;
    visit.current.isReopened = true;
    // A page that ends it at each load would be opened for ever.
    if (isReopened) setStart((now) => ({ ...now, isLost: true }));
    else if (!address || isTextItself(address)) beginAnew();
    else reopen(address);
  };

  const source = start.address ? { uri: start.address } : html === undefined ? { uri } : { html, baseUrl: "" };
  /** An iPhone's view has forgotten where it was, and loads what it is given; a new one would be signed out. */
  const goOn = (address: string) => {
    if (address === source.uri) view.current?.reload();
    else setStart((now) => ({ ...now, address }));
  };

  if (start.isLost && renderError) return renderError(() => beginAnew());
  return (
    <NativeWebView<object>
      key={start.count}
      ref={view}
      source={source}
      javaScriptEnabled={allowScripts}
      // Else the next patient would still be signed in as this one. Android empties what all views share, also for a
      // page that only goes on.
      incognito={allowScripts && start.isNewVisit}
      originWhitelist={["*"]}
      // What would open a window of its own goes on here, where the app sees how it ends.
      setSupportMultipleWindows={false}
      // An iPhone asks about the frames within a page, too.
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || decide(url)}
      onNavigationStateChange={({ url }) => follow(url)}
      onLoadStart={onLoadStart}
      onLoadEnd={({ nativeEvent: { url } }) => {
        visit.current.firstPage ??= url;
        visit.current.isReopened = false;
        onLoadEnd?.();
      }}
      onRenderProcessGone={() => resume(beginAnew)}
      onContentProcessDidTerminate={() => resume(goOn)}
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      renderError={renderError && (() => renderError(() => beginAnew()))}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      style={[{ backgroundColor: "transparent" }, style]}
      testID={testID}
    />
  );
}
