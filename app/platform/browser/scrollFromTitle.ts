import { focusUnseen } from "app/platform/browser/focusUnseen";

const SCROLL_KEYS = [" ", "ArrowUp", "ArrowDown", "PageUp", "PageDown", "Home", "End"];

const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight && ["auto", "scroll"].includes(getComputedStyle(element).overflowY);

const sizeOf = ({ clientWidth, clientHeight }: Element) => clientWidth * clientHeight;

/** The largest part that scrolls, of the screen or the window on top. */
const findContent = () => {
  const open = document.querySelectorAll(
    ":is([data-testid^='screen '], [aria-modal=true]):not([aria-hidden=true], [aria-hidden=true] *)",
  );
  const parts = [...(open[open.length - 1]?.querySelectorAll<HTMLElement>("*") ?? [])].filter(scrolls);
  return parts.sort((one, other) => sizeOf(other) - sizeOf(one))[0];
};

/**
 * Browsers scroll what the focus is in. When something opens, that is its title or nothing, mostly outside the part that
 * scrolls, which may also come later. So that part takes the focus as soon as a key is meant for it.
 */
export const scrollFromTitle = ({ key, defaultPrevented }: KeyboardEvent) => {
  const focused = document.activeElement;
  if (!SCROLL_KEYS.includes(key) || defaultPrevented || !focused?.matches("body, h1, h2, [role=dialog]")) return;
  const content = findContent();
  if (!content || content.contains(focused)) return;
  content.role ??= "group"; // so that not all that it holds is its name
  focusUnseen(content);
};
