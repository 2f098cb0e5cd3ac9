import type { Browser } from "playwright-core";
import { openHome } from "./openHome.ts";
import { watchLongTasks } from "./watchLongTasks.ts";

const TABS = ["Historia", "Wyniki", "Umów", "Skierowania", "Recepty"];

/** Opens every screen of the tab bar once, so that it is loaded, and then again under observation. */
export const measureScreenChanges = async (browser: Browser, address: string): Promise<number[]> => {
  const page = await openHome(browser, address);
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
