/*
 * Stacks a heading and the given children with an even gap between them, and keeps a larger margin
 * below to part it from the next group.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Heading } from "app/components/texts/Heading";
import { spacing } from "app/core/theme/spacing";

/** A titled group on a page of the kit. */
export const KitSection = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Heading preset="sectionBold" text={title} />
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { marginBottom: spacing.xl, rowGap: spacing.xs } });
