import { defineConfig } from "@playwright/test";
import { findBrowser } from "./script/lib/browser.ts";

export default defineConfig({
  testDir: "e2e",
  outputDir: "dist/journeys",
  fullyParallel: true,
  workers: 4,
  forbidOnly: Boolean(process.env.CI),
  use: {
    locale: "pl-PL",
    launchOptions: { executablePath: findBrowser() },
    screenshot: "only-on-failure",
    trace: "retain-on-failure",
  },
});
