import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Touchable } from "app/components/buttons/Touchable";
import { useAnimatedFlag } from "app/components/screen/useAnimatedFlag";
import { color } from "app/core/theme/color";
import { palette } from "app/core/theme/palette";
import { SHADOW_LIGHT } from "app/core/theme/shadows";

type SwitchProps = {
  value: boolean;
  onToggle: (value: boolean) => unknown;
  /** What it switches, for screen readers. */
  accessibilityLabel?: string;
  trackOnStyle?: StyleProp<ViewStyle>;
  trackOffStyle?: StyleProp<ViewStyle>;
  thumbOnStyle?: StyleProp<ViewStyle>;
  thumbOffStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

const MOTION = { duration: 250, easing: Easing.out(Easing.circle) };
const FINE_LINE = "rgba(0, 0, 0, 0.1)";

export const Switch = ({
  value,
  onToggle,
  accessibilityLabel,
  trackOnStyle,
  trackOffStyle,
  thumbOnStyle,
  thumbOffStyle,
  style,
}: SwitchProps) => {
  const position = useAnimatedFlag(value, MOTION);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [-0.5, 24] });
  return (
    <Touchable
      activeOpacity={1}
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={value}
      hitSlop={6}
      style={[styles.track, value ? [styles.on, trackOnStyle] : [styles.off, trackOffStyle], style]}
      onPress={() => onToggle(!value)}
    >
      <Animated.View style={[styles.thumb, value ? thumbOnStyle : thumbOffStyle, { transform: [{ translateX }] }]} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  track: { width: 56, height: 32, borderWidth: 1, borderRadius: 22.5, justifyContent: "center" },
  on: { backgroundColor: color.primary, borderColor: color.primary },
  off: { backgroundColor: palette.offWhite, borderColor: FINE_LINE },
  thumb: {
    position: "absolute",
    width: 30,
    height: 30,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: FINE_LINE,
    backgroundColor: color.background,
    ...SHADOW_LIGHT,
  },
});
