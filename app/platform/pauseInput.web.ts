const ACTS = ["keydown", "beforeinput", "click"];
const PRESSING_KEYS = [" ", "Enter"];

/** Keys and screen readers also press what the mouse can't. The focus stays, for whoever goes on from there afterwards. */
export const pauseInput: typeof import("./pauseInput").pauseInput = (page) => {
  const element = page?.getScrollableNode() as HTMLElement | undefined;
  const ignore = (event: Event) => {
    const onlyMoves = event instanceof KeyboardEvent && !PRESSING_KEYS.includes(event.key);
    if (onlyMoves || !element?.contains(event.target as Node)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  // The document hears of them before the app does.
  for (const act of ACTS) document.addEventListener(act, ignore, true);
  return () => {
    for (const act of ACTS) document.removeEventListener(act, ignore, true);
  };
};
