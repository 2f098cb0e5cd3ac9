import type { AccessibilityRole } from "react-native";

/** Of a list that is scrolled. On Android a role makes a plain view of it, which TalkBack doesn't scroll on. */
export const choicesRole: AccessibilityRole | undefined = undefined;
