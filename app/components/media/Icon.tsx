import { type ImageStyle, type StyleProp, View, type ViewStyle } from "react-native";
import { Touchable, type TouchableProps } from "app/components/buttons/Touchable";
import { AutoImage } from "app/components/media/AutoImage";
import { Icons } from "app/core/icons/Icons";
import { icons } from "app/core/icons/images";
import { type TxKey, translate } from "app/core/translate";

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

/** What a press on an icon does as a rule, for screen readers. */
const usualLabels: Partial<Record<Icons, TxKey>> = {
  [Icons.BACK]: "common.back",
  [Icons.LEFT_ARROW]: "common.back",
  [Icons.CLOSE]: "alerts.close",
  [Icons.TRASH_CAN_RED]: "common.delete",
  [Icons.DOWNLOAD_ARROW]: "content.save",
  [Icons.SHARE]: "content.share",
  [Icons.MAP]: "map.navigate",
};

/** One picture of the app's vocabulary. Pressable only with an `onPress`; then it should say what it does. */
export const Icon = ({ icon, size, style, containerStyle, onPress, accessibilityLabel, ...rest }: IconProps) => {
  if (!icon) return null;
  const image = (
    <AutoImage
      source={icons[icon]}
      resizeMode="contain"
      style={[style, size !== undefined && { width: size, height: size }]}
    />
  );
  if (!onPress) {
    return (
      <View
        testID={rest.testID}
        style={containerStyle}
        accessible={accessibilityLabel !== undefined}
        accessibilityRole={accessibilityLabel === undefined ? undefined : "image"}
        accessibilityLabel={accessibilityLabel}
      >
        {image}
      </View>
    );
  }
  const usualLabel = usualLabels[icon];
  return (
    <Touchable
      hitSlop={touchMargin(size)}
      {...rest}
      accessibilityLabel={accessibilityLabel ?? (usualLabel && translate(usualLabel))}
      style={containerStyle}
      onPress={onPress}
    >
      {image}
    </Touchable>
  );
};
