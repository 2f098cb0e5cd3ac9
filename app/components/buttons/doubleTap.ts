/** What a press tells of itself: a browser's click, or a phone's touch. */
type Press = {
  nativeEvent?: {
    pageX?: number;
    pageY?: number;
    /** How often a mouse has clicked here, by the time that its owner has chosen. */
    detail?: number;
    pointerType?: string;
    timeStamp?: number;
    timestamp?: number;
  };
};

/** In milliseconds between two taps of a finger, and in points around the first. */
const DOUBLE_TAP = 350;
const REACH = 24;

let last = { owner: undefined as unknown, x: 0, y: 0, time: Number.NEGATIVE_INFINITY };

/**
 * Whether a press is the second half of a double tap whose first half has pressed something else: what was there has
 * given way to another screen, which nobody has read yet. Whoever presses the same thing twice means it.
 */
export const isStrayTap = (press: unknown, owner: unknown) => {
  const tap = (press as Press | undefined)?.nativeEvent ?? {};
  const { pageX: x = 0, pageY: y = 0, timestamp, timeStamp = 0, pointerType, detail = 0 } = tap;
  // Keys and screen readers press no place.
  if (!x && !y) return false;
  const time = timestamp ?? timeStamp;
  const isNear = Math.hypot(x - last.x, y - last.y) < REACH;
  const isSecond = pointerType === "mouse" ? detail > 1 : isNear && time - last.time < DOUBLE_TAP;
  const isStray = isSecond && owner !== last.owner;
  last = { owner, x, y, time };
  return isStray;
};
