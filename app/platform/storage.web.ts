const PREFIX = "zel.";

/** A browser may forbid the store or have it full; the app then works on and only forgets. */
const attempt = <T>(use: (store: Storage) => T) => {
  try {
    return use(window.localStorage);
  } catch {
    return undefined;
  }
};

export const storageOpened = Promise.resolve();

export const MMKVStorage: typeof import("./storage").MMKVStorage = {
  set: (key, text) => attempt((store) => store.setItem(PREFIX + key, text)),
  getString: (key) => attempt((store) => store.getItem(PREFIX + key)) ?? undefined,
  delete: (key) => attempt((store) => store.removeItem(PREFIX + key)),
};
