/** What an iPhone's window takes to come, and to go, once the app has asked for it. */
const MOVING = 430;

/** From the bottom up, those included that are still closing. */
let windows: object[] = [];
const opening = new Set<object>();
let lost: Error | undefined;

const remove = (gone: object) => {
  windows = windows.filter((window) => window !== gone);
};

/** Only out of the topmost window another one opens. A refused one isn't tried again. */
export const openWindow = (window: object, around?: object) => {
  if (windows.at(-1) !== around) return false;
  windows.push(window);
  return true;
};

/** Closed before `onShow`, a window opens all the same. */
export const beginOpening = (window: object, onShow: () => void) => {
  opening.add(window);
  setTimeout(() => opening.delete(window) && onShow(), MOVING);
};

export const closeWindow = (window: object, isAnimated = true, onDismiss?: () => void) => {
  const above = windows.splice(windows.indexOf(window) + 1);
  // It goes in place of this one, which stays, unseen, and takes every touch.
  if (above.length) lost = new Error("A window was closed under another one");
  else if (opening.has(window)) lost = new Error("A window was closed while it was opening");
  else
    setTimeout(
      () => {
        remove(window);
        onDismiss?.();
      },
      isAnimated ? MOVING : 0,
    );
};

/** One of the system's own, such as a picker. Gives what closes it. */
export const openSystemWindow = () => {
  const window = {};
  openWindow(window, windows.at(-1));
  return () => closeWindow(window);
};

afterEach(() => {
  const error = lost;
  lost = undefined;
  windows = [];
  opening.clear();
  if (error) throw error;
});
