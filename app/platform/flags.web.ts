type Flags = typeof import("./flags");

export const isWeb: Flags["isWeb"] = true;
export const isAndroid: Flags["isAndroid"] = false;
export const isIOS: Flags["isIOS"] = false;
