import type { Page } from "playwright-core";
import { type Account, passFirstRun, signIn } from "./signIn.ts";

export const findHome = (page: Page) => page.getByRole("heading", { name: "Do zrobienia" }).locator("visible=true");

/** From the first start to the home screen, past the onboarding that the web version and the phone each have. */
export const enterHome = async (page: Page, account?: Account) => {
  await passFirstRun(page);
  await signIn(page, account);
  await page.getByRole("button", { name: "Rozpocznij" }).click();
  const later = page.getByRole("button", { name: "Później" });
  const home = findHome(page);
  await later.or(home).first().waitFor();
  while (!(await home.isVisible())) {
    await later.last().click();
    await page.waitForTimeout(100);
  }
};
