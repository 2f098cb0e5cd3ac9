import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

/** The line under a field. Its place is kept while it is empty, so nothing moves when a message comes or goes. */
export const FieldMessage = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View aria-live="polite" style={[styles.line, style]}>
    {children}
  </View>
);

const styles = StyleSheet.create({ line: { minHeight: 22, paddingTop: 3 } });
