import { useCallback, useEffect, useMemo, useRef, useState } from "react";
import { Animated, Easing, PanResponder } from "react-native";
import { motionDuration } from "app/components/screen/reducedMotion";
import { useNativeDriver } from "app/platform/animationDriver";

type Options = { count: number; width: number; interval: number };

const TURN = 450;
/** A finger that has moved this far sideways turns the strip, less is a tap or a scroll of the screen. */
const DRAG_START = 8;
/** How far a flick carries on, in widths for each unit of its speed. */
const FLICK = 0.4;

const limit = (value: number, middle: number) => Math.max(middle - 1, Math.min(middle + 1, value));

/**
 * Moves an endless strip that turns by itself, by a finger or on demand. Its position counts entries and never starts
 * over: behind the last entry comes the first one again, with the next number.
 */
export const useLoop = ({ count, width, interval }: Options) => {
  const [position] = useState(() => new Animated.Value(0));
  const shown = useRef(0);
  const target = useRef(0);
  const timer = useRef<ReturnType<typeof setInterval>>(undefined);

  const moveTo = useCallback(
    (entry: number) => {
      target.current = entry;
      const duration = motionDuration(TURN);
      Animated.timing(position, {
        toValue: entry,
        duration,
        easing: Easing.out(Easing.cubic),
        useNativeDriver,
      }).start();
    },
    [position],
  );

  const stop = useCallback(() => clearInterval(timer.current), []);

  const start = useCallback(() => {
    stop();
    if (count < 2) return;
    timer.current = setInterval(() => {
      const isMotionWanted = motionDuration(interval) > 0;
      if (isMotionWanted) moveTo(target.current + 1);
    }, interval);
  }, [count, interval, moveTo, stop]);

  useEffect(() => {
    const listener = position.addListener(({ value }) => {
      shown.current = value;
    });
    return () => position.removeListener(listener);
  }, [position]);

  useEffect(() => {
    start();
    return stop;
  }, [start, stop]);

  const { panHandlers } = useMemo(() => {
    let from = 0;
    const release = (dx: number, speed: number) => {
      moveTo(limit(Math.round(from - dx / width - speed * FLICK), target.current));
      start();
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => count > 1 && Math.abs(dx) > Math.max(DRAG_START, Math.abs(dy)),
      onPanResponderGrant: () => {
        stop();
        position.stopAnimation();
        from = shown.current;
      },
      onPanResponderMove: (_, { dx }) => position.setValue(from - dx / width),
      onPanResponderRelease: (_, { dx, vx }) => release(dx, vx),
      onPanResponderTerminate: (_, { dx }) => release(dx, 0),
    });
  }, [count, width, position, moveTo, start, stop]);

  /** Goes to an entry by its index, through those between them. Who has chosen one wants to look at it, so it stays. */
  const goTo = (index: number) => {
    const entry = Math.round(target.current);
    moveTo(entry + index - (((entry % count) + count) % count));
    stop();
  };

  /** Where an entry lies, in widths from the middle: it joins the end that is nearer. */
  const offsetOf = useCallback(
    (index: number) => {
      const half = count / 2;
      return Animated.subtract(Animated.modulo(Animated.subtract(index + half, position), count), half);
    },
    [count, position],
  );

  return { panHandlers, goTo, offsetOf };
};
