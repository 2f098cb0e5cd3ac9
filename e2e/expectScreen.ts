import { expect, type Page } from "@playwright/test";

/** The screens below the one that is seen have their titles, too. */
export const expectScreen = (page: Page, title: string) =>
  expect(page.getByRole("heading", { name: title, exact: true }).locator("visible=true")).toBeVisible();
