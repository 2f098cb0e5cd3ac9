import type { AccessibilityRole } from "react-native";

/** Of a heading that can be pressed: phones know one role for each element, and tell of the press by themselves. */
export const pressedHeadingRole: AccessibilityRole = "header";
