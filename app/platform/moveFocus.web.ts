export const moveFocus: typeof import("./moveFocus").moveFocus = (part) =>
  (part as unknown as HTMLElement | null)?.focus({ preventScroll: true });
