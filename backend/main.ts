import { parseArgs } from "node:util";
import { startBackend } from "./startBackend.ts";

const { values } = parseArgs({ options: { port: { type: "string", default: "7100" } } });
const { address } = await startBackend({ port: Number(values.port) });
console.log(`backend: ${address}`);
