import { readFileSync } from "node:fs";
import { gzipSync } from "node:zlib";
import type { BrowserContext, Page } from "playwright-core";

/** Milliseconds after which a screen counts as broken. */
const PATIENCE = 30_000;

export type Start = {
  /** Milliseconds until something is painted, which is a screen that the build has drawn. */
  reading: number;
  /** Milliseconds until the app itself is there and answers. */
  answering: number;
  brotli: number;
  gzip: number;
};

const waitForText = (page: Page, text: string) =>
  page.evaluate(async (wanted) => {
    const nextFrame = () => new Promise(requestAnimationFrame);
    while (!document.getElementById("root")?.textContent.includes(wanted)) await nextFrame();
    await nextFrame();
    while (document.getElementById("drawn")) await nextFrame();
    const answering = performance.now();
    // The browser tells of it a little later.
    const findPaints = () => performance.getEntriesByName("first-contentful-paint");
    while (!findPaints().length) await nextFrame();
    const [{ startTime: reading }] = findPaints();
    const files = performance.getEntriesByType("resource") as PerformanceResourceTiming[];
    const scripts = files
      .filter(({ name, responseEnd }) => name.endsWith(".js") && responseEnd && responseEnd <= answering)
      .map(({ name, encodedBodySize }) => ({ path: new URL(name).pathname, bytes: encodedBodySize }));
    return { reading, answering, scripts };
  }, text);

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);
const gzipSizes = new Map<string, number>();

const gzipSize = (file: string) => {
  const size = gzipSizes.get(file) ?? gzipSync(readFileSync(file)).length;
  gzipSizes.set(file, size);
  return size;
};

/** Opens a build's first page with an empty cache and waits until the text is drawn. Sizes are in kilobytes. */
export const measureStart = async (
  context: BrowserContext,
  { address, folder }: { address: string; folder: string },
  text: string,
): Promise<Start> => {
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send("Network.setCacheDisabled", { cacheDisabled: true });
  await page.goto(address, { waitUntil: "commit" });
  const patience = setTimeout(() => page.close(), PATIENCE);
  const { reading, answering, scripts } = await waitForText(page, text);
  clearTimeout(patience);
  await page.close();
  return {
    reading,
    answering,
    brotli: sum(scripts.map(({ bytes }) => bytes)) / 1000,
    gzip: sum(scripts.map(({ path }) => gzipSize(folder + path))) / 1000,
  };
};
