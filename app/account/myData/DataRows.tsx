import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { spacing } from "app/core/theme/spacing";

/** Short data stand side by side, so that they can be seen at a glance. */
export const DataRows = ({ children }: { children: ReactNode }) => <View style={styles.rows}>{children}</View>;

const styles = StyleSheet.create({
  rows: { flexDirection: "row", flexWrap: "wrap", columnGap: spacing.s, rowGap: spacing.xs },
});
