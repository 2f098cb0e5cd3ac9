import { needBrowser } from "./browser.ts";
import { buildForBrowser, bundleForPhone } from "./builds.ts";
import { checkStyle, checkTypes, checkUses, openPhoneScreens, runJourneys, runUnitTests } from "./checks.ts";
import { finish, step } from "./step.ts";

console.log("Checking everything (a few minutes) …");

const checkPhone = async (platform: "android" | "ios") => {
  await bundleForPhone(platform);
  await openPhoneScreens(platform);
};

const unitTests = step("unit tests", runUnitTests);
const pages = Promise.all([
  step("web build", () => buildForBrowser("web")),
  step("phone preview build", () => buildForBrowser("preview")),
  step("components page build", () => buildForBrowser("kit")),
]);
await Promise.all([
  step("types", checkTypes),
  step("style", checkStyle),
  step("nothing unused", checkUses),
  unitTests.then(() =>
    Promise.all([step("Android app", () => checkPhone("android")), step("iOS app", () => checkPhone("ios"))]),
  ),
  pages.then(() =>
    step("browser journeys", async () => {
      needBrowser();
      return runJourneys();
    }),
  ),
]);
finish();
