import { fontSize } from "app/core/theme/fontSize";
import { metrics, WINDOW_WIDTH } from "app/core/theme/metrics";

const PHONE_WIDTH = 600;
const FONT_SIZE_ON_WEB = WINDOW_WIDTH > PHONE_WIDTH ? 14 : 10;

/** Words like "Wideokonsultacja" have a third of a phone's width, in a browser too, where letters don't follow it. */
export const segmentFont = { fontSize: metrics.isWeb ? FONT_SIZE_ON_WEB : fontSize.smaller };
