import type { TextInstance } from "react-native";

type Screen = { setOptions: (options: { title: string }) => void };

/** Only a browser shows what a screen is called outside of it. */
export const namePage = (_title: TextInstance | null, _name: string, _screen?: Screen): void => {};
