/** What an iPhone's window takes to go. */
const CLOSING = 350;

/** From the bottom up, those included that are still closing. */
let windows: object[] = [];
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

export const closeWindow = (window: object, isAnimated = true) => {
  const above = windows.splice(windows.indexOf(window) + 1);
  // It goes in place of this one, which stays, unseen, and takes every touch.
  if (above.length) lost = new Error("A window was closed under another one");
  else if (isAnimated) setTimeout(() => remove(window), CLOSING);
  else remove(window);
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
  if (error) throw error;
});
