import type { AccessibilityRole, Role, ViewProps } from "react-native";

/** Phones press whatever has the focus when a key of a connected keyboard is struck. */
export const pressWithKeys = (
  _role: AccessibilityRole | Role | undefined,
  _press?: (event: never) => void,
): Pick<ViewProps, "onKeyDownCapture"> => ({});

/** For a dialog that leaves no choice: Enter presses its button as soon as it is open. */
export const pressWithEnter = (_press?: () => unknown): Pick<ViewProps, "onKeyDown"> => ({});

/** For a menu: the arrow keys lead from its head to the current choice. */
export const enterWithArrows: Pick<ViewProps, "onKeyDown"> = {};

/** In a calendar the arrow keys lead on by a day or a week. */
export const walkThroughDays = (_walk: (days: number) => void): Pick<ViewProps, "onKeyDown"> => ({});

/** Of a long row of answers, or the days of a month, Tab stops at one; the arrow keys lead to the others. */
export const stopTab = (_isStop: boolean): Pick<ViewProps, "tabIndex"> => ({});
