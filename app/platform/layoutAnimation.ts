import { LayoutAnimation } from "react-native";
import { metrics } from "app/core/theme/metrics";

/** Announces that the change about to be drawn moves smoothly. A browser draws it at once. */
export const animateNextLayout = (duration?: number): void =>
  LayoutAnimation.configureNext(metrics.layoutAnimationConfig(duration));
