import { closeWithBrowser } from "app/platform/browser/closeWithBrowser";

type BackButton = typeof import("./backButton");

/** The browser's own back button moves through the pages' history. */
export const onBackPress: BackButton["onBackPress"] = () => () => {};

export const isBrowserMoving: BackButton["isBrowserMoving"] = () => window.event?.type === "popstate";

export const onBackFromWindow: BackButton["onBackFromWindow"] = closeWithBrowser;

export const exitApp: BackButton["exitApp"] = () => {};
