import type { AccessibilityRole, Role } from "react-native";

const keyFor = (role?: AccessibilityRole | Role) => {
  if (role === "link") return "Enter";
  // Browsers press these by themselves.
  return role === "button" || role === "none" || !role ? undefined : " ";
};

/** Browsers press only buttons with the keyboard, but people also follow links with it, and tick, switch and choose. */
export const pressWithKeys: typeof import("./pressWithKeys").pressWithKeys = (role, press) => ({
  onKeyDownCapture: (event) => {
    const { key, repeat } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== keyFor(role)) return;
    event.preventDefault();
    if (!repeat) press?.(event as never);
  },
});

export const pressWithEnter: typeof import("./pressWithKeys").pressWithEnter = (press) => ({
  onKeyDown: ({ nativeEvent, target, currentTarget }) => {
    const { key, repeat } = nativeEvent as unknown as KeyboardEvent;
    if (key === "Enter" && !repeat && target === currentTarget) press?.();
  },
});
