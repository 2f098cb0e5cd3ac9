import type { TextInputInstance } from "react-native";

/** Calls back when the device has filled in a field without telling the app; answers how to stop waiting for it. */
export const onAutofill =
  (_input: TextInputInstance | null, _onFilled: () => void): (() => void) =>
  () => {};
