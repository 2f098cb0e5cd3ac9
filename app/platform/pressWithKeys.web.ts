import type { AccessibilityRole, Role } from "react-native";

const keysFor = (role?: AccessibilityRole | Role) => {
  if (role === "link") return ["Enter"];
  // Browsers press these by themselves.
  if (role === "button" || role === "none" || !role) return [];
  return role === "radio" ? [" ", "Enter"] : [" "];
};

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** Together with another key an arrow is the browser's, such as for the way back. */
const readStep = ({ key, altKey, ctrlKey, metaKey }: KeyboardEvent) =>
  altKey || ctrlKey || metaKey ? undefined : STEPS[key];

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
    const keyEvent = event.nativeEvent as unknown as KeyboardEvent;
    const { key, repeat } = keyEvent;
    const step = role === "radio" && readStep(keyEvent);
    if (step) {
      event.preventDefault();
      goToNeighbour(event.currentTarget as unknown as HTMLElement, step);
    }
    if (!keysFor(role).includes(key)) return;
    event.preventDefault();
    if (!repeat) press?.(event as never);
  },
});

export const enterWithArrows: typeof import("./pressWithKeys").enterWithArrows = {
  onKeyDown: (event) => {
    // Among the answers these keys have moved already.
    if (!readStep(event.nativeEvent as unknown as KeyboardEvent) || event.defaultPrevented) return;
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
