import type { Page } from "@playwright/test";

/** Below a notch, and above three buttons along the phone's lower edge. */
const TOP = 47;
const BOTTOM = 48;

/** No browser draws the system's bars, but it tells the app of them as a phone does. Answers how much they take away. */
export const addSystemBars = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  const insets = { top: TOP, topMax: TOP, bottom: BOTTOM, bottomMax: BOTTOM };
  await session.send("Emulation.setSafeAreaInsetsOverride", { insets });
  return TOP + BOTTOM;
};

/** The buttons that lie under the bars and can't be scrolled out from there. */
export const findCoveredButtons = (page: Page) =>
  page.evaluate(() => {
    const room = document.createElement("div");
    room.style.padding = "env(safe-area-inset-top) 0 env(safe-area-inset-bottom)";
    document.body.append(room);
    const { paddingTop, paddingBottom } = getComputedStyle(room);
    const [top, bottom] = [Number.parseFloat(paddingTop), innerHeight - Number.parseFloat(paddingBottom)];
    room.remove();

    const isScrolled = (element: Element | null): boolean =>
      element !== null &&
      ((element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY)) ||
        isScrolled(element.parentElement));
    const isCovered = (button: Element) => {
      const box = button.getBoundingClientRect();
      const isInWindow = box.height > 0 && box.bottom > 0 && box.top < innerHeight;
      return isInWindow && (box.top < top || box.bottom > bottom) && !isScrolled(button);
    };
    return [...document.querySelectorAll("button, [role=button], [role=link]")]
      .filter((button) => button.checkVisibility({ visibilityProperty: true }) && isCovered(button))
      .map((button) => `covered: ${button.ariaLabel ?? button.textContent}`);
  });
