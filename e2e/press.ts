import type { Page } from "@playwright/test";

/**
 * A screen may hold several buttons of one name, such as one on each of its cards. While a button is at work, its words
 * may be out of date, and a press does nothing.
 */
export const findReady = (page: Page, name: string | RegExp) =>
  page
    .getByRole("button", { name, exact: true })
    .locator("visible=true")
    .first()
    .and(page.locator(":not([aria-busy=true])"));

export const press = (page: Page, name: string | RegExp) => findReady(page, name).click();
