import type { Page } from "@playwright/test";

const WITHOUT_TITLE = [
  // Opened without their record, they have nothing to tell.
  "PdfView",
  "Submit",
  // They have but a field, whose name says it all.
  "OnboardingRegisterPin",
  "QuickLogin",
];

/**
 * What has opened is seen in the browser's tabs and history by the page's title. It is heard only if the focus is on
 * something that tells it: a title, a field in a named screen, or what lies over the app.
 */
export const findLostFocus = async (page: Page, screen: string) => {
  const isNamed = (await page.title()).includes(" – ZEL - ");
  const focus = await page.evaluate(() => {
    const { activeElement, body } = document;
    const isOver = activeElement !== body && !document.getElementById("app")?.contains(activeElement);
    const place = activeElement?.closest("h1, h2, [role=group][aria-label]");
    return isOver || place?.ariaLabel || place?.textContent ? "told" : activeElement?.outerHTML.slice(0, 200);
  });
  if (WITHOUT_TITLE.includes(screen)) return [];
  return [
    ...(focus === "told" ? [] : [`nobody hears what has opened: ${focus}`]),
    ...(isNamed ? [] : ["the browser doesn't know what has opened"]),
  ];
};
