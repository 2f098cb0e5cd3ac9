import { globSync, readFileSync } from "node:fs";
import { test as base, expect } from "@playwright/test";
import { buildFolder } from "../script/lib/builds.ts";
import { servePages } from "../script/lib/servePages.ts";
import { findBarriers } from "./findBarriers";

const test = base.extend<{ openKit: (pageName: string) => Promise<void> }, { kit: string }>({
  kit: [
    async ({ browser: _ }, use) => {
      const server = await servePages(buildFolder("kit"), {});
      await use(server.address);
      server.close();
    },
    { scope: "worker" },
  ],
  openKit: async ({ page, kit }, use) => {
    await use(async (pageName) => {
      await page.goto(`${kit}/?page=${pageName}`);
      await expect(page.getByRole("heading", { level: 2 }).first()).toBeVisible();
    });
  },
});

for (const name of ["Basics", "Content", "Inputs", "Lists", "Overlays", "Visits"]) {
  test(`the components of the page ${name} keep nobody out`, async ({ page, openKit }) => {
    // Only what is in view is checked.
    await page.setViewportSize({ width: 800, height: 14_000 });
    await openKit(name);
    expect(await findBarriers(page)).toEqual([]);
  });
}

test("dialogs have a name, hold the focus and give it back", async ({ page, openKit }) => {
  await openKit("Overlays");
  const cases = [
    { opener: "Alert z listą", dialog: "Jak przygotować się do badania krwi?" },
    { opener: "Wybór konta", dialog: "Wybierz konto:" },
    { opener: "Arkusz", dialog: "Arkusz" },
  ];
  for (const { opener, dialog: name } of cases) {
    const button = page.getByRole("button", { name: opener, exact: true });
    await button.focus();
    await page.keyboard.press("Enter");
    const dialog = page.getByRole("dialog", { name });
    // Had a part of it the focus, all that the part holds would be read out.
    await expect(dialog).toBeFocused();
    expect(await findBarriers(page)).toEqual([]);
    for (let step = 0; step < 12; step += 1) {
      await page.keyboard.press("Tab");
      await expect(dialog.locator(":focus")).toHaveCount(1);
    }
    await page.keyboard.press("Escape");
    await expect(dialog).toHaveCount(0);
    await expect(button).toBeFocused();
    await page.keyboard.press("Tab");
    await page.keyboard.press("Shift+Tab");
    await expect(button).toBeFocused();
  }
});

test("a dialog that is longer than the window is read and closed with keys", async ({ page, openKit }) => {
  await page.setViewportSize({ width: 320, height: 200 });
  await openKit("Overlays");
  await page.getByRole("button", { name: "Alert", exact: true }).press("Enter");
  const dialog = page.getByRole("dialog");
  await expect(dialog).toBeFocused();
  const top = await dialog.getByRole("heading").boundingBox();
  await page.keyboard.press("PageDown");
  await expect.poll(() => dialog.getByRole("heading").boundingBox()).not.toEqual(top);
  await page.keyboard.press("Enter");
  await expect(dialog).toHaveCount(0);
});

test("a dialog that fades away leaves the focus to whoever has gone on", async ({ page, openKit }) => {
  await openKit("Overlays");
  await page.getByRole("button", { name: "Alert z listą" }).click();
  await page.getByRole("button", { name: "Rozumiem" }).click();
  await expect(page.getByRole("dialog")).toHaveCount(0);
  const next = page.getByRole("button", { name: "Arkusz", exact: true });
  await next.focus();
  await page.waitForTimeout(600);
  await expect(next).toBeFocused();
});

test("the loading overlay stops a second press at once and goes with the work", async ({ page, openKit }) => {
  await openKit("Overlays");
  const alertButton = page.getByRole("button", { name: "Alert", exact: true });
  const { x, y } = (await alertButton.boundingBox()) ?? { x: 0, y: 0 };
  await page.getByRole("button", { name: "Ładowanie aplikacji" }).click();
  await page.mouse.click(x + 20, y + 20);
  await expect(page.getByTestId("loading").last().locator("> *")).toHaveCSS("opacity", "1");
  await expect(page.getByRole("dialog")).toHaveCount(0);
  await alertButton.click();
  await expect(page.getByRole("dialog")).toBeVisible();
});

test("a double click that closes a dialog presses nothing under it", async ({ page, openKit }) => {
  await page.setViewportSize({ width: 375, height: 800 });
  await openKit("Overlays");
  await page.getByRole("button", { name: "Alert z listą" }).click();
  await page.getByRole("button", { name: "Rozumiem" }).dblclick({ delay: 50 });
  await expect(page.getByRole("dialog")).toHaveCount(0);
});

test("a choice in a drop-down shows on its button", async ({ page, openKit }) => {
  await openKit("Overlays");
  await page.getByRole("button", { name: "Anna Kowalska" }).click();
  await page.getByRole("dialog").getByRole("radio", { name: "Zofia Kowalska" }).click();
  await expect(page.getByRole("button", { name: "Zofia Kowalska" })).toBeVisible();
});

test("arrows lead through a drop-down, but with Alt, Ctrl or Cmd they are the browser's", async ({ page, openKit }) => {
  await openKit("Overlays");
  await page.getByRole("button", { name: "Anna Kowalska" }).press("Enter");
  const dialog = page.getByRole("dialog");
  const steps = [
    ["Alt+ArrowRight", dialog],
    ["ArrowDown", dialog.getByRole("radio", { name: "Anna Kowalska" })],
    ["ArrowDown", dialog.getByRole("radio", { name: "Zofia Kowalska" })],
    ["Alt+ArrowLeft", dialog.getByRole("radio", { name: "Zofia Kowalska" })],
    ["Control+ArrowUp", dialog.getByRole("radio", { name: "Zofia Kowalska" })],
    ["Meta+ArrowLeft", dialog.getByRole("radio", { name: "Zofia Kowalska" })],
    ["ArrowLeft", dialog.getByRole("radio", { name: "Anna Kowalska" })],
  ] as const;
  for (const [keys, focused] of steps) {
    await page.keyboard.press(keys);
    await expect(focused).toBeFocused();
  }
});

test("a menu shows that it goes on, up to its end", async ({ page, openKit }) => {
  await openKit("Overlays");
  await page.getByRole("button", { name: "Rok 2027" }).first().click();
  const sign = page.getByTestId("moreBelow");
  await expect(sign).toBeVisible();
  await page.getByRole("radio", { name: "Rok 2020" }).scrollIntoViewIfNeeded();
  await expect(sign).toHaveCount(0);
});

test("pictures open in a dialog with a name", async ({ page, openKit }) => {
  await openKit("Content");
  await page.getByRole("button", { name: "Galeria" }).click();
  await expect(page.getByRole("dialog", { name: "Zdjęcia" })).toBeVisible();
});

test("a place on the map shows that it has the focus", async ({ page, openKit }) => {
  await openKit("Content");
  const marker = page.locator(".leaflet-container").getByRole("button", { name: "ZEL Mokotów" });
  const frame = marker.locator("> div > div");
  await expect(frame).toHaveCSS("outline-style", "none");
  await page.locator(".leaflet-container").focus();
  await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  await expect(marker).toBeFocused();
  await expect(frame).toHaveCSS("outline-style", "auto");
});

test("the developers' page is no part of a release", () => {
  const scripts = ["web", "preview"].flatMap((build) => globSync(`dist/${build}/_expo/**/*.js`));
  expect(scripts.length).toBeGreaterThan(0);
  expect(scripts.filter((file) => readFileSync(file, "utf8").includes("Lista 5000 miejscowości"))).toEqual([]);
});
