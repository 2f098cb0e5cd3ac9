type Keychain = typeof import("./keychain");

/** The web version offers no PIN; clearing one that can't exist is no error. */
export const savePinEntry: Keychain["savePinEntry"] = async () => {};
export const readPinEntry: Keychain["readPinEntry"] = async () => null;
export const hasPinEntry: Keychain["hasPinEntry"] = async () => false;
export const removePinEntry: Keychain["removePinEntry"] = async () => {};
