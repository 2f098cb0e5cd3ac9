/** The space key already presses these, or does something else on them. */
const OTHERS = ["button", "link", "none"];

/** Browsers press only buttons with the space key, but people also tick, switch and choose with it. */
export const pressWithSpace: typeof import("./pressWithSpace").pressWithSpace = (role, press) => ({
  onKeyDownCapture: (event) => {
    const { key, repeat } = event.nativeEvent as unknown as KeyboardEvent;
    if (key !== " " || !role || OTHERS.includes(role)) return;
    event.preventDefault();
    if (!repeat) press?.(event as never);
  },
});
