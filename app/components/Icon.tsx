import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { AutoImage, type AutoImageProps } from "app/components/AutoImage";
import { Touchable, type TouchableProps } from "app/components/Touchable";
import type { Icons } from "app/core/icons/Icons";
import { icons } from "app/core/icons/images";

export type IconProps = Omit<TouchableProps, "style"> & {
  icon?: Icons;
  size?: number;
  style?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A finger needs this much, however small the picture. */
const TOUCH_SIZE = 44;
const USUAL_SIZE = 24;

const touchMargin = (size = USUAL_SIZE) => {
  const margin = Math.max(0, (TOUCH_SIZE - size) / 2);
  return { top: margin, bottom: margin, left: margin, right: margin };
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
    <Touchable hitSlop={touchMargin(size)} {...rest} style={containerStyle} onPress={onPress}>
      {image}
    </Touchable>
  );
};
