import { globSync } from "node:fs";
import { basename } from "node:path";
import type { Page } from "@playwright/test";
import { demoAccounts } from "../backend/data/demoAccounts.ts";
import { enterHome } from "./enterHome";
import { findBarriers } from "./findBarriers";
import { findCutWords } from "./findCutWords";
import { findLostFocus } from "./findLostFocus";
import { expect, test } from "./journey";
import { getRoutes, openRoute } from "./routes";
import { type NeedsParams, paramsWithGaps, screenParams } from "./screenParams";
import { addSystemBars, findCoveredButtons } from "./systemBars";

const TEXT_GROUPS = globSync("app/core/texts/pl/*.ts").map((file) => basename(file, ".ts"));
const TEXT_KEY = new RegExp(`\\b(${TEXT_GROUPS.join("|")})\\.[A-Za-z]\\w+`, "g");

const findFaults = async (page: Page, screen: string) => {
  const text = await page.locator("body").innerText();
  return [
    ...(text.match(TEXT_KEY) ?? []).map((key) => `text key: ${key}`),
    ...(await findCutWords(page)).map((word) => `cut: ${word}`),
    ...(await findCoveredButtons(page)),
    ...(await findBarriers(page)),
    ...(await findLostFocus(page, screen)),
  ];
};

const startAnew = async (page: Page, address: string) => {
  await page.goto(address);
  await expect.poll(() => getRoutes(page, [])).toBeDefined();
};

const FADE = 1000;

/** Opens the screens one by one, those of inner stacks too, and tells what is wrong with each. */
const visitScreens = async (page: Page, isMine = (_: number) => true, params = screenParams) => {
  const { origin } = new URL(page.url());
  const faults: Record<string, string[]> = {};
  const seen = new Set<string>();

  const check = async (name: string) => {
    const loading = page.getByTestId("loading").locator("visible=true");
    const othersPage = page.locator("body > dialog");
    await expect.poll(async () => (await othersPage.count()) > 0 || (await loading.count()) === 0).toBe(true);
    if (await othersPage.count()) return startAnew(page, origin);
    const isAlive = await getRoutes(page, []);
    const find = async () => (isAlive ? findFaults(page, name) : [`crash: ${await page.locator("body").innerText()}`]);
    // What is still fading in stands out less than it will.
    const found = (await find()).length ? await page.waitForTimeout(FADE).then(find) : [];
    if (found.length) faults[name] = found;
    if (!isAlive) await startAnew(page, origin);
  };
  const visit = async (path: string[]) => {
    const name = path[path.length - 1];
    if (seen.has(name)) return;
    seen.add(name);
    try {
      await openRoute(page, path, params[name as NeedsParams]);
      const inner = await getRoutes(page, path);
      for (const route of inner ?? []) await visit([...path, route]);
      if (!inner) await check(name);
    } catch (error) {
      // On the web some screens give way to another page. One that still comes would take the place of the next.
      await expect.poll(() => page.url(), `${name}: ${error}`).not.toContain(origin);
      await startAnew(page, origin);
    }
  };
  const routes = (await getRoutes(page, [])) ?? [];
  for (const route of routes.filter((_, index) => isMine(index))) await visit([route]);
  return faults;
};

/** Sizes are read when the app starts. */
const startInNarrowWindow = async (page: Page, barsHeight = 0) => {
  await page.setViewportSize({ width: 320, height: 640 + barsHeight });
  await startAnew(page, page.url());
};
const startInLargeLetters = async (page: Page) => {
  await page.evaluate(() => localStorage.setItem("device.settings", JSON.stringify({ textScale: 2 })));
  await page.setViewportSize({ width: 375, height: 667 });
  await startAnew(page, page.url());
};
const startOnNarrowPhone = async (page: Page) => startInNarrowWindow(page, await addSystemBars(page));

test.use({ contextOptions: { reducedMotion: "reduce" }, isJourney: false });

test("the phone app's screens before the sign-in are sound in a narrow window", async ({ phone }) => {
  await startOnNarrowPhone(phone);
  expect(await visitScreens(phone)).toEqual({});
});

test("the web version's screens before the sign-in are sound in a narrow window", async ({ web }) => {
  await startInNarrowWindow(web);
  expect(await visitScreens(web)).toEqual({});
});

for (const [half, rest] of [
  ["one half", 0],
  ["the other half", 1],
] as const) {
  const isMine = (index: number) => index % 2 === rest;

  test(`${half} of the phone app's screens is sound in a narrow window`, async ({ phone }) => {
    await enterHome(phone);
    await startOnNarrowPhone(phone);
    expect(await visitScreens(phone, isMine)).toEqual({});
  });

  test(`${half} of the phone app's screens is sound in the largest letters`, async ({ phone }) => {
    await enterHome(phone);
    await startInLargeLetters(phone);
    expect(await visitScreens(phone, isMine)).toEqual({});
  });

  test(`${half} of the phone app's screens is sound for a patient whose records have gaps`, async ({ phone }) => {
    await enterHome(phone, demoAccounts.withGaps);
    expect(await visitScreens(phone, isMine, paramsWithGaps)).toEqual({});
  });

  test(`${half} of the web version's screens is sound in a narrow window`, async ({ web }) => {
    await enterHome(web);
    await startInNarrowWindow(web);
    expect(await visitScreens(web, isMine)).toEqual({});
  });
}
