import type { AccessibilityRole, Role, ViewProps } from "react-native";

/** Phones press whatever has the focus when the space key of a connected keyboard is struck. */
export const pressWithSpace = (
  _role: AccessibilityRole | Role | undefined,
  _press?: (event: never) => void,
): Pick<ViewProps, "onKeyDownCapture"> => ({});
