import type { NativeScrollEvent, ViewStyle } from "react-native";

/** Look of a scroll view that begins at its end. A phone is led there. */
export const scrollFromEnd: ViewStyle = {};

/** How far the end of what scrolls lies below what is seen. */
export const getRoomBelow = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - layoutMeasurement.height - contentOffset.y;
