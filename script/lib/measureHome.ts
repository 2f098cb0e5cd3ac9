import type { Browser } from "playwright-core";
import { openHome } from "./openHome.ts";
import { watchLongTasks } from "./watchLongTasks.ts";

const FAMILY = ["Wszyscy", "Zofia Kowalska", "Jan Kowalski", "Anna Kowalska", "Wszyscy"];

/** Scrolls the home screen down and back, and chooses each account. Answers how long each task over 50 ms took. */
export const measureHome = async (browser: Browser, address: string) => {
  const page = await openHome(browser, address);
  await page.getByText("Dowiedz się więcej").first().waitFor();
  await page.waitForTimeout(1500);

  const readScrolling = await watchLongTasks(page);
  await page.mouse.move(180, 400);
  for (const distance of [200, -200]) {
    for (let step = 0; step < 15; step += 1) {
      await page.mouse.wheel(0, distance);
      await page.waitForTimeout(30);
    }
  }
  await page.waitForTimeout(500);
  const scrolling = await readScrolling();

  const readSwitching = await watchLongTasks(page);
  for (const [index, account] of FAMILY.slice(1).entries()) {
    await page.getByRole("button", { name: `Wybierz konto: ${FAMILY[index]}` }).click();
    await page.getByRole("dialog").getByText(account, { exact: true }).last().click();
    await page.waitForTimeout(800);
  }
  const switching = await readSwitching();
  await page.close();
  return { scrolling, switching };
};
