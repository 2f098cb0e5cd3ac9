import { type ChildProcess, spawn } from "node:child_process";
import { demoAccounts } from "../../backend/data/demoAccounts.ts";
import { readPort } from "./ports.ts";
import { developmentVariables } from "./settings.ts";

const port = readPort();
const backend = `http://127.0.0.1:${port + 2}`;

const children: ChildProcess[] = [];
const start = (command: string, args: string[], env: Record<string, string> = {}) => {
  const child = spawn(command, args, { env: { ...process.env, ...env }, stdio: ["ignore", "ignore", "inherit"] });
  child.on("exit", stop);
  children.push(child);
};
const stop = () => {
  for (const child of children) child.kill();
  process.exit();
};
process.on("SIGINT", stop);
process.on("SIGTERM", stop);

start("node", ["--watch", "backend/main.ts", "--port", String(port + 2)]);
for (const [build, pagePort] of [
  ["preview", port],
  ["web", port + 1],
] as const) {
  start("expo", ["start", "--web", "--localhost", "--port", String(pagePort)], {
    ...developmentVariables(backend),
    ZEL_BUILD: build,
    BROWSER: "none",
  });
}

const { email, password } = demoAccounts.full;
console.log(`phone: http://localhost:${port}`);
console.log(`web: http://localhost:${port + 1}`);
console.log(`backend: ${backend}`);
console.log(`sign in: ${email} ${password}`);
console.log("Pages follow every change of the sources; the first load takes a moment.");
