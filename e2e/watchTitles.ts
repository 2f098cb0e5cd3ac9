import type { Page } from "@playwright/test";

type Heard = {
  page: number;
  screen: string;
  title?: string;
  /** The name of a group around the screen, which would be that of another one. */
  group?: string;
};

/**
 * Whoever listens takes a screen for the last one if both begin with the same words, or if it lies in what has that
 * one's name. Follows what has the focus, and tells such words.
 */
export const watchTitles = async (page: Page) => {
  const heard: Heard[] = [];
  await page.exposeFunction("noteFocus", (next: Heard) => {
    const last = heard.at(-1);
    if (last?.page !== next.page || last.screen !== next.screen) heard.push(next);
    // Until its content has come, a screen may have only a part of its titles.
    else last.title = next.title ?? last.title;
  });
  await page.addInitScript(() => {
    const { noteFocus } = window as unknown as { noteFocus: (heard: Heard) => void };
    addEventListener("focusin", ({ target }) => {
      const element = target as Element;
      const scene = element.closest<HTMLElement>("[data-testid^='screen ']");
      const screen = scene?.dataset.testid;
      const group = scene?.parentElement?.closest("[role=group][aria-label]")?.ariaLabel ?? undefined;
      const title = element.matches("h1, h2") ? (element.textContent ?? undefined) : undefined;
      if (screen) noteFocus({ page: performance.timeOrigin, screen, title, group });
    });
  });
  return () =>
    heard.flatMap(({ page, screen, title, group }, index) => {
      const last = heard[index - 1];
      if (group) return [`${screen} lies in ${group}`];
      return title && last?.page === page && last.title === title ? [`${last.screen}, ${screen}: ${title}`] : [];
    });
};
