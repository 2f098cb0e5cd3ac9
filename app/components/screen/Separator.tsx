import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { color as colors } from "app/core/theme/color";

type SeparatorProps = { style?: StyleProp<ViewStyle>; color?: string };

/** A thin rule. */
export const Separator = ({ style, color }: SeparatorProps) => (
  <View style={[styles.rule, style, color !== undefined && { borderBottomColor: color }]} />
);

const styles = StyleSheet.create({ rule: { borderBottomWidth: 1, borderBottomColor: colors.dim } });
