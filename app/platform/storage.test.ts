const mockFiles = new Map<string, { key?: string; entries: Map<string, string> }>();
const mockSecrets = new Map<string, string>();

/** A file is unreadable with another key than its own. */
jest.mock("react-native-mmkv", () => ({
  existsMMKV: (id: string) => mockFiles.has(id),
  createMMKV: ({ id, encryptionKey: key }: { id: string; encryptionKey?: string }) => {
    const file = mockFiles.get(id) ?? { key, entries: new Map<string, string>() };
    if (file.key !== key) throw new Error("Unreadable");
    mockFiles.set(id, file);
    const { entries } = file;
    return {
      set: (name: string, text: string) => entries.set(name, text),
      getString: (name: string) => entries.get(name),
      getAllKeys: () => [...entries.keys()],
      clearAll: () => entries.clear(),
    };
  },
}));

jest.mock("app/platform/emptyKeychain", () => ({ emptyKeychain: async () => mockSecrets.clear() }));

jest.mock("app/platform/protectedStorage", () => ({
  protectedStorage: {
    getItem: async (name: string) => mockSecrets.get(name) ?? null,
    setItem: async (name: string, text: string) => mockSecrets.set(name, text),
  },
}));

const start = async () => {
  jest.resetModules();
  const { MMKVStorage, storageOpened }: typeof import("./storage") = require("./storage");
  await storageOpened;
  return MMKVStorage;
};

const cards = "Szczepienie: Zosia";
const inClear = () => [...mockFiles.values()].filter(({ key }) => !key).flatMap(({ entries }) => [...entries.values()]);

test("what an earlier version kept in clear is sealed, and found again at each start", async () => {
  mockFiles.set("zel", { entries: new Map([["cards", cards]]) });
  expect((await start()).getString("cards")).toBe(cards);
  expect(inClear()).toEqual([]);
  (await start()).set("cards", `${cards}, Jaś`);
  expect((await start()).getString("cards")).toBe(`${cards}, Jaś`);

  // A key store that has lost its entry costs the data, never the start.
  mockSecrets.clear();
  const storage = await start();
  expect(storage.getString("cards")).toBeUndefined();
  storage.set("cards", "new");
  expect((await start()).getString("cards")).toBe("new");
});

test("a new installation clears what the keychain has kept of an earlier one, a new version doesn't", async () => {
  mockFiles.clear();
  mockSecrets.set("session", "Anna");
  await start();
  expect(mockSecrets.has("session")).toBe(false);
  mockSecrets.set("session", "Anna");
  await start();
  expect(mockSecrets.has("session")).toBe(true);
  // A phone's key store may fail to give the key, and nobody is signed out for that.
  mockSecrets.delete("storage");
  await start();
  expect(mockSecrets.has("session")).toBe(true);

  // Versions that kept everything in clear had no key yet.
  mockFiles.clear();
  mockFiles.set("zel", { entries: new Map() });
  mockSecrets.delete("storage");
  await start();
  expect(mockSecrets.has("session")).toBe(true);
});
