import { browserHistory } from "app/platform/browser/browserHistory";

type BackButton = typeof import("./backButton");

export const onBackPress: BackButton["onBackPress"] = (handler) => browserHistory.onBackPress(handler);

export const pressBack: BackButton["pressBack"] = () => {};

export const onBackFromWindow: BackButton["onBackFromWindow"] = (close) =>
  onBackPress(() => {
    close();
    return true;
  });

export const exitApp: BackButton["exitApp"] = () => {};
