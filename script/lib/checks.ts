import { mkdtempSync, readFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { run } from "./run.ts";

/** Test runners end with an error when a test fails; then their report says more than the error. */
const readReport = async (file: string, command: Promise<string>) => {
  const problem = await command.then(
    () => undefined,
    (reason: Error) => reason,
  );
  if (problem) console.log(problem.message);
  try {
    return JSON.parse(readFileSync(file, "utf8"));
  } catch {
    throw problem ?? new Error("The test runner left no report");
  }
};

const reportFile = () => join(mkdtempSync(join(tmpdir(), "zel-")), "report.json");

export const checkTypes = () => run("tsc", ["--noEmit"]);

export const checkStyle = () => run("biome", ["check", "--error-on-warnings", "."]);

/** Finds files, exports and packages that nothing uses. What starts by itself stands in `knip.json`. */
export const checkUses = () => run("knip", ["--no-progress"]);

export const runUnitTests = async (...options: string[]) => {
  const file = reportFile();
  const report = await readReport(file, run("jest", ["--json", `--outputFile=${file}`, "--silent", ...options]));
  const { numPassedTests, numFailedTests, numRuntimeErrorTestSuites } = report;
  return { passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites };
};

/** Opens every screen of the phone's own bundle, with no phone but what the bundle needs of one. */
export const openPhoneScreens = (platform: "android" | "ios") => run("node", ["e2e/shell/openScreens.ts", platform]);

export const runJourneys = async () => {
  const file = reportFile();
  const env = { PLAYWRIGHT_JSON_OUTPUT_NAME: file };
  const { stats, errors } = await readReport(file, run("playwright", ["test", "--reporter=line,json"], env));
  return { passed: stats.expected + stats.flaky, failed: stats.unexpected + errors.length };
};
