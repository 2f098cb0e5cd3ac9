import "app/homeParts";
import { getEnv } from "app/core/config/getEnv";
import { rootStore } from "app/rootStoreInstance";
import { startBackend } from "backend/startBackend";

/** The real stores, connected to a backend of their own, for tests. */
export const startTestApp = async () => {
  const server = await startBackend({ port: Number(new URL(getEnv("API_URL")).port) });
  return { rootStore, stores: rootStore.stores, server };
};
