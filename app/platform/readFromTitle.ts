import { AccessibilityInfo, type TextInstance, type ViewInstance } from "react-native";

/** By then a screen or a window has come in, and the reader has gone to its first button. */
const SETTLED = 600;

let waiting: ReturnType<typeof setTimeout> | undefined;

/**
 * Lets a phone's screen reader begin at the title of what has opened. Of several titles the last tells most. The keyboard
 * and what is typed into stay as they are.
 */
export const readFromTitle = (title: TextInstance | ViewInstance | null): (() => void) => {
  clearTimeout(waiting);
  const timer = setTimeout(() => {
    if (title) AccessibilityInfo.sendAccessibilityEvent(title, "focus");
  }, SETTLED);
  waiting = timer;
  return () => clearTimeout(timer);
};
