import type { Page } from "playwright-core";

/** From now on, notes how long each task took that held the page up for over 50 ms. */
export const watchLongTasks = async (page: Page): Promise<() => Promise<number[]>> => {
  await page.evaluate(() => {
    const tasks: number[] = [];
    Object.assign(window, { tasks });
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) tasks.push(Math.round(duration));
    }).observe({ type: "longtask" });
  });
  return () => page.evaluate(() => (window as unknown as { tasks: number[] }).tasks);
};
