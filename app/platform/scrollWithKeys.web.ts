import { STOPS } from "app/platform/browser/stops";

/** Safari's arrow keys scroll only what the focus is in. */
export const scrollWithKeys: typeof import("./scrollWithKeys").scrollWithKeys = (page) => {
  const element = page?.getScrollableNode() as HTMLElement | undefined;
  if (!element) return;
  if (element.querySelector(STOPS)) element.removeAttribute("tabindex");
  else {
    element.tabIndex = 0;
    element.role = "group"; // so that not all that it holds is its name
  }
};
