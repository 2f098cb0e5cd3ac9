import type { TextProps } from "react-native";

/** For a text in letters so large that its longest word may not fit; phones are told how far they may grow. */
export const keepWordsWhole: TextProps["onLayout"] = undefined;
