import { createContext } from "react";
import type { ViewInstance } from "react-native";

/** Scrolls the page around a part of it until that can be seen, such as a box that has still to be ticked. */
export const ShowInPage = createContext<(part: ViewInstance | null) => void>(() => {});
