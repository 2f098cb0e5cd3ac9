import type { Page } from "playwright-core";
import { demoAccounts } from "../backend/data/demoAccounts.ts";

type Account = { email: string; password: string };

/** From the first start to the home screen, past the onboarding that the web version and the phone each have. */
export const enterHome = async (page: Page, { email, password }: Account = demoAccounts.full) => {
  await page.getByRole("button", { name: "Zaloguj", exact: true }).click();
  await page.getByRole("button", { name: "Przejdź dalej" }).click();
  await signIn(page, { email, password });
  await page.getByRole("button", { name: "Rozpocznij" }).click();
  const later = page.getByRole("button", { name: "Później" });
  const greeting = page.getByText("Dzień dobry");
  await later.or(greeting).first().waitFor();
  while (!(await greeting.isVisible())) {
    await later.last().click();
    await page.waitForTimeout(100);
  }
};

export const signIn = async (page: Page, { email, password }: Account = demoAccounts.full) => {
  await page.getByRole("textbox", { name: "Adres e-mail" }).fill(email);
  await page.getByRole("textbox", { name: "Wprowadź hasło" }).fill(password);
  await page.keyboard.press("Enter");
};
