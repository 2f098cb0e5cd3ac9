import { createStore, del, get, set, update } from "idb-keyval";
import { createQueue } from "app/platform/inOrder";
import { readAgain } from "app/platform/readAgain";
import { MMKVStorage } from "app/platform/storage";

type Sealed = { iv: Uint8Array<ArrayBuffer>; content: ArrayBuffer };

const KEY_NAME = "key";
/** Some devices never answer. Nobody should wait for them longer than this, in milliseconds. */
const inOrder = createQueue(10_000);
const keys = createStore("zel-key", "keys");
const entries = createStore("zel-protected", "entries");

/** Tells without waiting for the database that it holds something, so that a first visit needn't wait at all. */
const IN_USE_KEY = "protected";
const IN_USE = "true";

/** The key can be used by this page but never read out of the browser. Of two tabs that make one, the first wins. */
const makeKey = async () => {
  const fresh = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, ["encrypt", "decrypt"]);
  await update<CryptoKey>(KEY_NAME, (kept) => kept ?? fresh, keys);
  return get<CryptoKey>(KEY_NAME, keys);
};

const getKey = async () => {
  const key = (await get<CryptoKey>(KEY_NAME, keys)) ?? (await makeKey());
  if (!key) throw new Error("The browser keeps no key");
  return key;
};

export const protectedStorage: typeof import("./protectedStorage").protectedStorage = {
  setItem: (name, text) =>
    inOrder(async () => {
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const content = await crypto.subtle.encrypt(
        { name: "AES-GCM", iv },
        await getKey(),
        new TextEncoder().encode(text),
      );
      await set(name, { iv, content } satisfies Sealed, entries);
      MMKVStorage.set(IN_USE_KEY, IN_USE);
    }),

  getItem: (name) =>
    inOrder(async () => {
      if (MMKVStorage.getString(IN_USE_KEY) !== IN_USE) return null;
      // At once, as a start waits for both.
      const [sealed, key] = await readAgain(() => Promise.all([get<Sealed>(name, entries), getKey()]));
      if (!sealed) return null;
      const content = await crypto.subtle.decrypt({ name: "AES-GCM", iv: sealed.iv }, key, sealed.content);
      return new TextDecoder().decode(content);
    }).catch(() => null),

  removeItem: (name) => inOrder(() => del(name, entries)),
};
