import { useLayoutEffect, useRef, useState } from "react";
import { Animated, Easing, I18nManager, StyleSheet } from "react-native";
import { motionDuration } from "app/components/screen/reducedMotion";
import { SHADOW_LIGHT } from "app/core/theme/shadows";
import { timing } from "app/core/theme/timing";
import { useNativeDriver } from "app/platform/animationDriver";

type SegmentsHighlightProps = { segmentWidth: number; selectedIndex?: number | null; color: string };

const GAP = 2;

/** Lies under the chosen tab and slides when another is chosen, but jumps when the tabs change their width. */
export const SegmentsHighlight = ({ segmentWidth, selectedIndex, color }: SegmentsHighlightProps) => {
  const [position] = useState(() => new Animated.Value(0));
  const shownWidth = useRef(0);
  const isShown = segmentWidth > 0 && typeof selectedIndex === "number";

  useLayoutEffect(() => {
    const toValue = segmentWidth * (selectedIndex ?? 0) * (I18nManager.isRTL ? -1 : 1);
    const isResized = shownWidth.current !== segmentWidth;
    shownWidth.current = segmentWidth;
    if (isResized || !isShown) position.setValue(toValue);
    else {
      const duration = motionDuration(timing.quick);
      Animated.timing(position, { toValue, duration, easing: Easing.out(Easing.quad), useNativeDriver }).start();
    }
  }, [position, selectedIndex, segmentWidth, isShown]);

  if (!isShown) return null;
  return (
    <Animated.View
      testID="segmentsHighlight"
      style={[
        styles.highlight,
        { width: segmentWidth - 2 * GAP, backgroundColor: color, transform: [{ translateX: position }] },
      ]}
    />
  );
};

const styles = StyleSheet.create({
  highlight: {
    position: "absolute",
    top: GAP,
    bottom: GAP,
    start: GAP,
    borderWidth: 0.5,
    borderRadius: 7,
    borderColor: "rgba(0,0,0,0.04)",
    ...SHADOW_LIGHT,
  },
});
