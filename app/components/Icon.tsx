import {
  type ImageStyle,
  type StyleProp,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from "react-native";
import { AutoImage, type AutoImageProps } from "app/components/AutoImage";
import type { Icons } from "app/core/icons/Icons";
import { icons } from "app/core/icons/images";
import { metrics } from "app/core/theme/metrics";

export type IconProps = Omit<TouchableOpacityProps, "style"> & {
  icon?: Icons;
  size?: number;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One picture of the app's vocabulary. Pressable only with an `onPress`, and then it needs an `accessibilityLabel`. */
export const Icon = ({ icon, size, style, containerStyle, onPress, ...rest }: IconProps) => {
  if (!icon) return null;
  const image = (
    <AutoImage
      source={icons[icon] as AutoImageProps["source"]}
      resizeMode="contain"
      style={[style, size !== undefined && { width: size, height: size }]}
    />
  );
  if (!onPress) {
    const { testID, accessibilityLabel } = rest;
    return (
      <View
        testID={testID}
        style={containerStyle}
        accessible={accessibilityLabel !== undefined}
        accessibilityRole={accessibilityLabel === undefined ? undefined : "image"}
        accessibilityLabel={accessibilityLabel}
      >
        {image}
      </View>
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={metrics.activeOpacity}
      {...rest}
      style={containerStyle}
      onPress={onPress}
    >
      {image}
    </TouchableOpacity>
  );
};
