import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Touchable } from "app/components/buttons/Touchable";
import { Icon } from "app/components/media/Icon";
import { Text } from "app/components/texts/Text";
import { Icons } from "app/core/icons/Icons";
import { color } from "app/core/theme/color";
import { rounding } from "app/core/theme/rounding";
import { spacing } from "app/core/theme/spacing";

type VideoHeaderProps = { onPressEnd: () => unknown; style?: StyleProp<ViewStyle> };

/** The patient's way out of the call. */
export const VideoHeader = ({ onPressEnd, style }: VideoHeaderProps) => {
  const { top } = useSafeAreaInsets();
  return (
    <Touchable hitSlop={spacing.xxs} style={[styles.button, { top: top + 20 }, style]} onPress={onPressEnd}>
      <Icon icon={Icons.PHONE_VIDEOCONSULTATION} size={18} />
      <Text preset="smallWhiteBold" tx="video.disconnect" />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: {
    position: "absolute",
    right: 24,
    zIndex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    columnGap: spacing.xxs,
    minWidth: 118,
    minHeight: 36,
    paddingHorizontal: spacing.xs,
    borderRadius: rounding.xxxl,
    backgroundColor: color.videoHeader,
  },
});
