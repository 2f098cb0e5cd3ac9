import { AndroidSoftInputModes, KeyboardController } from "react-native-keyboard-controller";

/** While on, the Android keyboard lies over the screen in place of shrinking it; iOS always works so. */
export const setKeyboardOverlay = (on: boolean): void => {
  if (on) KeyboardController.setInputMode(AndroidSoftInputModes.SOFT_INPUT_ADJUST_NOTHING);
  else KeyboardController.setDefaultMode();
};
