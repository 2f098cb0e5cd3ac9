import { protectedStorage } from "app/platform/protectedStorage";

type Keychain = typeof import("./keychain");

const entry = (login: string) => `keychain.${login}`;

export const savePinEntry: Keychain["savePinEntry"] = (login, pin) => protectedStorage.setItem(entry(login), pin);
export const readPinEntry: Keychain["readPinEntry"] = (login) => protectedStorage.getItem(entry(login));
export const hasPinEntry: Keychain["hasPinEntry"] = async (login) => (await readPinEntry(login)) !== null;
export const removePinEntry: Keychain["removePinEntry"] = (login) => protectedStorage.removeItem(entry(login));
