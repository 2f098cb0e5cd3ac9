import { BackHandler } from "react-native";
import { isIOS } from "app/platform/flags";

/** Of iPhones, where React Native knows of no such button. */
const handlers: (() => boolean)[] = [];

/** The handler answers whether it has dealt with the press; the one that came last is asked first. */
export const onBackPress = (handler: () => boolean): (() => void) => {
  if (isIOS) {
    handlers.push(handler);
    return () => {
      handlers.splice(handlers.indexOf(handler), 1);
    };
  }
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
};

/** For VoiceOver's gesture, which takes the button's place on iPhones. */
export const pressBack = (): void => {
  handlers.findLast((handler) => handler());
};

/** For what lies over a page. Phones lead their back button to an open window by themselves. */
export const onBackFromWindow =
  (_close: () => void): (() => void) =>
  () => {};

export const exitApp = (): void => BackHandler.exitApp();
