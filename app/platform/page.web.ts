import { browserHistory } from "app/platform/browser/browserHistory";
import { findNextAddress } from "app/platform/browser/findNextAddress";

export { getTabId } from "app/platform/browser/getTabId";

type Page = typeof import("./page");

export const getPageAddress: Page["getPageAddress"] = () => window.location.href;

export const getPageParameter: Page["getPageParameter"] = (name) =>
  new URLSearchParams(window.location.search).get(name);

/** Whose page the browser has kept where it is now; nobody's if it has just been opened. */
export const getPagePerson: Page["getPagePerson"] = () => browserHistory.person;

/** Leads the browser's history to what the app shows, whenever that has changed. */
export const followApp: Page["followApp"] = (app) => browserHistory.follow(app);

/** Whatever starts next starts at home; this page goes out of the tab's history. Nothing is loaded. */
export const clearPageAddress: Page["clearPageAddress"] = () =>
  window.history.replaceState(window.history.state, "", "/");

export const isReturn: Page["isReturn"] = () => browserHistory.isReturn;

/** The browser's back button can bring the app back just as it was left. */
const lendTab = (onReturn: () => void) => {
  browserHistory.lendTab();
  window.addEventListener("pageshow", onReturn, { once: true });
};

/** Leaves the app for another page in the same tab. Only a real page may take its place, never a script. */
export const goToPage: Page["goToPage"] = (address, onReturn) => {
  if (!/^https?:\/\//i.test(address)) return;
  if (onReturn) lendTab(onReturn);
  window.location.assign(address);
};

/** Until the returned function runs, the browser asks whoever reloads or closes the page whether they mean it. */
export const askBeforeReload: Page["askBeforeReload"] = () => {
  const ask = (event: Event) => event.preventDefault();
  window.addEventListener("beforeunload", ask);
  return () => window.removeEventListener("beforeunload", ask);
};

const asksForSomething = (form: HTMLFormElement) =>
  form.querySelector("input:not([type=hidden], [type=submit], [type=button], [type=image]), select, textarea") !== null;

/**
 * Lays a page that came as text over the app, until the returned function runs. Its links and forms lead the tab away.
 * Its scripts don't run, as they would have the app's rights; a form that asks for nothing is one that they would send,
 * and an address to which they would lead is followed.
 */
export const showPageText: Page["showPageText"] = (html, onReturn) => {
  const page = new DOMParser().parseFromString(html, "text/html");
  for (const element of page.querySelectorAll("a, base, form")) element.setAttribute("target", "_top");

  const frame = document.createElement("iframe");
  frame.title = page.title;
  frame.setAttribute("sandbox", "allow-same-origin allow-forms allow-top-navigation");
  frame.srcdoc = `<!doctype html>${page.documentElement.outerHTML}`;
  frame.style.cssText = "width: 100%; height: 100%; border: 0; background: white";
  frame.onload = () => {
    const [form, ...others] = frame.contentDocument?.forms ?? [];
    const next = findNextAddress(page);
    if (next) window.location.assign(next);
    else if (!form || others.length > 0 || asksForSomething(form)) frame.focus();
    else HTMLFormElement.prototype.submit.call(form);
  };
  // Nothing below it can be seen, read out or reached by keyboard.
  const cover = document.createElement("dialog");
  cover.style.cssText = "width: 100vw; height: 100vh; max-width: none; max-height: none; padding: 0; border: 0";
  cover.oncancel = (event) => event.preventDefault();
  cover.append(frame);
  document.body.append(cover);
  cover.showModal();
  lendTab(onReturn);
  return () => {
    cover.remove();
    window.removeEventListener("pageshow", onReturn);
  };
};
