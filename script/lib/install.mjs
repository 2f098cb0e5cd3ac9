import { spawnSync } from "node:child_process";
import { existsSync, readFileSync } from "node:fs";

const readPackages = (file) => (existsSync(file) ? JSON.parse(readFileSync(file, "utf8")).packages : {});

const wanted = readPackages("package-lock.json");
const installed = readPackages("node_modules/.package-lock.json");
const isCurrent = Object.entries(wanted).every(
  ([path, { version, optional }]) => path === "" || optional || installed[path]?.version === version,
);

if (!isCurrent || !existsSync("node_modules/node/bin/node")) {
  console.log("Installing libraries (about a minute, once) …");
  // A folder in use is brought up to date, not emptied first.
  const command = existsSync("node_modules/.package-lock.json") ? "install" : "ci";
  const { status } = spawnSync("npm", [command, "--no-audit", "--no-fund", "--loglevel=error"], { stdio: "inherit" });
  if (status !== 0) process.exit(1);
}
