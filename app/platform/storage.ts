import { createMMKV } from "react-native-mmkv";

const store = createMMKV({ id: "zel" });

/** Plain values that must be at hand without waiting. Secrets belong in protectedStorage. */
export const MMKVStorage = {
  set: (key: string, text: string) => store.set(key, text),
  getString: (key: string) => store.getString(key),
  delete: (key: string) => {
    store.remove(key);
  },
};
