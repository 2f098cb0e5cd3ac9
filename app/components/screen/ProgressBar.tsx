import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { color } from "app/core/theme/color";
import { rounding } from "app/core/theme/rounding";
import { translate } from "app/core/translate";

type ProgressBarProps = {
  part?: number;
  size?: number;
  /** The filled share itself, from 0 to 1, in place of `part` of `size`. */
  progress?: number;
  height?: number;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

export const ProgressBar = ({ part = 0, size = 1, progress, height = 7, containerStyle, style }: ProgressBarProps) => {
  const percent = Math.min((progress || part / size) * 100, 100);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={translate("overlays.progress")}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[styles.track, { height }, containerStyle]}
    >
      <View testID="progress" style={[styles.fill, { height, width: `${percent}%` }, style]} />
    </View>
  );
};

const styles = StyleSheet.create({
  track: { width: "100%", backgroundColor: color.backgroundProgress, borderRadius: rounding.xxxs },
  fill: { backgroundColor: color.progress, borderRadius: rounding.xxxs },
});
