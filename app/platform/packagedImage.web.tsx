import { type ImageStyle, type ImageURISource, StyleSheet, View, type ViewStyle } from "react-native";
import type { PackagedImageProps } from "app/platform/packagedImage";

/**
 * A screen shows dozens of icons, and the library's image takes up to nine elements and three passes for each: it
 * waits for the picture, measures it and tints it with a filter. Here the browser does that with one element.
 */
export const PackagedImage = ({ source, style, resizeMode = "cover", ...rest }: PackagedImageProps) => {
  const { uri, width, height } = source as ImageURISource;
  const { tintColor, ...shape }: ImageStyle = StyleSheet.flatten(style) ?? {};
  const picture = `url("${uri}")`;
  const drawn = tintColor
    ? { backgroundColor: tintColor, maskImage: picture, maskSize: resizeMode }
    : { backgroundImage: picture, backgroundSize: resizeMode };
  return <View {...rest} style={[{ width, height }, styles.centred, shape as ViewStyle, drawn as ViewStyle]} />;
};

const styles = StyleSheet.create({
  centred: {
    backgroundPosition: "center",
    backgroundRepeat: "no-repeat",
    maskPosition: "center",
    maskRepeat: "no-repeat",
    // A tinted icon is all background, which a system of high contrast would take away.
    forcedColorAdjust: "none",
  } as ViewStyle,
});
