type BackButton = typeof import("./backButton");

/** The browser's own back button moves through the pages' history. */
export const onBackPress: BackButton["onBackPress"] = () => () => {};
export const exitApp: BackButton["exitApp"] = () => {};
