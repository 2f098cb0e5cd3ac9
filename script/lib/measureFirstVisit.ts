import type { Browser, Page, Request } from "playwright-core";
import type { Backend } from "../../backend/Backend.ts";
import { signIn, signOut } from "../../e2e/signIn.ts";
import { openHome } from "./openHome.ts";

const ROUNDS = 5;
/** Of every call, as over a mobile network. */
const LATENCY = 200;

/** What the card can't do without: each step needs the answer to the one before. */
const STEPS = [/\/auth\/login/, /\/Users\?/, /\/Bookings\?status=(Cart|Planned)/];

/** The others are the browser's own, which a page may not send to another server. */
const APP_HEADERS = ["accept", "authorization", "content-type"];

const toCall = async (request: Request) => ({
  url: request.url(),
  method: request.method(),
  headers: Object.fromEntries(
    Object.entries(await request.allHeaders()).filter(([name]) => APP_HEADERS.includes(name)),
  ),
  body: request.postData() ?? undefined,
});

/** From the next press on a key. */
const timeFirstCard = (page: Page) =>
  page.evaluate(async () => {
    await new Promise((resolve) => addEventListener("keydown", resolve, { capture: true, once: true }));
    const start = performance.now();
    while (!document.querySelector('[aria-label^="Anuluj wizytę: "]')) await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });

/** How long the page takes for these calls and nothing else. */
const timeCalls = async (page: Page, requests: Request[]) => {
  const calls = await Promise.all(requests.map(toCall));
  const steps = STEPS.map((step) => calls.filter(({ url }) => step.test(url)));
  return page.evaluate(async (groups) => {
    const start = performance.now();
    for (const group of groups) {
      await Promise.all(group.map(async ({ url, ...init }) => (await fetch(url, init)).text()));
    }
    return performance.now() - start;
  }, steps);
};

/** From the press on "sign in" to the first visit's card, as a multiple of the time that its calls take alone. */
export const measureFirstVisit = async (browser: Browser, address: string, backend: Backend): Promise<number[]> => {
  const page = await openHome(browser, address);
  backend.faults.add({ path: "/", delayMs: LATENCY });
  const ratios: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await signOut(page);
    await page.waitForTimeout(500);
    const requests: Request[] = [];
    const note = (request: Request) => request.method() !== "OPTIONS" && requests.push(request);
    page.on("request", note);
    const card = timeFirstCard(page);
    await signIn(page);
    const milliseconds = await card;
    page.off("request", note);
    await page.waitForTimeout(1000);
    ratios.push(milliseconds / (await timeCalls(page, requests)));
  }
  await page.close();
  backend.reset();
  return ratios;
};
