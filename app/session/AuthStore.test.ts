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
const mockInClear = new Map<string, string>();
const mockDevice = { canRead: true, write: async () => {} };

jest.mock("app/platform/protectedStorage", () => ({
  protectedStorage: {
    removeItem: async () => {},
    getItem: async (name: string) => (mockDevice.canRead && mockKept.get(name)) || null,
    setItem: async (name: string, text: string) => {
      if (name === "authStorePersist") await mockDevice.write();
      mockKept.set(name, text);
    },
  },
}));

jest.mock("app/platform/storage", () => ({
  storageOpened: Promise.resolve(),
  MMKVStorage: {
    getString: (key: string) => mockInClear.get(key),
    set: (key: string, text: string) => mockInClear.set(key, text),
    delete: (key: string) => mockInClear.delete(key),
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

test("a session is over after a sign-out that couldn't be written down, or before which a busy tab did so late", async () => {
  mockDevice.write = async () => {};
  const busyTab = await start();
  busyTab.storeSession(SESSION);
  await untilInside(busyTab);
  const tab = await start();
  const writing = Promise.withResolvers<void>();
  mockDevice.write = () => writing.promise;
  busyTab.updateUserAccount("g.h.i", "j.k.l");
  await delay(0);
  mockDevice.write = () => Promise.reject(new Error("The page is closed"));
  tab.logout();
  expect((await start()).isInside).toBe(false);

  mockDevice.write = async () => {};
  writing.resolve();
  await delay(0);
  expect(mockKept.get("authStorePersist")).toContain("j.k.l");
  expect((await start()).isInside).toBe(false);
  expect(mockKept.get("authStorePersist")).not.toContain("j.k.l");
});

test("a device that keeps nothing lets patients in", async () => {
  mockKept.clear();
  mockDevice.write = () => Promise.reject(new Error("Full"));
  const authStore = await start();
  authStore.storeSession(SESSION);
  await untilInside(authStore);
});
