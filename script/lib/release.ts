import { existsSync, readFileSync } from "node:fs";
import { buildRelease, RELEASE_FOLDER } from "./builds.ts";
import { contentPolicy } from "./contentPolicy.ts";
import { needSettings } from "./needSettings.ts";
import { run } from "./run.ts";

const buildWeb = async () => {
  needSettings();
  console.log("Building the web version for patients (a few minutes) …");
  await buildRelease();
  console.log(`files: ${RELEASE_FOLDER}`);
  console.log(`Content-Security-Policy: ${contentPolicy(readFileSync(`${RELEASE_FOLDER}/index.html`, "utf8"))}`);
};

/** Expo would fill what is missing from the development's settings, and the app's links would lead there. */
const makeProject = async (platform: "android" | "ios") => {
  const system = platform.toUpperCase();
  needSettings([`GOOGLE_API_KEY_${system}`, `GOOGLE_SERVICES_FILE_${system}`]);
  console.log("Making the native project (a few minutes) …");
  await run("expo", ["prebuild", "--clean", "--platform", platform]);
  console.log(`project: ${platform}`);
};

const targets: Record<string, () => Promise<void>> = {
  web: buildWeb,
  android: () => makeProject("android"),
  ios: () => makeProject("ios"),
};

// Xcode sees no variables of a shell, and reads the same file when it bundles.
if (existsSync(".env.production")) process.loadEnvFile(".env.production");
try {
  const build = targets[process.argv[2] ?? "web"];
  if (!build) throw new Error(`script/release ${Object.keys(targets).join(" | ")}`);
  await build();
} catch (problem) {
  console.error((problem as Error).message);
  process.exit(1);
}
