import type { ScrollViewInstance } from "react-native";

/** Lets a keyboard scroll what holds nothing to press; phones see to it themselves. */
export const scrollWithKeys = (_page: ScrollViewInstance | null): void => {};
