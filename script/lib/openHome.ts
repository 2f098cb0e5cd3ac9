import type { Browser } from "playwright-core";
import { enterHome } from "../../e2e/enterHome.ts";

export const PHONE_SIZED = { viewport: { width: 375, height: 812 } };

/** A first start in a browser of a phone's size, up to the home screen. */
export const openHome = async (browser: Browser, address: string) => {
  const page = await browser.newPage(PHONE_SIZED);
  await page.goto(address);
  await enterHome(page);
  return page;
};
