import { readFileSync } from "node:fs";
import { parseEnv } from "node:util";

const PREFIX = "EXPO_PUBLIC_";

/** The settings of a development build, led to a backend that may listen on another port. Variables set outside win. */
export const developmentVariables = (backendAddress: string): Record<string, string> => {
  const variables = parseEnv(readFileSync(".env.development", "utf8")) as Record<string, string>;
  const usual = variables.EXPO_PUBLIC_API_URL ?? "";
  return Object.fromEntries(
    Object.entries(variables).map(([name, value]) => [name, process.env[name] ?? value.replace(usual, backendAddress)]),
  );
};

/** The same by the names that the app asks for, as a page hands them out. */
export const pageSettings = (backendAddress: string) =>
  Object.fromEntries(
    Object.entries(developmentVariables(backendAddress)).map(([name, value]) => [name.replace(PREFIX, ""), value]),
  );
