import type { PushMessage } from "app/platform/pushMessage";

/** The page's address can name the message whose notification started the app: `?push={"type":"CONSENT"}`. */
const readNotification = (): PushMessage | null => {
  const text = new URLSearchParams(window.location.search).get("push");
  return text ? { data: JSON.parse(text) } : null;
};

/** What started the app: its icon, a tapped notification or a link, which is then the page's own address. */
const readLaunch = () => {
  const { href, pathname, search } = window.location;
  const notification = readNotification();
  const link = notification || (pathname === "/" && !search) ? null : href;
  // A phone delivers either of them once; left in the address, each reload would bring them again.
  window.history.replaceState(null, "", "/");
  return { notification, link };
};

export const launch = readLaunch();
