import { configurePersistable } from "mobx-persist-store";
import { provideStores } from "app/core/useStores";
import { MMKVStorage } from "app/platform/storage";
import { RootStore } from "app/RootStore";

// The persisted stores register in their constructors, so the layer needs its storage first.
configurePersistable({
  storage: {
    setItem: (key, value) => MMKVStorage.set(key, value),
    getItem: (key) => MMKVStorage.getString(key) ?? null,
    removeItem: (key) => MMKVStorage.delete(key),
  },
});

export const rootStore = new RootStore();
provideStores(rootStore);
