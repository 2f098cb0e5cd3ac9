import { availableParallelism } from "node:os";
import { defineConfig } from "@playwright/test";
import { findBrowser } from "./script/lib/browser.ts";

/** The limits catch what hangs; a busy machine may take its time. `--trace on` records a journey that needs a closer look. */
export default defineConfig({
  testDir: "e2e",
  outputDir: "dist/journeys",
  fullyParallel: true,
  // They wait more than they work.
  workers: availableParallelism(),
  timeout: 300_000,
  expect: { timeout: 45_000 },
  forbidOnly: Boolean(process.env.CI),
  use: {
    locale: "pl-PL",
    launchOptions: {
      executablePath: findBrowser(),
      args: [
        "--use-fake-device-for-media-stream",
        // Chromium loses presses on a page that has just appeared in a frame with a process of its own.
        "--disable-site-isolation-trials",
      ],
      // Bare containers have no locale, and there it saves no file under a Polish name.
      env: { ...process.env, LC_ALL: "C.UTF-8" },
    },
    actionTimeout: 45_000,
    screenshot: "only-on-failure",
  },
});
