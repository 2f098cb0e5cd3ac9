import { type Browser, chromium } from "playwright-core";
import { startBackend } from "../../backend/startBackend.ts";
import { screens } from "../../bench/screens.ts";
import { findBrowser, needBrowser } from "./browser.ts";
import { buildFolder, buildForBrowser } from "./builds.ts";
import { measurePicker } from "./measurePicker.ts";
import { measureScreenChanges } from "./measureScreenChanges.ts";
import { servePages } from "./servePages.ts";
import { pageSettings } from "./settings.ts";

const ROUNDS = 15;
/** Milliseconds after which a screen counts as broken. */
const PATIENCE = 30_000;

type Measure = { milliseconds: number; kilobytes: number };

/** Opens an address as a new visitor and waits until the text is drawn. */
const measure = async (browser: Browser, address: string, text: string): Promise<Measure> => {
  const context = await browser.newContext({ viewport: { width: 1280, height: 800 } });
  const page = await context.newPage();
  await page.goto(address, { waitUntil: "commit" });
  const patience = setTimeout(() => context.close(), PATIENCE);
  const result = await page.evaluate(async (wanted) => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    while (!document.getElementById("root")?.textContent.includes(wanted)) await nextFrame();
    await nextFrame();
    const milliseconds = performance.now();
    const files = performance.getEntriesByType("resource") as PerformanceResourceTiming[];
    const scripts = files.filter(
      ({ name, responseEnd }) => name.endsWith(".js") && responseEnd && responseEnd <= milliseconds,
    );
    const bytes = scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0);
    return { milliseconds, kilobytes: bytes / 1000 };
  }, text);
  clearTimeout(patience);
  await context.close();
  return result;
};

const median = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)] ?? Number.NaN;

console.log("Building what has changed …");
needBrowser();
await Promise.all([buildForBrowser("web"), buildForBrowser("preview"), buildForBrowser("smallest")]);
const backend = await startBackend();
const settings = pageSettings(backend.address);
const smallest = await servePages(buildFolder("smallest"), settings);
const web = await servePages(buildFolder("web"), settings);
const phone = await servePages(buildFolder("preview"), settings);
const browser = await chromium.launch({ executablePath: findBrowser() });

const rows = [
  { name: "smallest app", address: smallest.address, text: "Zaloguj", goal: undefined, results: [] as Measure[] },
  ...screens.map(({ path, ...screen }) => ({ ...screen, address: web.address + path, results: [] as Measure[] })),
];
for (const { address, text } of rows) await measure(browser, address, text);
for (let round = 0; round < ROUNDS; round += 1) {
  for (const row of rows) row.results.push(await measure(browser, row.address, row.text));
}

const medians = rows.map(({ results }) => ({
  milliseconds: median(results.map(({ milliseconds }) => milliseconds)),
  kilobytes: median(results.map(({ kilobytes }) => kilobytes)),
}));
const base = medians[0]?.milliseconds ?? Number.NaN;
for (const [index, { name, goal }] of rows.entries()) {
  const { milliseconds, kilobytes } = medians[index] as Measure;
  const times = milliseconds / base;
  const isMet = !goal || (times <= goal.times && kilobytes <= goal.kilobytes);
  const verdict = goal ? `, goal ${goal.times} times and ${goal.kilobytes} kB: ${isMet ? "met" : "MISSED"}` : "";
  console.log(`${name}: ${times.toFixed(2)} times the smallest app, ${Math.round(kilobytes)} kB of script${verdict}`);
}

const tellLongTasks = (what: string, tasks: number[]) => {
  const verdict = tasks.length === 0 ? "met" : `MISSED with ${tasks.join(", ")} ms`;
  console.log(`${what}: goal no task over 50 ms: ${verdict}`);
};
tellLongTasks("loaded screens, opened from the tab bar", await measureScreenChanges(browser, phone.address));
tellLongTasks("picker with 5,000 rows, opened and searched", await measurePicker(browser, smallest.address));

await browser.close();
smallest.close();
web.close();
phone.close();
await backend.close();
