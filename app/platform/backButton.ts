import { BackHandler } from "react-native";

/** The handler answers whether it has dealt with the press; the one that came last is asked first. */
export const onBackPress = (handler: () => boolean): (() => void) => {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
};

/** For what lies over a page. Phones lead their back button to an open window by themselves. */
export const onBackFromWindow =
  (_close: () => void): (() => void) =>
  () => {};

export const exitApp = (): void => BackHandler.exitApp();
