import type { Page } from "@playwright/test";

/** A screen may hold several buttons of one name, such as one on each of its cards. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole("button", { name, exact: true }).first().click();
