import { getEnv } from "app/core/config/getEnv";
import type { PushMessage } from "app/platform/pushMessage";

/** The page's address can name the message whose notification started the app: `?push={"type":"CONSENT"}`. */
const readNotification = (): PushMessage | null => {
  const text = new URLSearchParams(window.location.search).get("push");
  return text ? { data: JSON.parse(text) } : null;
};

/** What started the app: its icon, a tapped notification or a link, for which the page's own address stands. */
const readLaunch = () => {
  const { pathname, search } = window.location;
  // The developers' page of components is no link into the app.
  if (pathname === "/kit") return { notification: null, link: null };
  const notification = readNotification();
  const link = notification || (pathname === "/" && !search) ? null : getEnv("DEEPLINK_BASE") + pathname + search;
  // A phone delivers either of them once; left in the address, each reload would bring them again.
  window.history.replaceState(null, "", "/");
  return { notification, link };
};

export const launch = readLaunch();
