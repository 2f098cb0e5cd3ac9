import { useCallback, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { PageFrame } from "app/platform/browser/PageFrame";
import { openPageLink } from "app/platform/openPageLink";
import { type LoadedPage, loadPage, type PageCall, type PageReport, watch } from "app/platform/simulated/watchedPage";
import { WebView as ReadingView } from "app/platform/webView.web";
import type { WebViewProps } from "app/platform/webViewProps";

export type { PageRequest, WebViewHandle, WebViewProps } from "app/platform/webViewProps";

export const WebView: typeof import("./webView").WebView = (props) =>
  props.allowScripts === false ? <ReadingView {...props} /> : <WatchedView {...props} />;

/** Shows pages one by one, each only after the app has seen its address, as a phone's web view does. */
function WatchedView({ name, uri, html, viewRef, renderLoading, renderError, style, testID, ...app }: WebViewProps) {
  const [pages, setPages] = useState<LoadedPage[]>([]);
  const [failedCall, setFailedCall] = useState<PageCall>();
  const frame = useRef<HTMLIFrameElement>(null);
  const latestCall = useRef<PageCall>(undefined);
  const page = pages[pages.length - 1];

  const isWanted = (url: string, canGoBack: boolean) => app.shouldLoad?.({ url, canGoBack }) ?? true;

  const open = useEffectEvent(async (call: PageCall, earlier: LoadedPage[]) => {
    const canGoBack = earlier.length > 0;
    const isForm = call.method === "POST";
    // Android hands over what comes by a form without a question before.
    if (!isForm && !isWanted(call.url, canGoBack)) return;
    if (!/^https?:/i.test(call.url)) {
      openPageLink(call.url);
      return;
    }
    latestCall.current = call;
    app.onLoadStart?.();
    setFailedCall(undefined);
    const loaded = await loadPage(call);
    if (latestCall.current !== call) return;
    const address = loaded?.url ?? call.url;
    if ((isForm || address !== call.url) && !isWanted(address, canGoBack)) {
      app.onLoadEnd?.();
      return;
    }
    if (!loaded) {
      setFailedCall(call);
      app.onLoadEnd?.();
      return;
    }
    setPages([...earlier, loaded]);
    app.onAddress?.({ url: loaded.url, canGoBack });
  });

  const goBack = useCallback(() => setPages((shown) => (shown.length > 1 ? shown.slice(0, -1) : shown)), []);
  useImperativeHandle(viewRef, () => ({ goBack }), [goBack]);

  useEffect(() => {
    if (html !== undefined) setPages([{ url: "about:blank", text: watch(html) }]);
    else if (uri) open({ url: uri }, []);
    return () => {
      latestCall.current = undefined;
    };
  }, [uri, html]);

  const follow = useEffectEvent(({ source, data }: MessageEvent<{ watchedPage?: PageReport }>) => {
    if (source !== frame.current?.contentWindow || !data.watchedPage) return;
    if ("back" in data.watchedPage) goBack();
    else open(data.watchedPage, pages);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => follow(event);
    window.addEventListener("message", listener);
    return () => window.removeEventListener("message", listener);
  }, []);

  return (
    <PageFrame
      name={name}
      key={pages.length}
      frameRef={frame}
      address={page?.address}
      text={page?.text}
      sandbox={page?.address ? undefined : "allow-scripts allow-forms allow-popups allow-modals"}
      onLoad={() => page && app.onLoadEnd?.()}
      cover={failedCall ? renderError?.(() => open(failedCall, pages)) : !page && renderLoading?.()}
      style={style}
      testID={testID}
    />
  );
}
