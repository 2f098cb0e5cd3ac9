import type { Browser } from "playwright-core";
import { enterHome } from "../../e2e/enterHome.ts";
import { watchLongTasks } from "./watchLongTasks.ts";

const TABS = ["Historia", "Wyniki", "Umów", "Skierowania", "Recepty"];

/** Opens every screen of the tab bar once, so that it is loaded, and then again under observation. */
export const measureScreenChanges = async (browser: Browser, address: string): Promise<number[]> => {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  await page.goto(address);
  await enterHome(page);
  const walk = async () => {
    for (const name of TABS) {
      const tab = page.getByRole("tab", { name });
      await tab.click();
      // More than once where a question opens above the screen.
      do {
        await page.waitForTimeout(300);
        await page.keyboard.press("Escape");
      } while (!(await tab.isVisible()));
    }
  };
  await walk();
  const readLongTasks = await watchLongTasks(page);
  await walk();
  await page.waitForTimeout(500);
  const tasks = await readLongTasks();
  await page.close();
  return tasks;
};
