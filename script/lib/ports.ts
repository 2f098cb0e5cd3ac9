import { parseArgs } from "node:util";

const DEFAULT_PORT = "7100";

/** The first of the three neighbouring ports: phone, web, backend. */
export const readPort = () =>
  Number(parseArgs({ options: { port: { type: "string", default: DEFAULT_PORT } } }).values.port);

export const explainPortProblem = (problem: unknown): never => {
  if ((problem as NodeJS.ErrnoException).code !== "EADDRINUSE") throw problem;
  console.error(`Port ${(problem as { port?: number }).port} is taken; choose others with --port N.`);
  process.exit(1);
};
