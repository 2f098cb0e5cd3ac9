import type { AccessibilityRole } from "react-native";

/** Of a heading that can be pressed: phones know one role for each element, and say by themselves that a press does something. */
export const pressedHeadingRole: AccessibilityRole = "header";
