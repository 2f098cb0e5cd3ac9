import { useEffect, useState } from "react";
import { isAllowedInText } from "app/platform/allowedAddress";
import { PageFrame } from "app/platform/browser/PageFrame";
import type { WebViewProps } from "app/platform/webViewProps";

export type { PageRequest, WebViewHandle, WebViewProps } from "app/platform/webViewProps";

/** Links of a text open beside the app. */
const READING_ONLY = "allow-popups allow-popups-to-escape-sandbox";
/** Pages of others work as in a tab of their own, but can't put another page in the portal's place. */
const BESIDE_THE_APP =
  "allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-modals allow-downloads";
/** A page that came as text gets no part in the app's origin, where the session is kept. */
const OWN_ORIGIN = "allow-scripts allow-forms allow-popups allow-modals";

/** Some browsers don't tell that a page can't be reached, and show their own notice in the frame. */
const LONGEST_LOAD = 10_000;

/** Unlike a phone, a browser doesn't ask about an address before it follows a link. */
const openLinksOutside = (html: string) => {
  const page = new DOMParser().parseFromString(`<base target="_blank">${html}`, "text/html");
  for (const link of page.querySelectorAll("[*|href]")) {
    for (const { name, value } of [...link.attributes]) {
      if (name.endsWith("href") && !isAllowedInText(value.trim())) link.removeAttribute(name);
    }
  }
  return page.documentElement.outerHTML;
};

/** A browser shows pages of others in a frame, but tells nobody where they lead. */
export function WebView({
  uri,
  html,
  allowScripts = true,
  onLoadStart,
  onLoadEnd,
  renderLoading,
  ...view
}: WebViewProps) {
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLoading(false), LONGEST_LOAD);
    return () => clearTimeout(timer);
  }, []);
  const finish = () => {
    setIsLoading(false);
    onLoadEnd?.();
  };
  return (
    <PageFrame
      name={view.name}
      address={html === undefined ? uri : undefined}
      text={html !== undefined && !allowScripts ? openLinksOutside(html) : html}
      sandbox={allowScripts ? (html === undefined ? BESIDE_THE_APP : OWN_ORIGIN) : READING_ONLY}
      onLoad={finish}
      cover={isLoading && renderLoading?.()}
      style={view.style}
      testID={view.testID}
    />
  );
}
