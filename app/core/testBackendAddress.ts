import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";

const ADDRESSES = ["API_URL", "API_PROXY_URL", "API_STRAPI_URL", "LOGIN_LINK_BASE_URL", "LOGIN_VERIFY_LINK_BASE_URL"];

declare global {
  /** Waits for the backend of the test file, which answers through it. */
  var backendServer: Server;
}

/**
 * Runs before each test file: the app reads its settings while it loads, so the address of the test's own backend has
 * to stand before the backend does. The port is kept until then, so that no other test gets it.
 */
module.exports = async () => {
  // Where no backend follows, calls fail at once.
  globalThis.backendServer = createServer((_, response) => response.destroy());
  await new Promise<void>((resolve) => backendServer.listen(0, "127.0.0.1", resolve));
  backendServer.unref();
  const { port } = backendServer.address() as AddressInfo;
  for (const name of ADDRESSES) process.env[`EXPO_PUBLIC_${name}`] = `http://127.0.0.1:${port}`;
};
