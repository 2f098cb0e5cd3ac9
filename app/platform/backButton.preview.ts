import { backKey } from "app/platform/simulated/backKey";

type BackButton = typeof import("./backButton");

export const onBackPress: BackButton["onBackPress"] = (handler) => {
  const subscription = backKey.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
};

export const pressBack: BackButton["pressBack"] = () => {};

export const onBackFromWindow: BackButton["onBackFromWindow"] = () => () => {};

export const exitApp: BackButton["exitApp"] = () => backKey.exitApp();
