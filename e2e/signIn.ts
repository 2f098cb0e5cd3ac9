import type { Page } from "playwright-core";
import { demoAccounts } from "../backend/data/demoAccounts.ts";

export type Account = { email: string; password: string };

export const PIN = "2580";

/** From the first start to the sign-in form. */
export const passFirstRun = async (page: Page) => {
  await page.getByRole("button", { name: "Zaloguj", exact: true }).click();
  await page.getByRole("button", { name: "Przejdź dalej" }).click();
};

export const signIn = async (page: Page, { email, password }: Account = demoAccounts.full) => {
  await page.getByRole("textbox", { name: "Adres e-mail" }).fill(email);
  await page.getByRole("textbox", { name: "Wprowadź hasło" }).fill(password);
  await page.keyboard.press("Enter");
};

/** From the phone app's home screen, or the web version's in a narrow window, to the sign-in form. */
export const signOut = async (page: Page) => {
  await page.getByRole("button", { name: "Menu" }).click();
  await page.getByRole("button", { name: "Wyloguj się" }).click();
  await page.getByRole("textbox", { name: "Adres e-mail" }).waitFor();
};

export const typeNewPin = async (page: Page) => {
  await page.getByRole("textbox", { name: "Nadaj kod PIN" }).fill(PIN);
  await page.getByRole("textbox", { name: "Powtórz kod PIN" }).fill(PIN);
  await page.getByRole("button", { name: "Ustaw PIN" }).last().click();
};
