import { observable, runInAction } from "mobx";
import { delay } from "app/core/helpers/timing";
import { isIOS } from "app/platform/flags";

/** What one of the system's windows takes to slide away. */
const CLOSING = 700;

const above = observable.set<unknown>([], { deep: false });

/** Whether one of an iPhone's own windows stands above the app: a picker, the camera, the share sheet. */
export const isAppCovered = () => above.size > 0;

/** A touch only gets to the app where none does, whatever has been told of them. */
export const noticeTouch = () => {
  if (isAppCovered()) runInAction(() => above.clear());
};

/**
 * An iPhone tells what was chosen while its picker is still closing. A window that closes under it then would stay,
 * unseen, and take every touch; one that opens would never come.
 */
export const coverApp = async <Choice>(choosing: Promise<Choice>): Promise<Choice> => {
  if (!isIOS) return choosing;
  runInAction(() => above.add(choosing));
  try {
    return await choosing;
  } finally {
    await delay(CLOSING);
    runInAction(() => above.delete(choosing));
  }
};
