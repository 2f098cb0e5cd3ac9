import { AccessibilityInfo } from "react-native";

let isReduced = false;
const remember = (value: boolean) => {
  isReduced = value;
};

AccessibilityInfo.isReduceMotionEnabled().then(remember, () => {});
AccessibilityInfo.addEventListener("reduceMotionChanged", remember);

/** The duration of a movement, or 0 for a person whose device asks for less motion. */
export const motionDuration = (milliseconds: number) => (isReduced ? 0 : milliseconds);
