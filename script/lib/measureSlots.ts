import type { Browser } from "playwright-core";
import { openHome } from "./openHome.ts";
import { watchLongTasks } from "./watchLongTasks.ts";

const SLOTS = 500;
const SLOTS_A_PAGE = 20;

/**
 * Scrolls through 500 free visits and back, past many days. Answers how long each task took that held the page up for over
 * 50 ms, and how many visits were drawn at once.
 */
export const measureSlots = async (browser: Browser, address: string) => {
  const page = await openHome(browser, address);
  await page.getByRole("tab", { name: "Umów" }).click();
  await page.getByRole("dialog").getByText("Anna Kowalska").click();
  await page.getByRole("radio", { name: "Konsultacja ginekologa" }).first().click();
  await page.getByRole("radio", { name: "Płacę sam" }).click();
  await page.getByRole("button", { name: /^Pokaż \d/ }).click();
  const slots = page.getByRole("button", { name: /^Umów: / });
  await slots.first().waitFor();

  let listed = SLOTS_A_PAGE;
  page.on("response", (answer) => {
    if (answer.url().endsWith("/GetScheduler") && answer.request().method() === "POST") listed += SLOTS_A_PAGE;
  });
  await page.mouse.move(180, 500);
  await page.waitForTimeout(500);
  const readLongTasks = await watchLongTasks(page);
  let drawn = 0;
  const scroll = async (distance: number) => {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(30);
    drawn = Math.max(drawn, await slots.count());
  };
  let steps = 0;
  for (; listed < SLOTS; steps += 1) await scroll(600);
  for (; steps > 0; steps -= 1) await scroll(-600);
  const tasks = await readLongTasks();
  await page.close();
  return { tasks, drawn };
};
