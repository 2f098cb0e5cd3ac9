import type { AccessibilityRole, Role } from "react-native";

const keyFor = (role?: AccessibilityRole | Role) => {
  if (role === "link") return "Enter";
  // Browsers press these by themselves.
  return role === "button" || role === "none" || !role ? undefined : " ";
};

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** Between the answers of a question, as in every form. */
const goToNeighbour = (answer: HTMLElement, step: number) => {
  const group = answer.closest('[role="group"], [role="radiogroup"]');
  const answers = [...(group?.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled])') ?? [])];
  answers[answers.indexOf(answer) + step]?.focus();
};

/** Browsers press only buttons with the keyboard, but people also follow links with it, and tick, switch and choose. */
export const pressWithKeys: typeof import("./pressWithKeys").pressWithKeys = (role, press) => ({
  onKeyDownCapture: (event) => {
    const { key, repeat } = event.nativeEvent as unknown as KeyboardEvent;
    if (role === "radio" && key in STEPS) {
      event.preventDefault();
      goToNeighbour(event.currentTarget as unknown as HTMLElement, STEPS[key]);
    }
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

export const stopTab: typeof import("./pressWithKeys").stopTab = (isStop) => ({ tabIndex: isStop ? 0 : -1 });
