import { checkStyle, checkTypes, checkUses, runUnitTests } from "./checks.ts";
import { run } from "./run.ts";
import { finish, step } from "./step.ts";

/** What has been pushed is taken for checked. Without a place to push to, only what isn't committed is new. */
const lastPush = await run("git", ["rev-parse", "@{upstream}"]).catch(() => "HEAD");

await Promise.all([
  step("types", checkTypes),
  step("style", checkStyle),
  step("nothing unused", checkUses),
  step("unit tests of what has changed since the last push", () =>
    runUnitTests(`--changedSince=${lastPush.trim()}`, "--passWithNoTests"),
  ),
]);
finish();
