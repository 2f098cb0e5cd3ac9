import type { ComponentType } from "react";
import { Dimensions, type ScaledSize, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { getDeviceSettings } from "app/platform/simulated/deviceSettings";

const { textScale } = getDeviceSettings();

/** Browsers always report 1. */
export const reportTextSize = () => {
  if (textScale === 1) return;
  const { get } = Dimensions;
  Dimensions.get = (screen) => scaleReport(get.call(Dimensions, screen));
};

const scaleReport = (size: ScaledSize): ScaledSize => ({ ...size, fontScale: textScale });

type TextProps = { style?: StyleProp<TextStyle>; allowFontScaling?: boolean; maxFontSizeMultiplier?: number | null };

/** A text or a text field whose letters grow as the phone's owner has set it. */
export const withTextSize = <Props extends TextProps>(Plain: ComponentType<Props>): ComponentType<Props> => {
  if (textScale === 1) return Plain;
  return (props) => {
    const { style, allowFontScaling = true, maxFontSizeMultiplier } = props;
    const scale = allowFontScaling ? Math.min(textScale, maxFontSizeMultiplier || textScale) : 1;
    const { fontSize, lineHeight, ...rest } = StyleSheet.flatten(style) ?? {};
    const letters = {
      ...(fontSize !== undefined && { fontSize: fontSize * scale }),
      ...(lineHeight !== undefined && { lineHeight: lineHeight * scale }),
    };
    return <Plain {...props} style={[rest, letters]} />;
  };
};
