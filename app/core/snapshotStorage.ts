import { MMKVStorage, storageOpened } from "app/platform/storage";

/** Where stores keep what a person finds again at the next start. The session has a safer place. */
export const snapshotStorage = {
  setItem: (name: string, text: string) => MMKVStorage.set(name, text),
  getItem: async (name: string) => {
    await storageOpened;
    return MMKVStorage.getString(name) ?? null;
  },
  removeItem: (name: string) => MMKVStorage.delete(name),
};
