import { uuid } from "expo";
import { createMMKV, existsMMKV, type MMKV } from "react-native-mmkv";
import { emptyKeychain } from "app/platform/emptyKeychain";
import { protectedStorage } from "app/platform/protectedStorage";

const ACCESS = "storage";
/** Where earlier versions kept everything in clear. Its empty file stays: without one, the app is new on the phone. */
const PLAIN_STORE = "zel";

let store: MMKV | undefined;

/** The name of the store with its key: kept as one, so that no key ever meets a file that another one has sealed. */
const getAccess = async () => {
  const kept = await protectedStorage.getItem(ACCESS);
  if (kept && existsMMKV(kept.split(" ")[0])) return kept;
  if (!existsMMKV(PLAIN_STORE)) await emptyKeychain();
  const access = `${uuid.v4()} ${uuid.v4().replaceAll("-", "")}`;
  await protectedStorage.setItem(ACCESS, access);
  return access;
};

const open = async () => {
  const [id, encryptionKey] = (await getAccess()).split(" ");
  const sealed = createMMKV({ id, encryptionKey, encryptionType: "AES-256" });
  const plain = createMMKV({ id: PLAIN_STORE });
  for (const key of plain.getAllKeys()) sealed.set(key, plain.getString(key) ?? "");
  plain.clearAll();
  store = sealed;
};

/** Nothing of the app is drawn before it. If the key store gives no key, the app works on and only forgets. */
export const storageOpened: Promise<void> = open().catch(() => {});

/** Plain values that must be at hand without waiting. Secrets belong in protectedStorage. */
export const MMKVStorage = {
  set: (key: string, text: string) => store?.set(key, text),
  getString: (key: string) => store?.getString(key),
  delete: (key: string) => {
    store?.remove(key);
  },
};
