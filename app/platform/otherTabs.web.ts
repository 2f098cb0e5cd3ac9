import { browserHistory } from "app/platform/browser/browserHistory";
import { clearPageAddress } from "app/platform/page.web";

type OtherTabs = typeof import("./otherTabs");

/**
 * Runs when another tab has changed what the browser keeps in clear, and when this one is seen again: meanwhile it
 * may have slept, or lain in the memory from which the browser's "back" takes pages just as they were left.
 */
export const onReturnToTab: OtherTabs["onReturnToTab"] = (listener) => {
  window.addEventListener("storage", listener);
  window.addEventListener("pageshow", listener);
  document.addEventListener("visibilitychange", listener);
};

export const startAnew: OtherTabs["startAnew"] = () => {
  clearPageAddress();
  const reload = () => browserHistory.reload();
  // A press on the browser's buttons that comes before it has begun leads back to this page just as it was: ended.
  window.addEventListener("pageshow", reload);
  window.addEventListener("popstate", reload);
  reload();
};

/** Older browsers have no queue for it, and those that keep nothing for the page refuse theirs. */
export const takeTurn: OtherTabs["takeTurn"] = async <Result>(job: () => Promise<Result>) => {
  let result: Promise<Result> | undefined;
  const begin = () => {
    result ??= job();
    return result;
  };
  try {
    return await navigator.locks.request("zel", begin);
  } catch {
    return begin();
  }
};
