import { useCallback, useMemo, useRef, useState } from "react";
import { Animated, Easing, PanResponder } from "react-native";
import { motionDuration } from "app/components/screen/reducedMotion";
import { useNativeDriver } from "app/platform/animationDriver";

type Options = { heights: number[]; onDismiss: () => void };

const DURATION = 260;
/** A smaller movement of the finger is still a press. */
const DRAG_START = 4;
/** How far ahead of the finger a quick drag carries, in milliseconds of its speed. */
const SWING = 120;

const nearest = (heights: number[], height: number) =>
  heights.reduce((best, other) => (Math.abs(other - height) < Math.abs(best - height) ? other : best));

/** How much of a bottom sheet shows: it follows the finger and comes to rest at the nearest of its heights, or closed. */
export const useSheetMotion = ({ heights, onDismiss }: Options) => {
  const [visibleHeight] = useState(() => new Animated.Value(0));
  const restHeight = useRef(0);
  const isDragged = useRef(false);
  const latest = useRef({ heights, onDismiss });
  latest.current = { heights, onDismiss };

  const moveTo = useCallback(
    (height: number) => {
      if (height === 0 && restHeight.current === 0) return;
      restHeight.current = height;
      Animated.timing(visibleHeight, {
        toValue: height,
        duration: motionDuration(DURATION),
        easing: Easing.out(Easing.cubic),
        useNativeDriver,
      }).start(() => {
        // What leads to another screen hides the sheet, which ends its movement before its time.
        if (height === 0 && restHeight.current === 0) latest.current.onDismiss();
      });
    },
    [visibleHeight],
  );

  const { panHandlers: dragHandlers } = useMemo(() => {
    const heightUnder = (dragged: number) =>
      Math.min(Math.max(restHeight.current - dragged, 0), Math.max(...latest.current.heights));
    const rest = (height: number) => {
      moveTo(height);
      // A browser takes the end of a drag for a press too, right after this.
      setTimeout(() => {
        isDragged.current = false;
      });
    };
    return PanResponder.create({
      onPanResponderGrant: () => {
        isDragged.current = true;
      },
      onMoveShouldSetPanResponderCapture: (_, { dy }) => Math.abs(dy) > DRAG_START,
      onPanResponderMove: (_, { dy }) => visibleHeight.setValue(heightUnder(dy)),
      onPanResponderRelease: (_, { dy, vy }) =>
        rest(nearest([0, ...latest.current.heights], heightUnder(dy + (vy || 0) * SWING))),
      onPanResponderTerminate: () => rest(restHeight.current),
    });
  }, [visibleHeight, moveTo]);

  const closeOnPress = () => {
    if (!isDragged.current) moveTo(0);
  };

  return { visibleHeight, moveTo, dragHandlers, closeOnPress };
};
