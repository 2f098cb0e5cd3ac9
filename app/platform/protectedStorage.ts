import * as Keychain from "react-native-keychain";
import { createQueue } from "app/platform/inOrder";
import { readAgain } from "app/platform/readAgain";

/** Some devices never answer. Nobody should wait for them longer than this, in milliseconds. */
const inOrder = createQueue(10_000);

const entry = (key: string) => ({
  service: `zel.${key}`,
  accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  storage: Keychain.STORAGE_TYPE.AES_GCM_NO_AUTH,
});

/** Secrets that outlive the run, in the device's key store. A write that fails rejects. */
export const protectedStorage = {
  setItem: (key: string, text: string): Promise<void> =>
    inOrder(async () => {
      if (!(await Keychain.setGenericPassword(key, text, entry(key)))) throw new Error("The key store took no entry");
    }),

  /** An entry that can't be read, such as one of a restored backup, counts as none. */
  getItem: (key: string): Promise<string | null> =>
    inOrder(async () => {
      const found = await readAgain(() => Keychain.getGenericPassword(entry(key)));
      return found ? found.password : null;
    }).catch(() => null),

  removeItem: (key: string): Promise<void> =>
    inOrder(async () => {
      await Keychain.resetGenericPassword(entry(key));
    }),
};
