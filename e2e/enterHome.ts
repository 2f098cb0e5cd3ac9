import type { Page } from "playwright-core";
import { type Account, passFirstRun, signIn } from "./signIn.ts";

/** From the first start to the home screen, past the onboarding that the web version and the phone each have. */
export const enterHome = async (page: Page, account?: Account) => {
  await passFirstRun(page);
  await signIn(page, account);
  await page.getByRole("button", { name: "Rozpocznij" }).click();
  const later = page.getByRole("button", { name: "Później" });
  const greeting = page.getByText("Dzień dobry");
  await later.or(greeting).first().waitFor();
  while (!(await greeting.isVisible())) {
    await later.last().click();
    await page.waitForTimeout(100);
  }
};
