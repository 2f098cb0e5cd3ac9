import type { Browser } from "playwright-core";
import { watchLongTasks } from "./watchLongTasks.ts";

/** Opens a list of 5,000 rows and searches in it. Answers how long each task over 50 ms took. */
export const measurePicker = async (browser: Browser, address: string): Promise<number[]> => {
  const page = await browser.newPage({ viewport: { width: 375, height: 800 } });
  await page.goto(`${address}/picker`, { waitUntil: "networkidle" });
  const readLongTasks = await watchLongTasks(page);
  await page.getByTestId("place").click();
  await page.getByText("Ulica Źródlana 1", { exact: true }).waitFor();
  await page.getByLabel("Wyszukaj ulicę").last().click();
  await page.keyboard.type("zrodlana 4900", { delay: 50 });
  await page.getByText("Ulica Źródlana 4900", { exact: true }).click();
  await page.waitForTimeout(500);
  const tasks = await readLongTasks();
  await page.close();
  return tasks;
};
