import { AccessibilityInfo, type ViewInstance } from "react-native";

/** Has the screen reader go on from a part of the screen that is pressed and not typed into. */
export const moveFocus = (part: ViewInstance | null) => {
  if (part) AccessibilityInfo.sendAccessibilityEvent(part, "focus");
};
