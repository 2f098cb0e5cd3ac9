import * as Keychain from "react-native-keychain";
import { readAgain } from "app/platform/readAgain";

/** Without an access control the system asks for no finger, face or further password when the entry is read. */
const noBiometricsConfig = {
  accessible: Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  storage: Keychain.STORAGE_TYPE.AES_GCM_NO_AUTH,
};

export const savePinEntry = async (login: string, pin: string): Promise<void> => {
  if (!(await Keychain.setInternetCredentials(login, login, pin, noBiometricsConfig))) {
    throw new Error("The keychain took no entry");
  }
};

/** An entry that can't be read any more counts as none: the patient is then offered to set a new PIN. */
export const readPinEntry = async (login: string): Promise<string | null> => {
  const entry = await readAgain(() => Keychain.getInternetCredentials(login)).catch(() => false as const);
  return entry ? entry.password : null;
};

export const hasPinEntry = (login: string): Promise<boolean> =>
  readAgain(() => Keychain.hasInternetCredentials({ server: login }));

export const removePinEntry = async (login: string): Promise<void> => {
  await Keychain.resetInternetCredentials({ server: login });
};
