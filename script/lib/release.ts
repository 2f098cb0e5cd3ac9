import { readFileSync } from "node:fs";
import { buildRelease, RELEASE_FOLDER } from "./builds.ts";
import { contentPolicy } from "./contentPolicy.ts";

console.log("Building the web version for patients (a few minutes) …");
await buildRelease();
console.log(`files: ${RELEASE_FOLDER}`);
console.log(`Content-Security-Policy: ${contentPolicy(readFileSync(`${RELEASE_FOLDER}/index.html`, "utf8"))}`);
