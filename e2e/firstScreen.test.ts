import type { Page } from "@playwright/test";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome, findHome } from "./enterHome";
import { expect, test } from "./journey";

/** Keeps the app from loading until the returned function runs. */
const holdScripts = async (page: Page) => {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route("**/*.js", async (route) => {
    await isReleased;
    await route.continue();
  });
  return release;
};

/** Where everything stands but the pictures, which come from the backend. */
const findPlaces = (page: Page) =>
  page.evaluate(() =>
    Array.from(document.querySelectorAll("h1, input, [role=link], button:not([aria-label^=Grafika])"), (element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      return [element.textContent || element.ariaLabel, x, y, width, height];
    }),
  );

const WINDOWS = [
  { width: 320, height: 568 },
  { width: 412, height: 915 },
  { width: 768, height: 1024 },
  { width: 1366, height: 650 },
  { width: 1440, height: 900 },
];

const expectSteadyStart = async (page: Page, text: string) => {
  for (const size of WINDOWS) {
    await page.setViewportSize(size);
    const release = await holdScripts(page);
    await page.reload({ waitUntil: "commit" });
    await expect(page.getByText(text)).toBeVisible();
    await page.evaluate(() => document.fonts.ready);
    const places = await findPlaces(page);
    release();
    await expect(page.locator("#drawn")).toHaveCount(0);
    expect(await findPlaces(page)).toEqual(places);
    await page.unroute("**/*.js");
  }
};

test("a new visitor reads the start page before the app is there, and nothing moves when it comes", async ({ web }) => {
  await expectSteadyStart(web, "Wejdź jako gość");
  const release = await holdScripts(web);
  await web.reload({ waitUntil: "commit" });
  await web.getByRole("button", { name: "Zaloguj" }).click();
  release();
  await expect(web.getByRole("button", { name: "Przejdź dalej" })).toBeVisible();
});

test("a known visitor types and presses before the app is there, and is signed in", async ({ web }) => {
  await enterHome(web);
  await web.getByRole("button", { name: "Wyloguj się" }).click();
  await expect(web.getByRole("textbox", { name: "Adres e-mail" })).toBeVisible();
  await expectSteadyStart(web, "Nie pamiętam hasła");

  const release = await holdScripts(web);
  await web.reload({ waitUntil: "commit" });
  const { email, password } = demoAccounts.full;
  await web.getByRole("textbox", { name: "Adres e-mail" }).fill(email);
  await web.getByRole("textbox", { name: "Wprowadź hasło" }).pressSequentially(password.slice(0, 3));
  release();
  await expect(web.locator("#drawn")).toHaveCount(0);
  await web.keyboard.type(password.slice(3));
  await web.keyboard.press("Enter");
  await expect(findHome(web)).toBeVisible();
});
