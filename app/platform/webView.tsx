import { useImperativeHandle, useRef } from "react";
import { WebView as NativeWebView } from "react-native-webview";
import { openTextLink } from "app/platform/openTextLink";
import type { WebViewProps } from "app/platform/webViewProps";

export type { PageRequest, WebViewHandle, WebViewProps } from "app/platform/webViewProps";

/** Under these a phone loads a page that came as text. */
const isTextItself = (url: string) => /^(about|file):/i.test(url);
/** A phone's web view has no page for these, and would show an error in place of the one that is open. */
const isCallOrMail = (url: string) => /^(tel|mailto):/i.test(url);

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

  const shown = useRef({ uri, hasPage: false });
  if (shown.current.uri !== uri) shown.current = { uri, hasPage: false };
  const toRequest = (url: string) => ({ url, canGoBack: shown.current.hasPage });

  const decide = (url: string) => {
    if (allowScripts && !shouldLoad(toRequest(url))) return false;
    if (allowScripts ? !isCallOrMail(url) : isTextItself(url)) return true;
    openTextLink(url);
    return false;
  };

  return (
    <NativeWebView<object>
      ref={view}
      source={html === undefined ? { uri } : { html, baseUrl: "" }}
      javaScriptEnabled={allowScripts}
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={({ url }) => decide(url)}
      onNavigationStateChange={({ url }) => onAddress?.(toRequest(url))}
      onLoadStart={onLoadStart}
      onLoadEnd={() => {
        shown.current.hasPage = true;
        onLoadEnd?.();
      }}
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      renderError={renderError && (() => renderError(() => view.current?.reload()))}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      style={[{ backgroundColor: "transparent" }, style]}
      testID={testID}
    />
  );
}
