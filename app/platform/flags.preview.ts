type Flags = typeof import("./flags");

/** The simulated device is an Android phone. */
export const isWeb: Flags["isWeb"] = false;
export const isAndroid: Flags["isAndroid"] = true;
export const isIOS: Flags["isIOS"] = false;
