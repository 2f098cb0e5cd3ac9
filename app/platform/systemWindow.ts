import { observable, runInAction } from "mobx";
import { delay } from "app/core/helpers/timing";
import { isIOS } from "app/platform/flags";

/** What one of the system's windows takes to slide away. */
const CLOSING = 700;

const above = observable.set<unknown>([], { deep: false });

const opening = observable.set<unknown>([], { deep: false });

/**
 * Whether an iPhone would keep a window of the app that closed now: one of the system's own stands above it, such as a
 * picker, the camera or the share sheet, or it is still opening.
 */
export const isAppCovered = () => above.size + opening.size > 0;

/** Gives what tells that the window has opened. */
export const beginOpening = () => {
  const window = {};
  runInAction(() => opening.add(window));
  return () => runInAction(() => opening.delete(window));
};

/** What one takes to stand above the app, which hears of a double tap until then. */
const OPENING = 1000;
let lastBegin = 0;

/** Later, a touch only gets to the app where none does, whatever has been told of them. */
export const noticeTouch = () => {
  if (above.size > 0 && Date.now() > lastBegin + OPENING) runInAction(() => above.clear());
};

/**
 * An iPhone tells what was chosen while its picker is still closing. A window that closes under it then would stay,
 * unseen, and take every touch; one that opens would never come.
 */
export const coverApp = async <Choice>(choosing: Promise<Choice>): Promise<Choice> => {
  if (!isIOS) return choosing;
  lastBegin = Date.now();
  runInAction(() => above.add(choosing));
  try {
    return await choosing;
  } finally {
    await delay(CLOSING);
    runInAction(() => above.delete(choosing));
  }
};
