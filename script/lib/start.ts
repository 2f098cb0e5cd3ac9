import { demoAccounts } from "../../backend/data/demoAccounts.ts";
import { buildForBrowser } from "./builds.ts";
import { explainPortProblem, readPort } from "./ports.ts";
import { startServers } from "./startServers.ts";

const port = readPort();
console.log("Building what has changed (a minute the first time) …");
await Promise.all([buildForBrowser("preview"), buildForBrowser("web")]);

const servers = await startServers(port).catch(explainPortProblem);
const { email, password } = demoAccounts.full;
console.log(`phone: ${servers.phone}`);
console.log(`web: ${servers.web}`);
console.log(`backend: ${servers.backend}`);
console.log(`sign in: ${email} ${password}`);
