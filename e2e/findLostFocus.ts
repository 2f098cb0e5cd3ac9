import type { Page } from "@playwright/test";

/** Opened without their record, these show nothing. */
const EMPTY = ["PdfView", "Submit"];

/** What has opened is heard only if the focus is on something that tells it: a title, a dialog, a field in a named screen. */
export const findLostFocus = async (page: Page, screen: string) => {
  const focus = await page.evaluate(() => {
    const focused = document.activeElement;
    const place = focused?.closest("h1, h2, [role=dialog], [role=group][aria-label]");
    return place?.ariaLabel || place?.textContent ? "told" : focused?.outerHTML.slice(0, 200);
  });
  return focus === "told" || EMPTY.includes(screen) ? [] : [`nobody hears what has opened, the focus is on ${focus}`];
};
