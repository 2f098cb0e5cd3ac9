import type { AccessibilityRole, Role } from "react-native";

const keysFor = (role?: AccessibilityRole | Role) => {
  if (role === "link") return ["Enter"];
  // Browsers press these by themselves.
  if (role === "button" || role === "none" || !role) return [];
  return role === "radio" ? [" ", "Enter"] : [" "];
};

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

const findAnswers = (group: Element | null) => [
  ...(group?.querySelectorAll<HTMLElement>('[role="radio"]:not([aria-disabled])') ?? []),
];

/** Between the answers of a question, as in every form. */
const goToNeighbour = (answer: HTMLElement, step: number) => {
  const answers = findAnswers(answer.closest('[role="group"], [role="radiogroup"]'));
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
    if (!keysFor(role).includes(key)) return;
    event.preventDefault();
    if (!repeat) press?.(event as never);
  },
});

export const enterWithArrows: typeof import("./pressWithKeys").enterWithArrows = {
  onKeyDown: (event) => {
    const { key } = event.nativeEvent as unknown as KeyboardEvent;
    // Among the answers these keys have moved already.
    if (!(key in STEPS) || event.defaultPrevented) return;
    event.preventDefault();
    const answers = findAnswers(event.currentTarget as unknown as HTMLElement);
    (answers.find(({ ariaChecked }) => ariaChecked === "true") ?? answers[0])?.focus();
  },
};

export const pressWithEnter: typeof import("./pressWithKeys").pressWithEnter = (press) => ({
  onKeyDown: ({ nativeEvent, target, currentTarget }) => {
    const { key, repeat } = nativeEvent as unknown as KeyboardEvent;
    if (key === "Enter" && !repeat && target === currentTarget) press?.();
  },
});

export const stopTab: typeof import("./pressWithKeys").stopTab = (isStop) => ({ tabIndex: isStop ? 0 : -1 });
