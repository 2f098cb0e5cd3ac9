import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { motionDuration } from "app/components/screen/reducedMotion";
import { color } from "app/core/theme/color";

const BLINK_EVERY = 500;

/** Where the next digit goes. */
export const BlinkingCursor = () => {
  const [isShown, setIsShown] = useState(true);
  useEffect(() => {
    const pause = motionDuration(BLINK_EVERY);
    if (!pause) return;
    const timer = setInterval(() => setIsShown((shown) => !shown), pause);
    return () => clearInterval(timer);
  }, []);
  return <View style={[styles.cursor, !isShown && styles.hidden]} />;
};

const styles = StyleSheet.create({
  cursor: { width: 2, height: 24, backgroundColor: color.black },
  hidden: { opacity: 0 },
});
