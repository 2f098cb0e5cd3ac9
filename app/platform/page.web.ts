type Page = typeof import("./page");

export const getPageAddress: Page["getPageAddress"] = () => window.location.href;

export const getPageParameter: Page["getPageParameter"] = (name) =>
  new URLSearchParams(window.location.search).get(name);

/** Whatever starts next starts at home; this page goes out of the tab's history. Nothing is loaded. */
export const clearPageAddress: Page["clearPageAddress"] = () => window.history.replaceState(null, "", "/");

/**
 * Leaves the app for another page in the same tab. Only a real page may take its place, never a script. The browser's
 * back button can bring the app back just as it was left: then `onReturn` runs.
 */
export const goToPage: Page["goToPage"] = (address, onReturn) => {
  if (!/^https?:\/\//i.test(address)) return;
  if (onReturn) window.addEventListener("pageshow", onReturn, { once: true });
  window.location.assign(address);
};

/** Until the returned function runs, the browser asks whoever reloads or closes the page whether they mean it. */
export const askBeforeReload: Page["askBeforeReload"] = () => {
  const ask = (event: Event) => event.preventDefault();
  window.addEventListener("beforeunload", ask);
  return () => window.removeEventListener("beforeunload", ask);
};

/** Puts a page that came as text in the place of the app. */
export const showPageText: Page["showPageText"] = (html) => {
  document.open();
  document.write(html);
  document.close();
};
