/** For what is drawn only for its place or its look: no screen reader finds it, and no key of a browser. */
export const outOfReach = (isOut: boolean) => ({
  "aria-hidden": isOut,
  importantForAccessibility: isOut ? ("no-hide-descendants" as const) : ("auto" as const),
  inert: isOut,
});
