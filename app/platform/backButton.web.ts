type BackButton = typeof import("./backButton");

/** The browser's own back button moves through the pages' history. */
export const onBackPress: BackButton["onBackPress"] = () => () => {};

export const isBrowserMoving: BackButton["isBrowserMoving"] = () => window.event?.type === "popstate";

export const exitApp: BackButton["exitApp"] = () => {};
