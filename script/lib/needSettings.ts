import { readFileSync } from "node:fs";
import { parseEnv } from "node:util";

/** A release without its addresses would look for the backends nowhere. What is empty in development may be missing. */
export const needSettings = (others: string[] = []) => {
  const usual = Object.entries(parseEnv(readFileSync(".env.development", "utf8"))).filter(([, value]) => value);
  const missing = [...usual.map(([name]) => name), ...others].filter((name) => !process.env[name]);
  if (missing.length) throw new Error(`These settings of a release are missing (see README.md): ${missing.join(", ")}`);
};
