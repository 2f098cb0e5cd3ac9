import type { AccessibilityRole, Role } from "react-native";
import { readArrow } from "app/platform/browser/readArrow";

const keysFor = (role?: AccessibilityRole | Role) => {
  if (role === "link") return ["Enter"];
  // Browsers press these by themselves.
  if (role === "button" || role === "none" || !role) return [];
  return role === "radio" ? [" ", "Enter"] : [" "];
};

const STEPS = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };
const DAYS = { ArrowLeft: -1, ArrowUp: -7, ArrowRight: 1, ArrowDown: 7 };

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
    const arrow = readArrow(keyEvent);
    if (role === "radio" && arrow) {
      event.preventDefault();
      goToNeighbour(event.currentTarget as unknown as HTMLElement, STEPS[arrow]);
    }
    if (!keysFor(role).includes(key)) return;
    event.preventDefault();
    if (!repeat) press?.(event as never);
  },
});

export const enterWithArrows: typeof import("./pressWithKeys").enterWithArrows = {
  onKeyDown: (event) => {
    // Among the answers these keys have moved already.
    if (!readArrow(event.nativeEvent as unknown as KeyboardEvent) || event.defaultPrevented) return;
    event.preventDefault();
    const answers = findAnswers(event.currentTarget as unknown as HTMLElement);
    (answers.find(({ ariaChecked }) => ariaChecked === "true") ?? answers[0])?.focus();
  },
};

export const walkThroughDays: typeof import("./pressWithKeys").walkThroughDays = (walk) => ({
  onKeyDown: (event) => {
    const arrow = readArrow(event.nativeEvent as unknown as KeyboardEvent);
    if (!arrow) return;
    event.preventDefault();
    walk(DAYS[arrow]);
  },
});

export const pressWithEnter: typeof import("./pressWithKeys").pressWithEnter = (press) => ({
  onKeyDown: ({ nativeEvent, target }) => {
    const { key, repeat } = nativeEvent as unknown as KeyboardEvent;
    if (key === "Enter" && !repeat && (target as unknown as HTMLElement).tabIndex < 0) press?.();
  },
});

export const stopTab: typeof import("./pressWithKeys").stopTab = (isStop) => ({ tabIndex: isStop ? 0 : -1 });
