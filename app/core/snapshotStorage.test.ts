import { snapshotStorage } from "app/core/snapshotStorage";

jest.mock("app/platform/storage", () => {
  const opening = Promise.withResolvers<void>();
  const entries = new Map<string, string>();
  return {
    storageOpened: opening.promise,
    MMKVStorage: { getString: (name: string) => entries.get(name) },
    open: () => {
      entries.set("cards", "closed");
      opening.resolve();
    },
  };
});

test("what a person finds again is there also for whoever asks before the phone has unsealed it", async () => {
  const reading = snapshotStorage.getItem("cards");
  jest.requireMock("app/platform/storage").open();
  expect(await reading).toBe("closed");
});
