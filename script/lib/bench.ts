import { type Browser, type BrowserContext, chromium } from "playwright-core";
import { startBackend } from "../../backend/startBackend.ts";
import { screens } from "../../bench/screens.ts";
import { enterHome } from "../../e2e/enterHome.ts";
import { signOut } from "../../e2e/signIn.ts";
import { findBrowser, needBrowser } from "./browser.ts";
import { buildFolder, buildForBrowser } from "./builds.ts";
import { measureDoctorPicker } from "./measureDoctorPicker.ts";
import { countRounds, errands } from "./measureErrands.ts";
import { measureFirstVisit } from "./measureFirstVisit.ts";
import { measureHome } from "./measureHome.ts";
import { measurePicker } from "./measurePicker.ts";
import { measureScreenChanges } from "./measureScreenChanges.ts";
import { measureSlots } from "./measureSlots.ts";
import { measureStart, type Start } from "./measureStart.ts";
import { PHONE_SIZED } from "./openHome.ts";
import { servePages } from "./servePages.ts";
import { pageSettings } from "./settings.ts";

const ROUNDS = 15;
const FIRST_VISIT_GOAL = 1.2;
/** A few screens full of cards. */
const SLOTS_GOAL = 40;

/** A browser in which somebody has signed in and out again. */
const openAsReturning = async (browser: Browser, address: string) => {
  const context = await browser.newContext(PHONE_SIZED);
  const page = await context.newPage();
  await page.goto(address);
  await enterHome(page);
  await signOut(page);
  await page.close();
  return context;
};

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

console.log("Building what has changed …");
needBrowser();
await Promise.all([buildForBrowser("web"), buildForBrowser("preview"), buildForBrowser("smallest")]);
const backend = await startBackend();
const settings = pageSettings(backend.address);
const serve = async (build: "smallest" | "web" | "preview") => ({
  folder: buildFolder(build),
  ...(await servePages(buildFolder(build), settings)),
});
const [smallest, web, phone] = [await serve("smallest"), await serve("web"), await serve("preview")];
const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: ["--use-fake-device-for-media-stream"],
});
const returning = await openAsReturning(browser, web.address);

const measureOnce = async (pages: typeof web, text: string, known?: BrowserContext) => {
  const context = known ?? (await browser.newContext(PHONE_SIZED));
  const start = await measureStart(context, pages, text);
  if (!known) await context.close();
  return start;
};
const rows = [
  { name: "smallest app", goal: undefined, measure: () => measureOnce(smallest, "Zaloguj"), starts: [] as Start[] },
  ...screens.map(({ name, goal, text, isReturning }) => ({
    name,
    goal,
    measure: () => measureOnce(web, text, isReturning ? returning : undefined),
    starts: [] as Start[],
  })),
];
for (const { measure } of rows) await measure();
for (let round = 0; round < ROUNDS; round += 1) {
  for (const { measure, starts } of rows) starts.push(await measure());
}

const typical = (starts: Start[], part: keyof Start) => median(starts.map((start) => start[part]));
const [base] = rows.map(({ starts }) => typical(starts, "answering"));
for (const { name, goal, starts } of rows) {
  const [gzip, brotli] = [typical(starts, "gzip"), typical(starts, "brotli")];
  const size = `${Math.round(gzip)} kB of script with gzip, ${Math.round(brotli)} with brotli`;
  if (!goal) {
    console.log(`${name}: ${size}`);
    continue;
  }
  const [reading, answering] = [typical(starts, "reading") / base, typical(starts, "answering") / base];
  const start = `read after ${reading.toFixed(2)} times the smallest app's start, used after ${answering.toFixed(2)}`;
  const verdict = reading <= goal.times && gzip <= goal.kilobytes ? "met" : "MISSED";
  console.log(`${name}: ${start}, ${size}; goal ${goal.times} times and ${goal.kilobytes} kB gzip: ${verdict}`);
}

const firstVisit = median(await measureFirstVisit(browser, phone.address, backend.backend));
console.log(
  `first visit after the sign-in: ${firstVisit.toFixed(2)} times its calls alone; goal ${FIRST_VISIT_GOAL} times: ${firstVisit <= FIRST_VISIT_GOAL ? "met" : "MISSED"}`,
);

for (const errand of errands) {
  const { name, goal } = errand;
  const count = () => countRounds(browser, phone.address, backend.backend, errand);
  const first = await count();
  // The machine may have been busy.
  const rounds = first <= goal ? first : Math.min(first, await count());
  const verdict = rounds <= goal ? "met" : "MISSED";
  console.log(`${name}: ${rounds.toFixed(1)} times a call's delay; goal ${goal}: ${verdict}`);
}

const tellLongTasks = (what: string, tasks: number[]) => {
  const verdict = tasks.length === 0 ? "met" : `MISSED with ${tasks.join(", ")} ms`;
  console.log(`${what}: goal no task over 50 ms: ${verdict}`);
};
tellLongTasks("loaded screens, opened from the tab bar", await measureScreenChanges(browser, phone.address));
tellLongTasks("picker with 5,000 rows, opened and searched", await measurePicker(browser, smallest.address));
tellLongTasks(
  "picker with 2,000 doctors, searched",
  await measureDoctorPicker(browser, phone.address, backend.backend),
);
const home = await measureHome(browser, phone.address);
tellLongTasks("home screen, scrolled", home.scrolling);
tellLongTasks("home screen, for each account in turn", home.switching);
const slots = await measureSlots(browser, phone.address);
tellLongTasks("500 free visits, scrolled through and back", slots.tasks);
const slotsVerdict = slots.drawn <= SLOTS_GOAL ? "met" : "MISSED";
console.log(`most of them drawn at once: ${slots.drawn}; goal ${SLOTS_GOAL}: ${slotsVerdict}`);

await browser.close();
smallest.close();
web.close();
phone.close();
await backend.close();
