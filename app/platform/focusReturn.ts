/** A phone returns to where it was by itself, and holds nobody in a window that closes. */
export const letFocusGo =
  (_shield: unknown): (() => void) =>
  () => {};

export const settleFocus = (): void => {};
