type Page = typeof import("./page");

export const getPageAddress: Page["getPageAddress"] = () => window.location.href;

export const getPageParameter: Page["getPageParameter"] = (name) =>
  new URLSearchParams(window.location.search).get(name);

/** Whatever starts next starts at home; this page goes out of the tab's history. Nothing is loaded. */
export const clearPageAddress: Page["clearPageAddress"] = () => window.history.replaceState(null, "", "/");

/** Leaves the app for another page in the same tab. Only a real page may take its place, never a script. */
export const goToPage: Page["goToPage"] = (address) => {
  if (/^https?:\/\//i.test(address)) window.location.assign(address);
};

/** Puts a page that came as text in the place of the app. */
export const showPageText: Page["showPageText"] = (html) => {
  document.open();
  document.write(html);
  document.close();
};
