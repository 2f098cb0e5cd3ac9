import { delay } from "app/core/helpers/timing";
import { isIOS } from "app/platform/flags";

/** What a picker takes to slide away. */
const CLOSING = 700;

/**
 * An iPhone tells what was chosen while its picker is still closing. A window that closes under it then would stay,
 * unseen, and take every touch; one that opens would never come.
 */
export const afterClosing = async <Choice>(choosing: Promise<Choice>): Promise<Choice> => {
  try {
    return await choosing;
  } finally {
    if (isIOS) await delay(CLOSING);
  }
};
