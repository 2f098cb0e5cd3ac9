import type { RootStore } from "app/core/RootStore";
import { startBackend } from "backend/startBackend";

const ADDRESSES = ["API_URL", "API_PROXY_URL", "API_STRAPI_URL", "LOGIN_LINK_BASE_URL", "LOGIN_VERIFY_LINK_BASE_URL"];

/**
 * The real stores, connected to a backend of their own, for tests. The app reads its settings while it loads, so a
 * test file may import nothing before this that loads them.
 */
export const startTestApp = async () => {
  const server = await startBackend();
  for (const name of ADDRESSES) process.env[`EXPO_PUBLIC_${name}`] = server.address;
  const { rootStore } = require("app/core/rootStoreInstance") as { rootStore: RootStore };
  return { rootStore, stores: rootStore.stores, server };
};
