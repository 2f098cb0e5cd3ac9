import type { Page } from "@playwright/test";

/**
 * Words that run over two lines, or whose end lies beyond the window or what cuts them off. What can be scrolled
 * sideways isn't cut, nor is a map.
 */
export const findCutWords = (page: Page) =>
  page.evaluate(() => {
    const getLimit = (element: Element | null): number => {
      if (!element) return window.innerWidth;
      const { overflowX } = getComputedStyle(element);
      const canMove = overflowX === "auto" || overflowX === "scroll" || element.matches(".leaflet-container");
      if (canMove) return Number.POSITIVE_INFINITY;
      const outer = getLimit(element.parentElement);
      return overflowX === "visible" ? outer : Math.min(outer, element.getBoundingClientRect().right);
    };
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    const cut: string[] = [];
    while (texts.nextNode()) {
      const text = texts.currentNode;
      const isForReaders = (text.parentElement?.getBoundingClientRect().width ?? 0) <= 1;
      if (isForReaders || !text.parentElement?.checkVisibility()) continue;
      const limit = getLimit(text.parentElement) + 1;
      for (const { 0: word, index } of text.nodeValue?.matchAll(/[\p{L}\p{N}]+/gu) ?? []) {
        const range = document.createRange();
        range.setStart(text, index);
        range.setEnd(text, index + word.length);
        const lines = [...range.getClientRects()].filter(({ width }) => width > 0);
        if (lines.length > 1 || lines.some(({ right }) => right > limit)) cut.push(word);
      }
    }
    return cut;
  });
