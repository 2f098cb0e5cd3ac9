import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { spacing } from "app/core/theme/spacing";

/** The gap between the rows of a list. */
export const SeparatorMargin = ({ style }: { style?: StyleProp<ViewStyle> }) => <View style={[styles.gap, style]} />;

const styles = StyleSheet.create({ gap: { height: spacing.xs } });
