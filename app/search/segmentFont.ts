import { metrics, WINDOW_WIDTH } from "app/core/theme/metrics";

const PHONE_WIDTH = 600;

/** On a phone, in a browser too, words like "Wideokonsultacja" have a third of its width. */
export const segmentFont = { fontSize: metrics.isWeb && WINDOW_WIDTH > PHONE_WIDTH ? 14 : 10 };
