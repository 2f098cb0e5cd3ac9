import { LayoutAnimation, type LayoutAnimationConfig } from "react-native";

/** Announces that the change about to be drawn moves smoothly. A browser draws it at once. */
export const animateNextLayout = (config: LayoutAnimationConfig): void => LayoutAnimation.configureNext(config);
