import { chromium, type Page } from "playwright-core";
import { enterHome } from "../../e2e/enterHome.ts";
import { findBrowser } from "./browser.ts";
import { buildForBrowser } from "./builds.ts";
import { startServers } from "./startServers.ts";

/** Takes the README's picture anew: `npm run picture`. */
await Promise.all([buildForBrowser("preview"), buildForBrowser("web")]);
const servers = await startServers();
const browser = await chromium.launch({ executablePath: findBrowser() });

const open = async (address: string, width: number, height: number) => {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: 2, locale: "pl-PL" });
  await page.goto(address);
  return page;
};
const take = async (page: Page) => {
  await page.waitForTimeout(1500);
  return `data:image/png;base64,${(await page.screenshot()).toString("base64")}`;
};

const phone = await open(servers.phone, 390, 780);
const start = await take(phone);
await enterHome(phone);
const home = await take(phone);
const web = await open(servers.web, 1200, 780);
await enterHome(web);

const sheet = await browser.newPage({ viewport: { width: 1200, height: 470 } });
await sheet.setContent(`
  <style>
    body { margin: 0; height: 470px; display: flex; gap: 28px; align-items: center; justify-content: center; background: #f3e5e6 }
    img { height: 410px; border-radius: 14px; box-shadow: 0 6px 24px #0003 }
  </style>
  <img src="${start}"><img src="${home}"><img src="${await take(web)}">`);
await sheet.screenshot({ path: "docs/app.png" });

await browser.close();
await servers.close();
