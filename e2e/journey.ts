import { test as base, expect, type Page } from "@playwright/test";
import { startServers } from "../script/lib/startServers.ts";
import { findBarriers } from "./findBarriers";
import { watchTitles } from "./watchTitles";

type Servers = Awaited<ReturnType<typeof startServers>>;

type Journey = {
  /** Off for tests that open screens past the ways that patients have. */
  isJourney: boolean;
  /** The phone app on a simulated device. */
  phone: Page;
  /** The web version on a desktop screen. Nothing in it may break the policy that a release is served with. */
  web: Page;
  /** Calls the local backend's help for tests, such as `control("faults", { path: "/Users", status: 500 })`. */
  control: (call: string, body?: unknown) => Promise<void>;
};

/** Every worker has servers of its own, and every journey starts with their first data. */
export const test = base.extend<Journey, { servers: Servers }>({
  servers: [
    async ({ browser: _ }, use) => {
      const servers = await startServers();
      await use(servers);
      await servers.close();
    },
    { scope: "worker" },
  ],
  control: async ({ servers }, use) => {
    const control: Journey["control"] = async (call, body) => {
      const answer = await fetch(`${servers.backend}/control/${call}`, {
        method: "POST",
        body: JSON.stringify(body ?? {}),
      });
      if (!answer.ok) throw new Error(`/control/${call}: ${answer.status} ${await answer.text()}`);
    };
    await control("reset");
    await use(control);
  },
  isJourney: [true, { option: true }],
  phone: async ({ servers, control: _, page, isJourney }, use) => {
    const findRepeatedTitles = await watchTitles(page);
    await page.setViewportSize({ width: 390, height: 844 });
    await page.goto(servers.phone);
    await use(page);
    if (isJourney) expect(findRepeatedTitles()).toEqual([]);
  },
  web: async ({ servers, control: _, page, isJourney }, use) => {
    const refusals: string[] = [];
    page.on("console", (message) => {
      const text = message.text();
      // The login node's page comes with handlers of its own, which aren't to run.
      const isForeign = text.includes("inline event handler");
      if (text.includes("Content Security Policy") && !isForeign) refusals.push(text);
    });
    const findRepeatedTitles = await watchTitles(page);
    await page.setViewportSize({ width: 1280, height: 800 });
    await page.goto(servers.web);
    await use(page);
    expect(refusals).toEqual([]);
    if (isJourney) expect(findRepeatedTitles()).toEqual([]);
  },
});

/** What is still fading in stands out less than it will. */
export const expectNoBarriers = (page: Page) => expect.poll(() => findBarriers(page)).toEqual([]);

export { expect };
