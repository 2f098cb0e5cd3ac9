import type { Browser } from "playwright-core";
import { openHome } from "./openHome.ts";
import { watchLongTasks } from "./watchLongTasks.ts";

const SLOTS = 500;
const SLOTS_A_PAGE = 20;

/** Scrolls through 500 free visits. Answers how long each task took that held the page up for over 50 ms. */
export const measureSlots = async (browser: Browser, address: string): Promise<number[]> => {
  const page = await openHome(browser, address);
  await page.getByRole("tab", { name: "Umów" }).click();
  await page.getByRole("dialog").getByText("Anna Kowalska").click();
  await page.getByRole("radio", { name: "Konsultacja internisty" }).first().click();
  await page.getByRole("radio", { name: "Płacę sam" }).click();
  await page.getByRole("button", { name: /^Pokaż \d/ }).click();
  await page
    .getByRole("button", { name: /^Umów: / })
    .first()
    .waitFor();

  let listed = SLOTS_A_PAGE;
  page.on("response", (answer) => {
    if (answer.url().endsWith("/GetScheduler") && answer.request().method() === "POST") listed += SLOTS_A_PAGE;
  });
  await page.mouse.move(180, 500);
  await page.waitForTimeout(500);
  const readLongTasks = await watchLongTasks(page);
  while (listed < SLOTS) {
    await page.mouse.wheel(0, 600);
    await page.waitForTimeout(30);
  }
  const tasks = await readLongTasks();
  await page.close();
  return tasks;
};
