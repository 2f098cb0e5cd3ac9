import { checkStyle, checkTypes, runUnitTests } from "./checks.ts";
import { finish, step } from "./step.ts";

await Promise.all([
  step("types", checkTypes),
  step("style", checkStyle),
  step("unit tests of what has changed", () => runUnitTests("--onlyChanged", "--passWithNoTests")),
]);
finish();
