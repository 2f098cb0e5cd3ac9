import { useEffect, useRef, useState } from "react";
import { Animated, type EasingFunction } from "react-native";
import { motionDuration } from "app/components/screen/reducedMotion";
import { useNativeDriver } from "app/platform/animationDriver";

type Options = {
  duration: number;
  easing?: EasingFunction;
  /** For a value that changes the layout, such as a height, which the device can't animate by itself. */
  changesLayout?: boolean;
};

/** A number that follows a flag: 0 for false, 1 for true. It starts in its place and moves when the flag changes. */
export const useAnimatedFlag = (isOn: boolean, { duration, easing, changesLayout = false }: Options) => {
  const [position] = useState(() => new Animated.Value(isOn ? 1 : 0));
  const shown = useRef(isOn);

  useEffect(() => {
    if (shown.current === isOn) return;
    shown.current = isOn;
    Animated.timing(position, {
      toValue: isOn ? 1 : 0,
      duration: motionDuration(duration),
      easing,
      useNativeDriver: useNativeDriver && !changesLayout,
    }).start();
  }, [position, isOn, duration, easing, changesLayout]);

  return position;
};
