import { Keyboard } from "react-native";

/** What a field says when it is sent is what counts. The keyboard would let the patient go on, so it closes. */
export const pauseTyping = (): (() => void) => {
  Keyboard.dismiss();
  return () => {};
};
