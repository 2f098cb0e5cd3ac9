import { delay } from "app/core/helpers/timing";
import type { AuthStore } from "app/session/AuthStore";

const SESSION = {
  accessToken: "a.b.c",
  refreshToken: "d.e.f",
  biometricToken: "",
  email: "anna@example.com",
  userId: 7,
};

const mockKept = new Map<string, string>();
const mockDevice = { canRead: true, write: async () => {} };

jest.mock("app/platform/protectedStorage", () => ({
  protectedStorage: {
    getItem: async (name: string) => (mockDevice.canRead && mockKept.get(name)) || null,
    setItem: async (name: string, text: string) => {
      if (name === "authStorePersist") await mockDevice.write();
      mockKept.set(name, text);
    },
    holdsEndedSession: () => false,
  },
}));

const start = async (): Promise<AuthStore> => {
  jest.resetModules();
  const { rootStore }: typeof import("app/rootStoreInstance") = require("app/rootStoreInstance");
  const { when }: typeof import("mobx") = require("mobx");
  const { authStore } = rootStore.stores;
  await when(() => authStore.isStoreHydrated);
  return authStore;
};

const untilInside = async (authStore: AuthStore) => {
  const { when }: typeof import("mobx") = require("mobx");
  await when(() => authStore.isInside);
};

test("whoever is inside is still there after a reload, even if the device couldn't read the session once", async () => {
  const writing = Promise.withResolvers<void>();
  mockDevice.write = () => writing.promise;
  const authStore = await start();
  authStore.storeSession(SESSION);
  await delay(20);
  expect(authStore.isInside).toBe(false);
  writing.resolve();
  await untilInside(authStore);

  mockDevice.canRead = false;
  expect((await start()).isInside).toBe(false);
  mockDevice.canRead = true;
  expect((await start()).isInside).toBe(true);
});

test("a device that keeps nothing lets patients in", async () => {
  mockKept.clear();
  mockDevice.write = () => Promise.reject(new Error("Full"));
  const authStore = await start();
  authStore.storeSession(SESSION);
  await untilInside(authStore);
});
