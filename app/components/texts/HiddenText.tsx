import { StyleSheet } from "react-native";
import { Text, type TextProps } from "app/components/texts/Text";
import { color } from "app/core/theme/color";

/** For screen readers alone. */
export const HiddenText = (text: Omit<TextProps, "preset" | "style" | "numberOfLines">) => (
  <Text {...text} numberOfLines={1} style={hiddenStyles.text} />
);

export const hiddenStyles = StyleSheet.create({
  text: { position: "absolute", width: 1, height: 1, overflow: "hidden", color: color.transparent },
});
