import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "app/components/texts/Text";
import { spacing } from "app/core/theme/spacing";

/** A titled group on a page of the kit. */
export const KitSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text preset="sectionBold" accessibilityRole="header" aria-level={2} text={title} />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { marginBottom: spacing.xl, rowGap: spacing.xs } });
