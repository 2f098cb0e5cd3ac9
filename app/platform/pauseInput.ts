import type { ScrollViewInstance } from "react-native";

/** Keeps a browser's keys and screen readers from what takes no touches for a while. */
export const pauseInput =
  (_page: ScrollViewInstance | null): (() => void) =>
  () => {};
