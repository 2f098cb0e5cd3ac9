import { AccessibilityInfo } from "react-native";

/** Has screen readers say what nothing on the screen shows, after what they are reading. */
export const announce = (words: string): void =>
  AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
